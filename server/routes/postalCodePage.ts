/*
 * Shows a page that searches a fixed list of addresses while one types and passes the chosen one
 * on through `tell`, as JSON. The server only writes the list into the page; `draw` filters and
 * redraws it in the browser, once at the start and again at each `input` event.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { clientPage } from '../http/clientPage'
import { inScript } from '../http/page'
import type { World } from '../world'

/**
 * Each object is passed on whole, so its keys are part of what the receiver gets. The search looks
 * at `address` alone: "해운대" finds one entry and "04524" finds none. Every text includes the empty
 * one, so an empty field lists all six.
 */
const places = [
  { address: '서울특별시 중구 세종대로 110', zoneCode: '04524' },
  { address: '서울특별시 종로구 사직로 161', zoneCode: '03045' },
  { address: '부산광역시 해운대구 해운대해변로 264', zoneCode: '48099' },
  { address: '대전광역시 유성구 대학로 291', zoneCode: '34141' },
  { address: '광주광역시 북구 용봉로 77', zoneCode: '61186' },
  { address: '제주특별자치도 제주시 첨단로 242', zoneCode: '63309' },
]

/** A search for postal codes that knows a few streets. */
export const postalCodePageRoutes = (_world: World) =>
  new Hono().get('/web-client/postal-code', context =>
    context.html(
      clientPage(
        '주소 찾기',
        html`<style>
            body { min-height: 0; }
            input { width: 100%; }
            ul { margin: 12px 0 0; padding: 0; list-style: none; }
            li button { margin: 0 0 8px; border-color: #e4e3f1; background: #fff; color: #14161f; font-weight: 400; text-align: left; }
          </style>
          <input type="search" aria-label="도로명" placeholder="도로명을 입력해 주세요" />
          <ul></ul>
          <script>
            const places = ${inScript(places)}
            const list = find('ul')
            const draw = () => {
              const wanted = find('input').value.trim()
              const found = places.filter(({ address }) => address.includes(wanted))
              list.replaceChildren(
                ...found.map(place => {
                  const button = document.createElement('button')
                  button.textContent = place.address + ' (' + place.zoneCode + ')'
                  button.onclick = () => tell(JSON.stringify(place))
                  const row = document.createElement('li')
                  row.append(button)
                  return row
                }),
              )
              if (found.length === 0) list.textContent = '찾는 주소가 없어요. 다른 도로명으로 찾아보세요.'
            }
            find('input').addEventListener('input', draw)
            draw()
          </script>`,
      ),
    ),
  )

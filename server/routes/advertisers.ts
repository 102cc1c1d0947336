/*
 * Serves the pages an advertisement leads to: a small café with its menu, and a mission page for
 * each appkey. The café pages are fixed, while the mission page reads and changes
 * world.pincruxMissions, which the offerwall routes fill and pay from. A visitor has to bring the
 * member and ticket of a mission already stored there. Pressing the button moves that mission from
 * BEGUN to DONE, and nothing is paid here.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { readForm, readQuery, text } from '../http/input'
import { page } from '../http/page'
import { refuse } from '../http/refuse'
import { scene, square } from '../sample/pictures'
import type { World } from '../world'

const look = html`<style>
  body { padding: 0 0 48px; word-break: keep-all; }
  h1 { margin: 24px 24px 4px; font-size: 26px; line-height: 1.35; }
  body > p { margin: 8px 24px; }
  img { display: block; width: 100%; margin-top: 20px; }
  .menu { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 24px; }
  .menu img { margin: 0; border-radius: 16px; }
  .menu span { display: block; margin-top: 8px; font-weight: 600; }
  .menu small { color: #5f6270; }
  .go, form button { display: block; margin: 24px; padding: 16px; border-radius: 14px; background: #a4694a; color: #fff; font-weight: 700; text-align: center; text-decoration: none; }
  form { margin: 0; }
  form button { border: 0; background: #654cf0; }
</style>`

const menu = [
  { name: '콜드브루', price: '4,800원', picture: square('mint', 'icedcoffee') },
  { name: '쑥 라떼', price: '5,200원', picture: square('lemon', 'coffee') },
  { name: '소금 토스트', price: '3,900원', picture: square('peach', 'bread') },
  { name: '컵 빙수', price: '6,500원', picture: square('rose', 'icecream') },
]

/** Pages of companies that advertise in the app. They know nothing of it but the ticket in a mission's address. */
export const advertiserRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/advertisers/cafe', context =>
    context.html(
      page(
        '여름이 한 잔에 담겼어요',
        html`${look}<p>골목커피의 새 메뉴를 가장 먼저 만나 보세요.</p>
          <img src="${scene('peach', 'icedcoffee', 'bread')}" alt="" />
          <a class="go" href="/advertisers/cafe/menu">새 메뉴 보러 가기</a>`,
      ),
    ),
  )
  routes.get('/advertisers/cafe/menu', context =>
    context.html(
      page(
        '골목커피 여름 메뉴',
        html`${look}
          <div class="menu">
            ${menu.map(
              ({ name, price, picture }) =>
                html`<div><img src="${picture}" alt="" /><span>${name}</span><small>${price}</small></div>`,
            )}
          </div>
          <a class="go" href="/advertisers/cafe">처음으로</a>`,
      ),
    ),
  )

  // What an offerwall advertisement asks for

  const missionOf = (appkey: string, { member, ticket }: { member: string; ticket: string }) => {
    // The key has to be built as the offerwall builds it, member first and then appkey. With no
    // such mission the comparison is undefined against a string, which cannot match, so an unknown
    // member and a wrong ticket get the same 403.
    const mission = world.pincruxMissions.get(`${member}/${appkey}`)
    return mission?.ticket === ticket ? mission : refuse('참여 링크가 올바르지 않아요', 403)
  }
  // One shape serves both the query of the GET and the hidden fields of the form, so the two must
  // carry the same names.
  const visitor = { member: text({ max: 100 }), ticket: text({ max: 100 }) }

  routes.get('/advertisers/missions/:appkey', context => {
    const appkey = context.req.param('appkey')
    const query = readQuery(context, visitor)
    const { state } = missionOf(appkey, query)
    // The map is keyed by another id, so the appkey has to be searched for. An advertisement that
    // has gone meanwhile still leaves a page, with a general title and an empty plan.
    const advertisement = [...world.pincruxAdvertisements.values()].find(each => each.appkey === appkey)
    return context.html(
      page(
        advertisement?.app_nm ?? '미션',
        html`${look}<p>${advertisement?.action_plan ?? ''}</p>
          <img src="${scene('sky', 'phone', 'gift')}" alt="" />
          ${
            state === 'BEGUN'
              ? html`<form method="post">
                  <input type="hidden" name="member" value="${query.member}" />
                  <input type="hidden" name="ticket" value="${query.ticket}" />
                  <button>미션 완료하기</button>
                </form>`
              : html`<p><strong>미션을 마쳤어요.</strong> 톨바네로 돌아가 참여 완료를 확인해 주세요.</p>`
          }`,
      ),
    )
  })

  routes.post('/advertisers/missions/:appkey', async context => {
    const mission = missionOf(context.req.param('appkey'), await readForm(context, visitor))
    // Only BEGUN may become DONE. Without the condition a second press after payment would turn
    // PAID back into DONE, and the mission could be paid again.
    if (mission.state === 'BEGUN') mission.state = 'DONE'
    // The form has no action, so it posts to its own address with member and ticket still in the
    // query. The 303 makes the browser GET that same address, which then shows the finished state,
    // and a reload does not post again.
    return context.redirect(context.req.url, 303)
  })

  return routes
}

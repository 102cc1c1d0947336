/*
 * Serves the store's four pages: the product list, one product, the order form and the thanks
 * after it. The server renders what is the same for everyone, with full prices and the visitor's
 * view. The script in member then asks the app for a token, fetches the wallet with it and redraws
 * whatever carries data-balance, data-price, data-for or data-trouble. On the order page
 * orderScript hooks into that redraw through window.onWallet, sends the order and moves on to the
 * last page. The scripts share token and wallet as globals, so member has to stand before
 * orderScript.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import type { Product } from '@/Model/commerce'
import { clientPage } from '../http/clientPage'
import { readQuery, text } from '../http/input'
import { inScript } from '../http/page'
import { findProduct } from '../rules/purchases'
import type { World } from '../world'

/**
 * Used for the routes, the links and the browser script alike. The click handler in member matches
 * links whose href is exactly this path, so a link to the list with a query or a trailing slash
 * would load a new page and not go back in the history.
 */
const store = '/web-client/store'

/**
 * Shared by all four pages. Several rules sit on bare tags such as img, dl and form, so another
 * element of that kind on one of these pages takes them too. The colour --text is not set here and
 * has to come from the page around it.
 */
const look = html`<style>
  .products { display: grid; grid-template-columns: 1fr 1fr; gap: 24px 14px; margin-top: 20px; }
  img { display: block; width: 100%; aspect-ratio: 1; border-radius: 14px; background: #f1f3f7; object-fit: cover; }
  .brand { margin: 10px 0 0; color: #646979; font-size: 13px; }
  .name { margin: 0; color: #14161f; font-weight: 500; }
  .price { margin: 2px 0 0; color: #14161f; font-weight: 700; }
  .before { display: block; color: #646979; font-size: 13px; font-weight: 400; }
  .before s { white-space: nowrap; }
  .before b { margin-right: 4px; color: var(--text); font-weight: 600; }
  .sold-out { color: #b4233a; font-weight: 600; }
  .balance { display: flex; justify-content: space-between; align-items: center; }
  .balance strong { font-size: 18px; }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 10px; margin: 20px 0; }
  dt { color: #646979; }
  dd { margin: 0; font-weight: 600; text-align: right; }
  form { margin-bottom: 8px; }
  .thanks { padding: 18vh 0 32px; text-align: center; }
  .thanks svg { width: 64px; }
</style>`

/**
 * The member script has a function of the same name with the same format: 12000 reads "12,000 크레딧"
 * in both. A redraw that changes no price therefore leaves the text as the server wrote it. The
 * data-full attribute keeps the bare number, because Number() can't read one with a comma.
 */
const credits = (amount: number) => `${amount.toLocaleString('ko-KR')} 크레딧`

/** What the member pays, and above it the full price where the first exchange costs less. */
const price = ({ _id, credit }: Pick<Product, '_id' | 'credit'>) => html`
  <span class="before" hidden><b>첫 교환 할인</b> <s>${credits(credit)}</s></span>
  <span data-price="${_id}" data-full="${credit}">${credits(credit)}</span>`

/**
 * The app tells who the member is, when it is asked and whenever its tab comes back. A page that hears nothing has a
 * visitor. What the member pays for each product is the platform's to say.
 */
const member = html`<script>
  let token = ''
  let wallet
  const credits = amount => amount.toLocaleString('ko-KR') + ' 크레딧'
  const draw = () => {
    for (const place of document.querySelectorAll('[data-balance]')) place.textContent = wallet ? credits(wallet.balance) : ''
    for (const place of document.querySelectorAll('[data-price]')) {
      const full = Number(place.dataset.full)
      const price = wallet?.prices[place.dataset.price] ?? full
      place.textContent = credits(price)
      place.previousElementSibling.hidden = price >= full
    }
    const who = wallet ? 'member' : token ? 'unknown' : 'visitor'
    for (const place of document.querySelectorAll('[data-for]')) place.hidden = place.dataset.for !== who
    window.onWallet?.()
  }
  /** A wallet that doesn't arrive leaves the one that was there. */
  const refresh = async () => {
    const asked = token
    let found
    let trouble = ''
    try {
      if (token) found = await api('/commerce/wallet', { token })
    } catch (error) {
      found = wallet
      trouble = explain(error)
    }
    if (asked !== token) return
    wallet = found?.prices && found
    for (const place of document.querySelectorAll('[data-trouble]')) place.textContent = trouble
    draw()
  }
  addEventListener('message', ({ data }) => {
    if (typeof data !== 'string' || !data.startsWith('jwt:')) return
    if (token !== data.slice(4)) wallet = undefined
    token = data.slice(4)
    refresh()
  })
  // On the way back an iPhone shows the page as it was left, and loads nothing.
  addEventListener('pageshow', () => tell('JWT'))
  /** In a tab of its own no app is around the page: there the way leads to it. */
  const askApp = text => (window.ReactNativeWebView || window !== top ? tell(text) : location.assign('/'))
  const openInApp = screen => askApp('destination:' + JSON.stringify({ screen }))
  // Links to the products go back to them: as one more step each would stand in the way of "back".
  addEventListener('click', event => {
    const products = window.navigation?.entries().find(({ url }) => new URL(url).pathname === ${inScript(store)})
    if (!products || !event.target.closest('a[href=${inScript(store)}]')) return
    event.preventDefault()
    navigation.traverseTo(products.key)
  })
</script>`

/**
 * The two states without a wallet. The visitor card is visible from the start, so it stands until
 * the app answers. The unknown card takes its place when there is a token but its wallet didn't
 * arrive; data-trouble then holds the reason, and the button asks again with the same token. The
 * card for a member is not here, since the pages show the balance in different ways.
 */
const loginCard = html`<div class="card" data-for="visitor">
  <p>로그인하면 모은 크레딧으로 교환할 수 있어요.</p>
  <button onclick="openInApp('AuthLandingScreen')">로그인하기</button>
</div>
<div class="card" data-for="unknown" hidden>
  <p>내 크레딧을 확인하지 못했어요.<br /><span data-trouble></span></p>
  <button class="quiet" onclick="refresh()">다시 시도</button>
</div>`

/**
 * The price goes out as the full one and draw corrects it. With a credit of 5000 and a wallet
 * price of 4000 the text becomes 4,000 and the line above loses its hidden attribute; at 5000 it
 * keeps it. draw finds that line as the element right before the price, so nothing may come
 * between the two. A sold-out product keeps its link.
 */
const offer = ({ _id, name, brand, credit, status, imageUrls }: Product) => html`
  <a href="${store}/products/${_id}">
    <img src="${imageUrls[0] ?? ''}" alt="" />
    <p class="brand">${brand ?? ''}</p>
    <p class="name">${name}</p>
    <p class="price">${price({ _id, credit })}</p>
    ${status === 'SOLD_OUT' ? html`<span class="sold-out">일시 품절</span>` : ''}
  </a>`

/**
 * It looks up the form as soon as it runs, so it belongs after the form in the page. It also
 * shares one global scope with member: a top-level const declared in both would stop this script.
 * onWallet runs after each redraw and sets the form's state. A certified member with 3000 credits
 * and a price of 4500 sees the form with its button off and the card for earning more; an
 * uncertified one sees the certification card alone. The order number is stored just before
 * sending, so a remembered number means an order was tried.
 */
const orderScript = (product: Product) => html`<script>
  const productId = ${inScript(product._id)}
  /** Some browsers keep nothing, and say so by an error. */
  const memory = (() => {
    try {
      return sessionStorage
    } catch {
      return {}
    }
  })()
  const place = 'order/' + productId
  // Who left while an order was on its way comes back to the same one. The platform takes it once, however often it is sent.
  const orderNo = memory[place] ?? makeNumber()
  const finish = () => {
    delete memory[place]
    location.replace(${inScript(`${store}/order/payments/succeed`)})
  }
  const form = find('form')
  const button = find('form button')
  const say = text => (find('.error').textContent = text)
  window.onWallet = async () => {
    const mustCertify = wallet && !wallet.isCertified
    const isShort = wallet && !mustCertify && wallet.balance < wallet.prices[productId]
    find('#certify').hidden = !mustCertify
    form.hidden = !wallet?.isCertified
    button.disabled = !wallet || isShort
    find('#more').hidden = !isShort
    // An order whose answer was lost may have been taken.
    if (!wallet || !memory[place]) return
    const { orders = [] } = await api('/commerce/orders/paid', { token }).catch(() => ({}))
    if (orders.some(order => order.orderNo === orderNo)) finish()
  }
  form.addEventListener('submit', async event => {
    event.preventDefault()
    trimFields(form.elements)
    if (button.disabled || !form.reportValidity()) return
    button.disabled = true
    say('')
    const given = Object.fromEntries(new FormData(form))
    const address = given.street && { street: given.street, detail: given.detail, ...(given.request && { request: given.request }) }
    memory[place] = orderNo
    try {
      await api('/commerce/orders', { token, method: 'POST', body: { orderNo, productId, ...(address && { address }) } })
      finish()
    } catch (error) {
      say(explain(error))
      refresh()
    }
  })
</script>`

/**
 * orderScript reads these fields by the names street, detail and request, so a renamed field would
 * drop out of the order. Without a street no address is sent at all, which is how products without
 * delivery go through the same script. An empty request is left out of the address.
 */
const addressFields = html`
  <label>주소 <input name="street" required maxlength="200" autocomplete="street-address" /></label>
  <label>상세 주소 <input name="detail" required maxlength="200" /></label>
  <label>배송 요청사항 <input name="request" maxlength="200" placeholder="문 앞에 놓아 주세요" /></label>`

/** The store as the app shows it in its tab: products, an order, and the way on after it. */
export const storePageRoutes = (world: World) => {
  const routes = new Hono()

  // Products appear in the order in which the world's map holds them, sold-out ones included.
  // Nothing on the server depends on who asks: the balance card starts hidden and is filled in the
  // browser.
  routes.get(store, context =>
    context.html(
      clientPage(
        '스토어',
        html`${look}${member}
          <div class="card" data-for="member" hidden>
            <div class="balance"><span>내 크레딧</span><strong data-balance></strong></div>
          </div>
          ${loginCard}
          <button class="quiet" onclick="askApp('GOTO_MAX_CREDIT_DESTINATION')">크레딧 더 모으기</button>
          <div class="products">${[...world.products.values()].map(offer)}</div>`,
      ),
    ),
  )

  routes.get(`${store}/products/:productId`, context => {
    const product = findProduct(world, context.req.param('productId'))
    // The html helper escapes plain strings, so markup in a description or content shows as it was
    // typed, while nested html pieces such as the price go in as they are. A sold-out product gets
    // a disabled button in place of the link to the order.
    return context.html(
      clientPage(
        product.name,
        html`${look}${member}
          <img src="${product.imageUrls[0] ?? ''}" alt="" />
          <p class="brand">${product.brand ?? ''}</p>
          <p class="price">${price(product)}</p>
          <p>${product.description}</p>
          <p class="mild">${product.content}</p>
          <div class="foot">
            ${
              product.status === 'SOLD_OUT'
                ? html`<button disabled>일시 품절</button>`
                : html`<a class="button" href="${store}/order?productId=${encodeURIComponent(product._id)}">구매하기</a>`
            }
            <a class="button quiet" href="${store}">다른 상품 보기</a>
          </div>`,
      ),
    )
  })

  routes.get(`${store}/order`, context => {
    // The product comes from the query here, as the link on the product page writes it, and not
    // from the path. Its fields are read straight away, so findProduct has to give a product or
    // throw.
    const product = findProduct(world, readQuery(context, { productId: text() }).productId)
    // The form and the certification card start hidden and the pay button starts disabled;
    // orderScript opens them once the wallet has arrived. Its selectors rely on the ids certify
    // and more, on the error class and on this being the first form in the page.
    return context.html(
      clientPage(
        '주문하기',
        html`${look}${member}${loginCard}
          <dl>
            <dt>상품</dt>
            <dd>${product.name}</dd>
            <dt>결제할 크레딧</dt>
            <dd>${price(product)}</dd>
            <dt data-for="member" hidden>내 크레딧</dt>
            <dd data-for="member" data-balance hidden></dd>
          </dl>
          <div id="certify" class="card" hidden>
            <p>본인인증을 완료한 후에 교환할 수 있어요.</p>
            <button onclick="openInApp('MypageSettingScreen')">본인인증하기</button>
          </div>
          <form hidden>
            ${
              product.isDelivery
                ? addressFields
                : html`<p class="mild">등록한 휴대폰 번호로 모바일 교환권을 보내 드려요.</p>`
            }
            <p class="error" role="alert"></p>
            <button disabled>크레딧으로 결제하기</button>
          </form>
          <div id="more" class="card" hidden>
            <p>크레딧이 조금 모자라요.</p>
            <button onclick="askApp('GOTO_MAX_CREDIT_DESTINATION')">크레딧 더 모으기</button>
          </div>
          <a class="button quiet" href="${store}">다른 상품 보기</a>
          ${orderScript(product)}`,
      ),
    )
  })

  // The order script comes here with location.replace, so "back" doesn't lead to the form of a
  // finished order. The page is given nothing about the order: the remaining credits come from the
  // wallet request that member makes when the page shows.
  routes.get(`${store}/order/payments/succeed`, context =>
    context.html(
      clientPage(
        '주문 완료',
        html`${look}${member}
          <div class="thanks">
            <svg viewBox="0 0 56 56" aria-hidden="true">
              <circle cx="28" cy="28" r="28" fill="#e3deff" />
              <path d="M17 29l8 8 15-17" fill="none" stroke="#654cf0" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" />
            </svg>
            <h2>주문이 완료되었어요</h2>
            <p data-for="member" hidden>남은 크레딧은 <strong data-balance></strong>이에요.</p>
          </div>
          <button onclick="openInApp('MypageCommerceOrderListScreen')">주문 내역 보기</button>
          <p></p>
          <a class="button quiet" href="${store}">스토어로 돌아가기</a>`,
      ),
    ),
  )

  return routes
}

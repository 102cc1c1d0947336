/*
 * Renders the operators' page from the current state of `world`: what is waiting for a decision,
 * what has come in, and forms to act on it. It makes markup only; every button posts to
 * `/operator/` and the name of an action, and the change happens there. Small helpers build the
 * parts, from hidden fields through forms to titled panels, and `page` puts the document around
 * them. As nothing is cached here, a row goes away once the state no longer matches its filter and
 * the page is rendered again.
 */
import { html } from 'hono/html'
import { page } from '../http/page'
import { findPayment } from '../rules/gateway'
import type { World } from '../world'

/**
 * The helpers take and return this one type, so that their results can be nested without being
 * escaped a second time.
 */
type Markup = ReturnType<typeof html>

/**
 * Stands in the body, behind the styles of `page`, so at equal specificity these rules win: the
 * body may grow to 1180px instead of 480px. `break-inside` keeps a panel from being split between
 * two columns. In a list row, a form with only hidden fields stays a small button beside the text,
 * while one with a visible input takes a full line.
 */
const look = html`<style>
  body { padding: 24px 16px 64px; max-width: 1180px; background: #f4f3fb; word-break: keep-all; overflow-wrap: anywhere; }
  main { columns: 2 340px; column-gap: 16px; }
  section { break-inside: avoid; margin-bottom: 16px; padding: 20px; border-radius: 16px; background: #fff; box-shadow: 0 1px 4px #33325a14; }
  section > form { margin: 12px 0 0; }
  ul { margin: 0; padding: 0; list-style: none; }
  li { display: flex; flex-wrap: wrap; gap: 8px; align-items: center; padding: 12px 0; border-top: 1px solid #ecedf2; }
  li:last-child { padding-bottom: 0; }
  li > :first-child { flex: 1 1 170px; }
  li form { display: flex; gap: 8px; margin: 0; }
  li form:has(input:not([type='hidden'])) { flex: 1 1 100%; min-width: 0; }
  li input { flex: 1; min-width: 0; }
  li button, li input { padding: 7px 12px; }
  li button { border-color: #f0edff; background: #f0edff; color: #654cf0; }
  li small { color: #5f6270; }
</style>`

/**
 * Carries the id or email of a row along with its button. The `html` tag escapes the value, so
 * quotes in it can't end the attribute.
 */
const hidden = (name: string, value: string) => html`<input type="hidden" name="${name}" value="${value}" />`

/**
 * `action` has to be a key of the `actions` table, and the field names have to match that action's
 * `record`: a required field under another name is refused, an optional one is silently dropped.
 * Without an `enctype` the browser sends the fields URL-encoded, all of them as texts.
 */
const form = (action: string, label: string, fields: Markup | Markup[]) =>
  html`<form method="post" action="/operator/${action}">${fields}<button>${label}</button></form>`

const panel = (title: string, content: Markup) => html`<section><h2>${title}</h2>${content}</section>`

/**
 * An empty list keeps its panel and shows the sentence in `empty`, so an operator can tell that
 * nothing is waiting.
 */
const list = (title: string, rows: Markup[], empty: string) =>
  panel(title, rows.length ? html`<ul>${rows}</ul>` : html`<p>${empty}</p>`)

/**
 * Written the Korean way, in the time zone of the machine that runs the platform, as none is
 * given.
 */
const timeOf = (time: string) => new Date(time).toLocaleString('ko-KR')

/**
 * Call it again for each request, since the markup is a snapshot. Long lists are cut: mails,
 * inquiries and reports to the first 20 entries, new votes to 10.
 */
export const operatorPage = (world: World) => {
  const members = [...world.members.values()]
  // Both buttons of a row set `onInspection` to false, so confirming a project and returning it
  // each take it off this list. A returned one comes back when its inspection is requested again.
  const waitingResearches = [...world.researches.values()].filter(
    ({ onInspection, confirmed, deleted }) => onInspection && !confirmed && !deleted,
  )
  // One benefit in progress is enough to be listed. The row's university field starts with what
  // the member has on record, or with a default that the operator can overwrite.
  const applicants = members.filter(({ activities }) =>
    activities.benefits.some(({ onProgress }) => onProgress),
  )
  // `service` may not be set yet, hence the empty object. A missing status then counts as running,
  // because only `available === false` swaps the form that starts maintenance for the one that
  // ends it.
  const { SERVICE_STATUS } = world.constants.service ?? {}

  // An order is shown while its payment is missing or still `ready` and its own bill exists
  // unpaid. With a first bill paid and a second one open, for example, only orders for the second
  // appear. Mail content that begins with `http:` or `https:` becomes a link; anything else, such
  // as a code, is shown as text. The panel for failing calls offers either to start or to stop,
  // depending on whether `troubles` holds entries.
  return page(
    '운영',
    html`${look}
      <p>이 컴퓨터에서만 열리는 페이지예요. 플랫폼을 다시 시작하면 모든 것이 처음으로 돌아가요.</p>
      <main>
      ${list(
        '보낸 메일과 인증번호',
        world.mails.slice(0, 20).map(
          ({ to, subject, content }) =>
            html`<li>
                <span>${to} · ${subject}</span>
                <strong>${/^https?:/.test(content) ? html`<a href="${content}">${content}</a>` : content}</strong>
              </li>`,
        ),
        '아직 보낸 메일이 없어요.',
      )}
      ${list(
        '검수를 기다리는 프로젝트',
        waitingResearches.map(
          ({ _id, title }) =>
            html`<li>
              <span>${title}</span>
              ${form('confirm-research', '검수 완료', hidden('researchId', _id))}
              ${form('return-research', '수정 요청', [
                hidden('researchId', _id),
                html`<input name="reason" required placeholder="고칠 점" />`,
              ])}
            </li>`,
        ),
        '기다리는 프로젝트가 없어요.',
      )}
      ${list(
        '결제를 기다리는 주문',
        [...world.orders.values()]
          .filter(({ _id, researchId, researchBillId }) => {
            const isOpen = (findPayment(world, _id)?.status ?? 'ready') === 'ready'
            return (
              isOpen && world.bills.get(researchId)?.some(bill => bill._id === researchBillId && !bill.paid)
            )
          })
          .map(
            ({ _id, amount, researchId }) =>
              html`<li>
                <span>${world.researches.get(researchId)?.title} · ${amount.toLocaleString()}원</span>
                ${form('settle-payment', '결제 완료', hidden('orderId', _id))}
                ${form('refuse-payment', '결제 거절', hidden('orderId', _id))}
              </li>`,
          ),
        '기다리는 주문이 없어요.',
      )}
      ${list(
        '견적 문의',
        world.inquiries.slice(0, 20).map(
          ({ organization, goalParticipants, content, contact, by, createdAt }) =>
            html`<li>
                <span>${[organization, goalParticipants && `${goalParticipants}명`, content].filter(Boolean).join(' · ')}</span>
                <small>${contact} · ${by} · ${timeOf(createdAt)}</small>
              </li>`,
        ),
        '들어온 문의가 없어요.',
      )}
      ${list(
        '학생 인증 신청',
        applicants.map(
          ({ user, university = '한빛대학교' }) =>
            html`<li>
              <span>${user.nickname} · ${user.email}</span>
              ${form('verify-student', '인증 완료', [
                hidden('email', user.email),
                html`<input name="university" required aria-label="학교" value="${university}" />`,
              ])}
            </li>`,
        ),
        '신청한 회원이 없어요.',
      )}
      ${list(
        '새 투표',
        world.votesByCreation
          .page({ length: 10, where: vote => !vote.beenHot && !vote.deleted })
          .map(
            ({ _id, title }) =>
              html`<li><span>${title}</span>${form('make-vote-hot', 'HOT 투표로', hidden('voteId', _id))}</li>`,
          ),
        '새 투표가 없어요.',
      )}
      ${list(
        '신고와 의견',
        world.reports
          .slice(0, 20)
          .map(
            ({ about, by, reason, createdAt }) =>
              html`<li><span>${about}: ${reason}</span><small>${by} · ${timeOf(createdAt)}</small></li>`,
          ),
        '들어온 신고가 없어요.',
      )}

      ${panel(
        '알림 보내기',
        form(
          'send-notification',
          '보내기',
          html`<label>받는 회원의 이메일 (비우면 모두에게) <input name="email" /></label>
          <label>분류
            <select name="category">
              <option value="ETC">공지 / 이벤트</option>
              <option value="RESEARCH">프로젝트</option>
              <option value="VOTE">커뮤니티</option>
            </select>
          </label>
          <label>제목 <input name="title" required /></label>
          <label>내용 <input name="content" /></label>`,
        ),
      )}

      ${panel(
        '공지 올리기',
        form(
          'publish-notice',
          '올리기',
          html`<label>제목 <input name="title" required /></label>
          <label>내용 <textarea name="content"></textarea></label>`,
        ),
      )}

      ${panel(
        '서비스 점검',
        SERVICE_STATUS?.available === false
          ? form('end-maintenance', '점검 끝내기', [])
          : form(
              'start-maintenance',
              '점검 시작하기',
              html`<label>제목 <input name="title" required value="서비스 점검 중이에요" /></label>
                <label>내용 <input name="content" required value="더 나은 모습으로 곧 돌아올게요" /></label>`,
            ),
      )}

      ${panel(
        '업데이트 요구',
        form(
          'demand-update',
          '요구하기',
          html`<label>필요한 버전 <input name="version" required placeholder="2.3.0" /></label>
          <label>새로운 점 (한 줄에 하나) <textarea name="news"></textarea></label>`,
        ),
      )}

      ${panel(
        '다음 요청 실패시키기',
        world.troubles.length
          ? form('end-failures', '그만 실패시키기', [])
          : form(
              'fail-calls',
              '실패시키기',
              html`<label>방법
                  <select name="kind">
                    <option value="ERROR">500으로 답하기</option>
                    <option value="SILENCE">답하지 않기</option>
                  </select>
                </label>
                <label>횟수 <input name="calls" type="number" min="1" value="1" /></label>
                <label>주소에 들어 있는 말 (비우면 모든 요청) <input name="path" /></label>`,
            ),
      )}
      </main>`,
  )
}

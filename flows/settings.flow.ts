/*
 * Goes through the settings of a member: alarms, nickname, password, logout, deleting the account,
 * and a letter to the operators. The tests share a few helpers that walk from the tabs to a page
 * and fill its fields. Most of them let a call fail, come late or lose its answer, and then check
 * that the app neither forgets what was entered nor does a thing twice. What counts in the end is
 * the state of the world or a fresh login, not just a message on the screen.
 */
import type { Page } from '@playwright/test'
import { button } from './finding'
import { expect, test } from './member'

// Some of these are long walks.
test.describe.configure({ timeout: 90_000 })

/**
 * Without `exact`, the name of the password field would also match the fields for the current and
 * the new password.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })

const openSettings = async (page: Page, row: string) => {
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await button(page, '설정').click()
  await button(page, row).click()
}

/**
 * Starts as a visitor and returns right after the last press. Whoever calls it has to wait for
 * something of the new member.
 */
const logIn = async (page: Page, email: string, password: string) => {
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await button(page, '로그인').click()
  await page.getByRole('link', { name: '이미 계정이 있어요 로그인' }).click()
  await field(page, '이메일').fill(email)
  await field(page, '비밀번호').fill(password)
  await button(page, '로그인').click()
}

test('alarms follow their master switch and come back as they were', async ({ page, phone }) => {
  const member = await phone.open({ as: 'member', outside: { notificationPermission: 'denied' } })
  const alarm = (name: string) => page.getByRole('switch', { name })
  await openSettings(page, '알림 설정')
  // One alarm is turned off by itself before the master switch goes off, so that the two can be
  // told apart when they come back.
  await alarm('프로젝트 추천').click()
  await alarm('앱 푸시').click()
  // The phone has a switch of its own; whoever stays here has turned the app's off all the same.
  await page.getByRole('alertdialog').getByRole('button', { name: '취소' }).click()
  await expect(alarm('오늘의 운세')).not.toBeChecked()
  await expect(alarm('오늘의 운세')).toBeDisabled()
  // The master switch is for pushes; mail isn't touched by it.
  await expect(alarm('이메일 알림')).toBeChecked()

  // The home tab may have asked as well.
  const asked = await phone.told('permissionRequests')
  await alarm('앱 푸시').click()
  await expect(alarm('오늘의 운세')).toBeChecked()
  // This alarm was off before the master switch was, and turning the master on must not wake it.
  await expect(alarm('프로젝트 추천')).not.toBeChecked()
  await expect.poll(() => phone.told('permissionRequests')).toEqual([...asked, 'notifications'])
  // The switches move at once while saving takes its time, so the stored setting is polled.
  await expect
    .poll(() => member?.notificationSetting)
    .toMatchObject({ appPush: true, researchRecommend: false, dailyFortuneRemind: true })
})

test('a nickname is changed once it is known to be free, whatever a late answer says of another', async ({
  page,
  phone,
  network,
}) => {
  const member = await phone.open({ as: 'member' })
  await openSettings(page, '닉네임 변경')
  const nickname = field(page, '닉네임')
  const change = button(page, '변경하기')
  // The first question about a name is kept waiting. The one for the second name is answered in
  // the meantime, which puts the answers in the wrong order.
  const arrive = await network.hold('GET available')
  const asked = page.waitForRequest(/available/)
  await nickname.fill('저녁산책')
  await asked
  // This nickname belongs to another member and is refused.
  await nickname.fill('첫걸음')
  await expect(page.getByText('* 이미 사용 중인 닉네임입니다.')).toBeVisible()
  const late = page.waitForResponse(/available/)
  arrive()
  await late
  // The late answer says that the first name is free, but the field now holds the second. Taking
  // it over would let a used nickname through.
  await expect(change).toBeDisabled()

  // The same name as at first has to be asked about again, and now the answer fits what stands in
  // the field.
  await nickname.fill('저녁산책')
  await expect(page.getByText('* 사용 가능한 닉네임입니다.')).toBeVisible()
  await change.dblclick()
  await expect(page.getByText('닉네임이 성공적으로 변경되었습니다')).toBeVisible()
  await expect(button(page, '닉네임 변경')).toHaveCount(0)
  expect(member?.user.nickname).toBe('저녁산책')
})

test('a new password counts from the next login on, also when its answer was lost, and a logout without a network still ends as a visitor', async ({
  page,
  phone,
  network,
}) => {
  const member = await phone.open({ as: 'member' })
  await openSettings(page, '비밀번호 변경')
  await field(page, '현재 비밀번호').fill('tolvane0000')
  // This password has seven characters, one too few. With the space added below it has eight, so a
  // space counts like any other character.
  await field(page, '재설정 비밀번호').fill('산책하는부엉이')
  await field(page, '재설정 비밀번호 확인').fill('산책하는부엉이')
  await expect(page.getByText('*8자 이상의 비밀번호를 입력해주세요.')).toBeVisible()
  await field(page, '재설정 비밀번호').fill('산책하는 부엉이')
  await field(page, '재설정 비밀번호 확인').fill('산책하는 부엉이')
  await button(page, '재설정').click()
  // The new password is fine by now, but the current one is wrong, and that is noticed only on
  // sending.
  await expect(page.getByRole('alert').last()).toBeVisible()
  await field(page, '현재 비밀번호').fill('tolvane1234')
  await network.loseAnswer('POST auth/password/change')
  await button(page, '재설정').click()
  // Success is shown after a single press although the answer was lost, so the app has to settle
  // by itself whether the change went through.
  await expect(page.getByText('비밀번호가 성공적으로 변경되었습니다')).toBeVisible()

  await button(page, '로그아웃').click()
  await button(page, '아니오').click()
  // Saying no must close the question and leave the member logged in, or there would be no second
  // logout to press.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await button(page, '로그아웃').click()
  // The logout can't reach the server. The phone must still let go of the member and report the
  // event.
  await network.cut('POST auth/logout')
  await button(page, '예').dblclick()
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  expect(await phone.told('events')).toContainEqual({ name: 'logout' })

  // Logging in with the new password is the proof that the lost answer belonged to a change that
  // was really made.
  await logIn(page, 'member@tolvane.example', '산책하는 부엉이')
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await expect(page.getByText(member?.user.nickname ?? '')).toBeVisible()
})

test('an account is deleted once its password is proven, and the next member finds nothing of it on the phone', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const member = await phone.open({ as: 'member' })
  // What the member has looked at must not be there for the next one.
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await button(page, '커뮤니티').click()
  // Waiting for the post makes sure that the list was really loaded and could be left behind for
  // the next member.
  await expect(page.getByText('세 장 중 대표 사진 골라 주세요!')).toBeVisible()
  await phone.pressBack()

  await button(page, '설정').click()
  await button(page, '회원 탈퇴').click()
  await page.getByRole('checkbox').click()
  await button(page, '다음').click()
  await page.getByRole('radio', { name: '기타' }).click()
  await field(page, '기타 사유').fill('쉬고 싶어요')
  await field(page, '비밀번호').fill('wrong-password')
  const wrong = page.getByText('*비밀번호가 일치하지 않습니다.')
  // A failed check and a wrong password must be told apart: the first attempt breaks off, the
  // second is refused, and the third has the right password.
  await network.cut('POST auth/authorize')
  await button(page, '탈퇴하기').click()
  await expect(page.getByText('비밀번호 검증에 실패했습니다.')).toBeVisible()
  // The hint is in the page from the start and merely hidden, so its attribute is looked at and
  // not its presence.
  await expect(wrong).toHaveAttribute('aria-hidden', 'true')
  await button(page, '탈퇴하기').click()
  await expect(wrong).not.toHaveAttribute('aria-hidden', 'true')
  await field(page, '비밀번호').fill('tolvane1234')
  await button(page, '탈퇴하기').click()
  // A proven password alone deletes nothing; the account goes with the question that follows.
  expect(platform.world.members.has(member?.user._id ?? '')).toBe(true)
  // The account is gone, and the member hears of it as soon as the network is back.
  await network.loseAnswer('DELETE users')
  // With this call cut as well, the app can't find out that the deletion succeeded and has to say
  // that it failed.
  await network.cut('GET users')
  await button(page, '네, 탈퇴합니다').click()
  await expect(page.getByText('회원 탈퇴에 실패했습니다')).toBeVisible()
  // The account no longer exists when this is pressed, twice even, and that must be taken as done
  // and not as another error.
  await button(page, '네, 탈퇴합니다').dblclick()
  await expect(page.getByText('탈퇴가 완료되었어요.')).toBeVisible()
  expect(platform.world.members.has(member?.user._id ?? '')).toBe(false)
  // The list must match in length too: one report, whatever the number of attempts.
  expect(platform.world.reports.filter(({ about }) => about === '회원 탈퇴')).toMatchObject([
    { reason: '쉬고 싶어요' },
  ])

  // Nobody gets back to the settings of an account that is gone.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await phone.pressBack()
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  await logIn(page, 'newcomer@tolvane.example', 'tolvane1234')
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await expect(page.getByText('첫걸음')).toBeVisible()
  await button(page, '커뮤니티').click()
  // The newcomer has joined no vote. A post in this list would be left over from the account
  // before.
  await expect(page.getByText('참여한 투표글이 없습니다')).toBeVisible()
})

test('what a member writes to the operators survives a failure and a visit elsewhere, and arrives once', async ({
  page,
  phone,
  network,
  platform,
}) => {
  await phone.open({ as: 'member' })
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  const write = () => phone.follow({ inAppLink: 'FEEDBACK' })
  // The notice lies over the form, so the helper waits until it is gone before a field is filled.
  const closeNotice = async () => {
    await button(page, '알겠어요').click()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await write()
  await closeNotice()
  await field(page, '제목').fill('글자를 키워 주세요')
  await field(page, '내용').fill('댓글이 작아요')
  await network.cut('POST feedbacks')
  await button(page, '의견 보내기').click()
  await expect(page.getByRole('alert').last()).toBeVisible()

  await phone.pressBack()
  // The second visit leaves by the link to the help centre instead of closing the notice. The
  // draft has to outlast this way out too.
  await write()
  await page.getByRole('link', { name: '고객센터' }).click()
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  await write()
  await closeNotice()
  // Nothing was typed again, so what is sent is the draft from the first visit. The double click
  // must not send it twice.
  await button(page, '의견 보내기').dblclick()
  await expect(page.getByText('톨바너님의 소중한 의견이 정상적으로 접수되었습니다')).toBeVisible()
  expect(platform.world.feedbacks.filter(({ title }) => title === '글자를 키워 주세요')).toHaveLength(1)
  await write()
  await closeNotice()
  // Once the letter has arrived, the draft is dropped. Until then it is kept through failures and
  // visits elsewhere.
  await expect(field(page, '제목')).toHaveValue('')
})

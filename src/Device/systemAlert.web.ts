/*
 * Builds a question with two buttons from plain elements and shows it in a phone window. The
 * promise never rejects on an answer: confirming gives true, cancelling and going back give false,
 * and each of them closes the window first.
 */
import type { SystemAlert } from './contract'
import { openPhoneWindow } from './phoneWindow'

const create = (tag: 'h2' | 'p' | 'button', text: string, style: string) => {
  const element = document.createElement(tag)
  // Set as text, so that markup in a title or message is shown and not run.
  element.textContent = text
  element.style.cssText = `margin:0;font-family:Pretendard Variable,sans-serif;font-weight:500;${style}`
  return element
}

const buttonStyle =
  'flex:1;min-height:48px;border:0;border-top:1px solid #e9ebf1;background:none;color:#5a41dc;font-size:16px;cursor:pointer'

export const systemAlert: SystemAlert = {
  ask: ({ title, message, cancel, confirm }) =>
    new Promise(resolve => {
      // It may name `close`, which is defined only below, because the buttons call it after the
      // window has opened.
      const answer = (confirmed: boolean) => {
        close()
        resolve(confirmed)
      }
      const cancelButton = create('button', cancel, buttonStyle)
      cancelButton.onclick = () => answer(false)
      const confirmButton = create('button', confirm, `${buttonStyle};border-left:1px solid #e9ebf1`)
      confirmButton.onclick = () => answer(true)
      const buttons = document.createElement('div')
      buttons.style.display = 'flex'
      buttons.append(cancelButton, confirmButton)

      const close = openPhoneWindow({
        role: 'alertdialog',
        name: title,
        style:
          'width:280px;padding:0;border:0;border-radius:16px;overflow:hidden;background:#fff;text-align:center;box-shadow:0 12px 40px #0004',
        content: [
          create('h2', title, 'padding:24px 20px 0;color:#14161f;font-size:17px'),
          create('p', message, 'padding:8px 20px 24px;color:#4b4f5e;font-size:14px;line-height:21px'),
          buttons,
        ],
        onBack: () => answer(false),
      })
    }),
}

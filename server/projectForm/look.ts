/*
 * Holds the styles of the project form as one `<style>` element made with `html`, so another
 * `html` template can take it in without escaping it again. It has no placeholders, so the text is
 * the same wherever it is used. The rules hang on classes, ids and attributes such as `.method`,
 * `[data-step]` and `#draft`, so a name changed in the markup has to change here too. Chosen cards
 * and chips are drawn from the controls themselves through `:has(:checked)`. The colours `--main`,
 * `--mild`, `--pastel` and `--text` are only used here and have to be set by the page.
 */
import { html } from 'hono/html'

/**
 * The 56px of the heading's line, of the bar's height and of its negative margin belong together:
 * they lay a bar that follows the heading over it. The bar lets clicks through, and its buttons
 * take them back. A switch's knob of 22px moves from 3px to 23px, which leaves 48 - 23 - 22 = 3px
 * on the right. Empty required fields turn red only inside `.tried`, not before that class is set.
 * The foot sinks to the bottom because the form is a column with a minimum height and `margin-top:
 * auto` takes what is left.
 */
export const projectFormLook = html`<style>
  h1 { position: sticky; z-index: 1; top: 0; margin: 0 -20px; padding: 0; background: #fff; font-size: 17px; line-height: 56px; text-align: center; }
  .bar { position: sticky; z-index: 2; top: 0; display: flex; justify-content: space-between; height: 56px; margin: -56px -12px 0; pointer-events: none; }
  .bar button { width: auto; min-width: 44px; padding: 0 8px; border: 0; background: none; color: var(--text); pointer-events: auto; }
  .bar svg { display: block; width: 24px; }
  progress { display: block; width: 100%; height: 4px; border: 0; border-radius: 2px; overflow: hidden; appearance: none; background: #e9ebf1; }
  progress::-webkit-progress-bar { background: #e9ebf1; }
  progress::-webkit-progress-value { border-radius: 2px; background: var(--main); transition: width .2s; }
  form { display: flex; flex-direction: column; gap: 0; min-height: calc(100dvh - 100px); margin: 0; }
  [data-step] { display: grid; gap: 20px; padding: 24px 0; }
  #draft { margin: 0; }
  h2 { margin: 0; font-size: 21px; }
  h2:focus-visible { outline: none; }
  h3 { margin: 12px 0 -8px; color: #14161f; font-size: 17px; }
  label { gap: 8px; color: #14161f; }
  fieldset { display: grid; gap: 20px; min-width: 0; margin: 0; padding: 0; border: 0; }
  small, em { color: #646979; font-size: 13px; font-style: normal; font-weight: 400; }
  small { white-space: pre-line; }
  small:empty { display: none; }
  .unit, .range { display: flex; gap: 10px; align-items: center; font-weight: 400; }
  .unit > * { flex: 1; }
  [readonly] { background: #f1f3f7; color: #646979; }
  .tried :is(input, select, textarea):invalid { border-color: #d12d42; }

  .method { display: grid; grid-template-columns: 1fr auto; gap: 4px 12px; padding: 16px; border: 1px solid #d7d8e0; border-radius: 14px; cursor: pointer; }
  .method + .method { margin-top: -8px; }
  .method strong { font-size: 17px; grid-area: 1 / 1; }
  .method input { grid-area: 1 / 2; }
  .method span { grid-column: 1 / 3; color: #4b4f5e; font-size: 14px; font-weight: 400; }
  .method ul { display: none; grid-column: 1 / 3; margin: 8px 0 0; padding: 12px 0 0 18px; border-top: 1px solid var(--pastel); color: #4b4f5e; font-size: 13px; font-weight: 400; }
  .method:has(:checked) { border-color: var(--main); background: var(--mild); }
  .method:has(:checked) ul { display: block; }
  input:is([type=radio], [type=checkbox]) { width: 20px; min-height: 20px; height: 20px; margin: 0; padding: 0; accent-color: var(--main); }

  .toggle { display: flex; justify-content: space-between; align-items: center; min-height: 44px; margin: -6px 0; cursor: pointer; }
  .toggle input { position: relative; flex: none; width: 48px; height: 28px; border: 0; border-radius: 14px; appearance: none; background: #a6abba; transition: background .15s; }
  .toggle input::after { content: ''; position: absolute; top: 3px; left: 3px; width: 22px; height: 22px; border-radius: 50%; background: #fff; transition: left .15s; }
  .toggle input:checked { background: var(--main); }
  .toggle input:checked::after { left: 23px; }
  .choices { display: flex; flex-wrap: wrap; gap: 8px; }
  .choice { display: flex; gap: 8px; align-items: center; min-height: 44px; padding: 0 14px; border: 1px solid #d7d8e0; border-radius: 22px; font-weight: 400; cursor: pointer; }
  .choice:has(:checked) { border-color: var(--main); background: var(--mild); color: var(--text); font-weight: 600; }

  #waiting { display: block; margin: 30vh auto 0; border-width: 3px; font-size: 36px; }
  .error.calm { color: #4b4f5e; }

  form > .foot { margin-top: auto; box-shadow: 0 -1px 0 #e9ebf1; }
  .cost { display: flex; gap: 8px; align-items: baseline; color: #4b4f5e; }
  .cost span { flex: 1; }
  .cost s { color: #646979; font-size: 13px; }
  .cost strong { color: #14161f; font-size: 18px; font-variant-numeric: tabular-nums; }

  dialog { width: calc(100% - 48px); max-width: 360px; padding: 24px 20px 16px; border: 0; border-radius: 20px; color: inherit; }
  dialog::backdrop { background: #14161f80; }
  dialog h2 { font-size: 18px; }
  dialog button { margin-top: 8px; }
</style>`

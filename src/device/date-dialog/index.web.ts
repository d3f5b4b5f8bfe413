import { dateFormat, timeFormat } from '@quillon/time/formats'
import { moment } from '@quillon/time/moment'
import { toMachineText } from '@quillon/time/toMachineText'

import type { OpenDateDialog } from './types'

const formats = { date: dateFormat, time: timeFormat }

/** The browser's own date and time inputs, in a dialog as phones show it. */
export const openDateDialog: OpenDateDialog = ({
  mode,
  title,
  value,
  minimumDate,
  maximumDate,
  timeZone,
  locale,
  confirmText,
  cancelText,
  textColor,
  backgroundColor,
  isDark,
  accentColor,
  testID,
}) => {
  const inZone = (date: Date) => (timeZone ? moment(date).tz(timeZone) : moment(date))
  const write = (date: Date) => toMachineText(inZone(date), formats[mode])
  const dayOf = (date?: Date) => (date ? toMachineText(inZone(date)) : '')

  const input = element('input', {
    type: mode,
    value: write(value),
    required: true,
    ariaLabel: title,
    lang: locale,
  })
  // A time of day is only bounded on the day of the bound.
  const isBounding = (bound?: Date) => mode === 'date' || dayOf(bound) === dayOf(value)
  if (minimumDate && isBounding(minimumDate)) input.min = write(minimumDate)
  if (maximumDate && isBounding(maximumDate)) input.max = write(maximumDate)
  const confirm = element('button', { type: 'submit', textContent: confirmText, value: 'ok' })
  const cancel = element('button', { type: 'button', textContent: cancelText })
  const heading = element('div', { textContent: title })
  const buttons = element('div', {}, cancel, confirm)
  const form = element('form', { method: 'dialog' }, heading, input, buttons)
  const dialog = element('dialog', { ariaLabel: title }, form)
  if (testID) dialog.dataset.testid = testID

  const font = `500 1rem 'Inter-500', sans-serif; color: ${textColor}`
  const scheme = isDark ? 'dark' : 'light'
  dialog.style.cssText = `border: 0; border-radius: 16px; padding: 24px; width: min(80vw, 300px); background: ${backgroundColor}; color-scheme: ${scheme}; box-shadow: 0 0 0 100vmax rgb(28 33 54 / 0.4)`
  form.style.cssText = `display: flex; flex-direction: column; gap: 16px; font: ${font}`
  heading.style.cssText = 'font-weight: 700; font-size: 1.125rem'
  input.style.cssText = `min-height: 48px; box-sizing: border-box; width: 100%; padding: 8px 12px; border: 1px solid; border-radius: 12px; background: none; accent-color: ${accentColor}; font: ${font}`
  buttons.style.cssText = 'display: flex; justify-content: flex-end; gap: 8px'
  for (const button of [cancel, confirm]) {
    button.style.cssText = `min-height: 48px; padding: 0 16px; border: 0; border-radius: 12px; background: none; cursor: pointer; font: ${font}; color: ${accentColor}`
  }

  const close = () => dialog.close()
  cancel.onclick = close
  document.body.append(dialog)
  dialog.showModal()
  return {
    close,
    picked: new Promise((resolve) => {
      dialog.onclose = () => {
        dialog.remove()
        if (dialog.returnValue !== 'ok') return resolve(undefined)
        const text = mode === 'date' ? input.value : `${dayOf(value)} ${input.value}`
        const pattern = mode === 'date' ? formats.date : `${formats.date} ${formats.time}`
        resolve((timeZone ? moment.tz(text, pattern, timeZone) : moment(text, pattern)).toDate())
      }
    }),
  }
}

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  properties: Partial<HTMLElementTagNameMap[Name]>,
  ...children: Node[]
): HTMLElementTagNameMap[Name] {
  const node = Object.assign(document.createElement(name), properties)
  node.append(...children)
  return node
}

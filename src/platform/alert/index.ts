import { drawElement } from '@/platform/drawElement'
import type { AlertButton, ShowAlert } from './types'

const colors = { default: '#1677ff', cancel: '#595959', destructive: '#d4380d' }

const dialogStyle: Partial<CSSStyleDeclaration> = {
  border: '0',
  borderRadius: '16px',
  padding: '24px 24px 12px',
  width: 'min(320px, calc(100vw - 48px))',
  maxHeight: 'calc(100vh - 96px)',
  overflowY: 'auto',
  color: '#262626',
  backgroundColor: '#fff',
  boxShadow: '0 12px 40px rgba(0, 0, 0, 0.24), 0 0 0 100vmax rgba(0, 0, 0, 0.3)',
}

const buttonStyle = (style: AlertButton['style'] = 'default'): Partial<CSSStyleDeclaration> => ({
  border: '0',
  borderRadius: '8px',
  minHeight: '44px',
  padding: '10px 12px',
  fontSize: '15px',
  fontWeight: '600',
  cursor: 'pointer',
  background: 'transparent',
  color: colors[style],
})

let waiting = Promise.resolve()

function open(title: string, message: string | undefined, buttons: AlertButton[], cancelable: boolean) {
  return new Promise<void>((resolve) => {
    const heading = drawElement('h2', { margin: '0', fontSize: '18px', lineHeight: '24px' }, title)
    const actions = drawElement('div', {
      display: 'flex',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: '4px',
      margin: '16px -12px 0',
    })
    const dialog = drawElement('dialog', dialogStyle, heading)
    dialog.setAttribute('role', 'alertdialog')
    dialog.setAttribute('aria-label', title)
    if (message) {
      const style = { margin: '8px 0 0', fontSize: '15px', lineHeight: '22px', whiteSpace: 'pre-line' }
      dialog.append(drawElement('p', { ...style, color: '#595959' }, message))
    }
    dialog.append(actions)

    const close = (button?: AlertButton) => {
      dialog.close()
      dialog.remove()
      resolve()
      button?.onPress?.()
    }
    for (const button of buttons) {
      const element = drawElement('button', buttonStyle(button.style), button.text)
      element.addEventListener('click', () => close(button))
      actions.append(element)
    }

    // The Escape key works like the phone's back button.
    dialog.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return
      event.preventDefault()
      if (cancelable) close()
    })
    dialog.addEventListener('cancel', (event) => event.preventDefault())
    dialog.addEventListener('click', (event) => {
      if (cancelable && event.target === dialog) close()
    })
    document.body.append(dialog)
    dialog.showModal()
  })
}

/** One dialog at a time, in the order of the calls. */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const choices = buttons?.length ? buttons : [{ text: 'OK' }]
  waiting = waiting.then(() => open(title, message, choices, options?.cancelable ?? false))
}

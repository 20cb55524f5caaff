import { drawElement } from '@/platform/drawElement'

/** Shows a dialog over the whole app, in place of a screen of the system. The caller must remove it. */
export function showFullScreen(label: string, style: Partial<CSSStyleDeclaration>, ...children: Node[]) {
  const dialog = drawElement(
    'dialog',
    {
      display: 'flex',
      flexDirection: 'column',
      width: '100%',
      maxWidth: '100%',
      height: '100%',
      maxHeight: '100%',
      border: '0',
      padding: '0',
      ...style,
    },
    ...children,
  )
  dialog.setAttribute('aria-label', label)
  document.body.append(dialog)
  dialog.showModal()
  return dialog
}

import { drawElement } from '@/platform/drawElement'

const SHOWN_MS = 6000

/** Shows a card at the top of the screen, like a notification of a phone's system. */
export function showBanner(title: string, body = '', onPress?: () => void) {
  const card = drawElement(
    'button',
    {
      position: 'fixed',
      zIndex: '2147483647',
      top: '12px',
      left: '12px',
      right: '12px',
      display: 'block',
      border: '0',
      borderRadius: '16px',
      padding: '14px 16px',
      textAlign: 'left',
      color: '#262626',
      backgroundColor: '#fff',
      boxShadow: '0 8px 32px rgba(0, 0, 0, 0.2)',
      cursor: 'pointer',
    },
    drawElement('div', { fontSize: '15px', fontWeight: '600', lineHeight: '20px' }, title),
    drawElement('div', { fontSize: '14px', lineHeight: '20px', color: '#595959' }, body),
  )
  card.dataset.testid = 'system-banner'
  card.setAttribute('aria-live', 'polite')
  const timer = setTimeout(() => card.remove(), SHOWN_MS)
  card.addEventListener('click', () => {
    clearTimeout(timer)
    card.remove()
    onPress?.()
  })
  document.body.append(card)
  if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
    card.animate([{ transform: 'translateY(-130%)' }, { transform: 'none' }], {
      duration: 240,
      easing: 'ease-out',
    })
  }
}

export function removeBanners() {
  for (const card of document.querySelectorAll('[data-testid="system-banner"]')) card.remove()
}

/**
 * Creates DOM elements that stand in for a phone's system UI. Sets styles as properties, because the page's
 * security policy blocks `style` attributes.
 */
export function drawElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: Partial<CSSStyleDeclaration>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag)
  const isBold = tag === 'h2' || style.fontWeight === '600'
  Object.assign(element.style, { boxSizing: 'border-box', fontFamily: font(isBold) }, style)
  element.append(...children)
  return element
}

// The app's font comes first, because a desktop's system font may be wider and wrap the lines.
const font = (isBold: boolean) =>
  `"SanFranciscoDisplay-${isBold ? 'Semibold' : 'Regular'}", system-ui, -apple-system, Roboto, "Noto Sans", sans-serif`

/** Builds page elements for what a phone's system draws. Styles are set one by one: the page allows no others. */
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

// The app's own comes first: a desktop's system font may be a wide one that breaks the lines.
const font = (isBold: boolean) =>
  `"SanFranciscoDisplay-${isBold ? 'Semibold' : 'Regular'}", system-ui, -apple-system, Roboto, "Noto Sans", sans-serif`

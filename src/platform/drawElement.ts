/** Builds page elements for what a phone's system draws. Styles are set one by one: the page allows no others. */
export function drawElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: Partial<CSSStyleDeclaration>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag)
  Object.assign(element.style, { boxSizing: 'border-box', fontFamily: SYSTEM_FONT }, style)
  element.append(...children)
  return element
}

const SYSTEM_FONT = 'system-ui, -apple-system, Roboto, "Noto Sans", sans-serif'

import { HtmlHelper } from './HtmlHelper'

test('video embeds become players, with or without a closing tag', () => {
  const player = (id: string) =>
    `<iframe src="https://www.youtube.com/embed/${id}" style="align-self: center; border-radius: 4px;" ` +
    'frameborder="0" allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture" ' +
    'allowfullscreen></iframe>'
  const html =
    '<oembed url="https://www.youtube.com/watch?v=one"></oembed>, ' +
    '<oembed class="x" url="https://www.youtube.com/watch?v=two&amp;t=30s">, ' +
    '<oembed url="https://other.vn/watch?v=three"></oembed>'
  expect(HtmlHelper.convertEmbedToIframe(html)).toBe(
    `${player('one')}, ${player('two')}, <oembed url="https://other.vn/watch?v=three"></oembed>`,
  )
})

test('bold words are listed in order', () => {
  expect(HtmlHelper.extractBoldWordsFromHtml('<b>Lê An</b> sent <b>3</b><b></b>')).toEqual(['Lê An', '3'])
  expect(HtmlHelper.extractBoldWordsFromHtml(undefined)).toEqual([])
})

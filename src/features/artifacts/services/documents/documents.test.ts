import { buildConfig } from '@/foundation/config/buildConfig'
import { getArtifactFileExtension, getArtifactRenderKind, getArtifactTypeFromFileName } from './artifactTypes'
import { buildArtifactHtml } from './buildArtifactHtml'

jest.mock('./pageLibraries', () => ({
  pageLibraries: { 'react.production.min.js': 'one("$&</script>")', 'babel.min.js': 'two()' },
}))

const PRIMARY = '#1A73E8'
const PAGE_POLICY = `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'unsafe-inline' ${buildConfig.pageScriptCdnOrigin}; style-src 'unsafe-inline'; img-src data: https:; font-src data:; connect-src 'none';">`

test.each([
  ['image/svg+xml', 'page', 'svg', 'svg'],
  ['application/vnd.artifact.react', null, 'react-file', 'jsx'],
  ['text/html', 'page', 'page', 'html'],
  ['text/html', 'other', 'chart', 'html'],
  ['text/html', undefined, 'chart', 'html'],
] as const)('%s as %s is drawn as %s', (type, variant, kind, extension) => {
  expect(getArtifactRenderKind(type, variant)).toBe(kind)
  expect(getArtifactFileExtension(kind)).toBe(extension)
})

test.each([
  ['Report.HTM', 'text/html'],
  ['diagram.v2.SVG', 'image/svg+xml'],
  ['form.tsx', 'application/vnd.artifact.react'],
  ['notes.txt', undefined],
  ['html', undefined],
  ['a.constructor', undefined],
])('the file %s is of the type %s', (name, artifactType) => {
  expect(getArtifactTypeFromFileName(name)?.artifactType).toBe(artifactType)
})

test('a chart gets the primary colour, and horizontal labels on its numeric axes', async () => {
  const content =
    '<i>rgba(var(--ep-primary-2), 0.2) var(--ep-primary-color) $& </i><script>use(Chart)</script>'
  const html = await buildArtifactHtml('chart', content, PRIMARY)
  expect(html).toContain('--ep-primary-2:26, 115, 232')
  expect(html).toContain('<i>rgba(26, 115, 232, 0.2) #1A73E8 $& </i>')

  const [, patch] = /<body><script>(.*?)<\/script>/s.exec(html) ?? []
  const page: { Chart?: any } = {}
  new Function('window', patch)(page)
  const category = { ticks: { maxRotation: 50 } }
  page.Chart = { defaults: { scales: { linear: { ticks: { color: 'red' } }, category } } }
  expect(page.Chart.defaults.scales).toEqual({
    linear: { ticks: { color: 'red', maxRotation: 0, minRotation: 0 } },
    category: { ticks: { maxRotation: 50 } },
  })
  page.Chart = 'anything'
  expect(page.Chart).toBe('anything')
})

test.each([
  ['<head lang="en"><title>A</title></head>', `<head lang="en">${PAGE_POLICY}<title>A</title></head>`],
  ['<HTML><body><header>A</header>', `<HTML><head>${PAGE_POLICY}</head><body><header>A</header>`],
  ['<p>$&</p>', `<!DOCTYPE html><html lang="en"><head>${PAGE_POLICY}</head><body><p>$&</p></body></html>`],
  [
    "<head></head><script defer SRC='x/sandbox-vendor/babel.min.js?v=2'>\n</script>",
    `<head>${PAGE_POLICY}</head><script>two()</script>`,
  ],
  [
    '<head></head><script src="/sandbox-vendor/react.production.min.js"></script>',
    `<head>${PAGE_POLICY}</head><script>one("$&<\\/script>")</script>`,
  ],
  [
    '<head></head><script src="/sandbox-vendor/other.js"></script>',
    `<head>${PAGE_POLICY}</head><script src="/sandbox-vendor/other.js"></script>`,
  ],
])('the page %s gets its policy and its libraries', async (content, html) => {
  expect(await buildArtifactHtml('page', content, PRIMARY)).toBe(html)
})

test('only the first svg element gets the styles', async () => {
  const html = await buildArtifactHtml('svg', '<svg a="$&"><g/></svg><svg></svg>', PRIMARY)
  expect(html).toMatch(/<body><svg a="\$&"><style>[^<]+<\/style><g\/><\/svg><svg><\/svg><\/body>/)
  expect(await buildArtifactHtml('svg', 'nothing', PRIMARY)).toContain('<body>nothing</body>')
})

test('a closing script tag in the source of a component does not end its script', async () => {
  const html = await buildArtifactHtml('react-file', 'export default "</script><b>$&"', PRIMARY)
  expect(html).toContain('export default \\"\\u003c/script>\\u003cb>$&\\"')
  expect(html.match(/<\/script>/g)).toHaveLength(3)
})

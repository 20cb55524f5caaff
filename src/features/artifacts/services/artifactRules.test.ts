import { drawingHeight, reportedHeight } from '../components/panelHeight'
import { buildArtifactShareLink } from '../components/sharing/shareTexts'
import { computeSvgExportHeight, getExportName } from './artifactExport'
import type { ArtifactViewerParams } from './loadArtifact'

test.each([
  ['viewBox="0 0 600 300"', 343, 172],
  ['viewBox="0 0 600 100"', 343, 120],
  ['viewBox="0 0 1 90000000"', 343, 16_000],
  ['viewBox = "0 0 600 300"', 343, undefined],
  ['viewbox="0 0 600 300"', 343, undefined],
  ['viewBox="0 0 0 300"', 343, undefined],
  ['viewBox="0 0 600 300"', 0, undefined],
])('a drawing with %s in a panel of %s is %s high', (content, width, height) => {
  expect(drawingHeight(content, width)).toBe(height)
})

test.each([
  ['80', 120],
  ['950.4', 950],
  ['90000000', 16_000],
  ['9'.repeat(400), undefined],
  ['0', undefined],
  ['tall', undefined],
])('a page that reports %s is %s high', (message, height) => {
  expect(reportedHeight(message)).toBe(height)
})

test.each([
  ["VIEWBOX = '0 0 600 300'", 204],
  ['viewBox="0 0 100 1000"', 3462],
  ['viewBox="0 0 0 1000"', 812],
  ['', 812],
])('the picture of a drawing with %s is %s high', (content, height) => {
  expect(computeSvgExportHeight(content, { width: 375, height: 812 })).toBe(height)
})

test.each([
  [{ path: 'reports/q3/flow.svg' }, 'png', 'flow.png'],
  [{ path: 'scripts/Makefile', title: 'x' }, 'html', 'Makefile'],
  [{ title: 'Sales Q3: North & South' }, 'svg', 'Sales-Q3-North-South.svg'],
  [{ title: 'Doanh thu' }, 'svg', 'Doanh-thu.svg'],
  [{ title: '销售报告: ยอดขาย' }, 'svg', '销售报告-ยอดขาย.svg'],
  [{ artifactPath: 'a/b' }, 'png', 'artifact.png'],
  [{ title: '' }, 'html', 'artifact.html'],
])('%j is saved as %s under %s', (params, extension, name) => {
  expect(getExportName(params as ArtifactViewerParams, extension)).toBe(name)
})

test.each([
  ['/artifacts/a/b.html', 'https://staff.test/ai-agents/artifacts/a/b.html'],
  ['artifacts/a', 'https://staff.test/ai-agents/artifacts/a'],
  ['/ai-agents/artifacts/a', 'https://staff.test/ai-agents/artifacts/a'],
  [null, ''],
])('the link %s is shared as %s', (link, address) => {
  expect(buildArtifactShareLink(link)).toBe(address)
})

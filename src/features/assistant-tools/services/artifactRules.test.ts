import { getMcpCallbackStatus } from '../components/connectors/mcpCallback'
import { drawingHeight, reportedHeight } from '../components/panelHeight'
import { commandLineFromArgs, flattenSegments, splitReasoningSections } from '../components/process/timeline'
import { placeDropdown } from '../components/sharing/placeDropdown'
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

test.each([
  [200, { top: 244, maxHeight: 542 }],
  [700, { bottom: 116, maxHeight: 684 }],
])('the list of a row at %s goes where there is room', (y, place) => {
  expect(placeDropdown({ x: 0, y, width: 300, height: 40 }, 812, 14)).toMatchObject(place)
})

test.each([
  ['https://x.test/mcp-callback?mcp=success', 'success'],
  ['app://mcp-callback?a=1&mcp=succe%73s&b=2', 'success'],
  ['https://x.test/mcp-callback?amcp=success', undefined],
  ['https://x.test/mcp-callback?mcp=%', '%'],
])('the sign-in that ends at %s ends with %s', (address, status) => {
  expect(getMcpCallbackStatus(address)).toBe(status)
})

test.each([
  [
    'First\n**Plan**\n\nLook it up.\n**Check**\n',
    [{ body: 'First' }, { heading: 'Plan', body: 'Look it up.' }, { heading: 'Check', body: '' }],
  ],
  ['A **bold** word', [{ body: 'A **bold** word' }]],
  [' \n', []],
])('the thoughts %j fall into sections', (text, sections) => {
  expect(splitReasoningSections(text)).toEqual(sections)
})

test('each call of a tool is a step of its own, told as a command where it ran one', () => {
  const call = (id: string, args: object) => ({
    id,
    tool: 'run',
    status: 'done',
    args: args as Record<string, unknown>,
  })
  const calls = [call('a', { binary: 'git', args: ['log', 5] }), call('b', { binary: 'git', args: 'log' })]
  const steps = flattenSegments([
    { type: 'text', content: ' Hi ' },
    { type: 'tools', calls },
  ])
  expect(steps.map(({ key }) => key)).toEqual(['t-0', 'a', 'b'])
  expect(calls.map(({ args }) => commandLineFromArgs(args))).toEqual([
    '$ git log 5',
    JSON.stringify({ binary: 'git', args: 'log' }, null, 2),
  ])
})

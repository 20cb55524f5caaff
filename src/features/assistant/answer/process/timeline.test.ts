import { commandLineFromArgs, flattenSegments, splitReasoningSections } from './timeline'

test.each([
  [
    'First\n**Plan**\n\nLook it up.\n**Check**\n',
    [{ body: 'First' }, { heading: 'Plan', body: 'Look it up.' }, { heading: 'Check', body: '' }],
  ],
  [
    'Done.**Next**\n- ask the **desk**\n- wait',
    [{ body: 'Done.' }, { heading: 'Next', body: '- ask the **desk**\n- wait' }],
  ],
  ['A **bold** word', [{ body: 'A **bold** word' }]],
  [' \n', []],
])('reasoning text %j is split into sections', (text, sections) => {
  expect(splitReasoningSections(text)).toEqual(sections)
})

test('each tool call is a step of its own, with a command line if it ran a program', () => {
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

import { act, render, screen } from '@testing-library/react-native'
import { observable, runInAction } from 'mobx'
import type { ArtifactFileRef, MessageSegment } from '../model/segments'
import { AgentTextContent } from './AgentTextContent'

jest.mock('@/features/artifacts/components', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    ArtifactFileCard: ({ file }: { file: ArtifactFileRef }) => <Text>{file.title}</Text>,
  }
})

// The syntax highlighter is an ES module that jest cannot load.
jest.mock('@/design-system/markdown/codeRuns', () => ({}))

const text = (content: string): MessageSegment => ({ type: 'text', content })
const file = (title: string): MessageSegment => ({ type: 'artifact_file', file: { path: 'a.md', title } })

function show(...first: MessageSegment[]) {
  const segments = observable.box<readonly MessageSegment[]>(first, { deep: false })
  const nothing = () => undefined
  render(
    <AgentTextContent
      isGenerating={false}
      showSuggestions={false}
      segmentsCompute={segments as never}
      onPressSuggestion={nothing}
      onPressImage={nothing}
      onPressLinkUrl={() => false}
    />,
  )
  return (...next: MessageSegment[]) => act(() => runInAction(() => segments.set(next)))
}

test('files with the same path are each shown once, also when text is added before them', () => {
  const change = show(text('One'), file('First'), file('Second'))
  change(text('One'), file('First'), file('Second'), text('Two'))
  change(text('One'), file('First'), file('Second'), text('Two'), file('Third'), text('Three'))
  // Reads the rendered tree, because queries do not find rows that a duplicate key has left behind.
  const shown = JSON.stringify(screen.toJSON()).match(/First|Second|Third/g)
  expect(shown).toEqual(['First', 'Second', 'Third'])
})

test('a segment that fails to render shows an error, and the others still render', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const thought = { type: 'reasoning', text: 'Hm', summary: { not: 'a text' } } as never
  show(thought, text('Here it is.'), file({ not: 'a title' } as never), { type: 'artifact_file' } as never)
  expect(screen.getByText('Here it is.')).toBeVisible()
  expect(screen.getAllByText('Something went wrong')).toHaveLength(3)
})

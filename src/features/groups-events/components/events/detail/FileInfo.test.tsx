import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'
import { queryClient } from '@/foundation/query/queryClient'
import { EventServices } from '../../../services/EventServices'
import { FileInfo } from './FileInfo'

test.each([
  ['vi', ['Map.pdf', 'Agenda.pdf']],
  ['th', ['Map.pdf', 'Agenda.pdf [en]', 'Agenda.pdf [vi]']],
])('the files of an event for the language %s are %s', async (currentLang, names) => {
  jest.spyOn(EventServices, 'getAttachment').mockResolvedValue([
    { id: '1', fileName: 'Map.pdf', fileSize: 1, url: '' },
    { id: '2', fileName: 'Agenda.pdf', fileSize: 1, url: '', lang: 'en' },
    { id: '3', fileName: 'Agenda.pdf', fileSize: 1, url: '', lang: 'vi' },
  ])
  render(
    <QueryClientProvider client={queryClient}>
      <FileInfo eventId="e1" groupId="g1" currentLang={currentLang} />
    </QueryClientProvider>,
  )
  const files = await screen.findAllByTestId('event-file')
  expect(files).toHaveLength(names.length)
  for (const [index, file] of files.entries()) expect(file).toHaveTextContent(names[index]!)
})

import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { DOUBLE_TAP_MS } from '@/foundation/hooks/usePressBeside'
import { HelpUsImproveSheet } from '../answer/HelpUsImproveSheet'
import type { ClarificationQuestion } from '../model/approval'
import { ApprovalConfirmSheet } from './ApprovalConfirmSheet'
import { ApprovalListSheet } from './ApprovalListSheet'
import { ApprovalWizardSheet } from './ApprovalWizardSheet'
import { OptionsGroup } from './OptionsGroup'

jest.mock('./OptionsGroup', () => {
  const actual = jest.requireActual('./OptionsGroup')
  return { OptionsGroup: jest.fn(actual.OptionsGroup) }
})

jest.mock('@/platform/keyboard', () => ({ keyboard: { dismiss: jest.fn() } }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const insets = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}
const show = (sheet: ReactElement) =>
  render(sheet, {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={insets}>{children}</SafeAreaProvider>,
  })
const press = (name: string) => fireEvent.press(screen.getByText(name))
const type = (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('Type your answer'), text)
  act(() => jest.runOnlyPendingTimers())
}

const options = [{ label: 'Keep (Recommended)' }, { label: 'Remove' }]
const heard = () => ({ onChangeDraft: jest.fn(), onChangeCustomDraft: jest.fn(), onSubmit: jest.fn() })

test('a tap in a table of forty questions re-renders only one row', () => {
  const questions = Array.from(
    { length: 40 },
    (_, index): ClarificationQuestion => ({ id: `${index}`, question: `Tool ${index}`, options }),
  )
  const calls = heard()
  show(<ApprovalListSheet layout="table" questions={questions} {...calls} />)
  const drawn = jest.mocked(OptionsGroup)
  drawn.mockClear()
  fireEvent.press(screen.getAllByText('Remove')[7])
  expect(drawn.mock.calls.map(([{ question }]) => question.id)).toEqual(['7'])
  expect(screen.getByText('1/40 answered')).toBeVisible()
  press('Select all: Keep')
  press('Submit')
  expect(calls.onSubmit.mock.calls[0][0].slice(6, 8)).toEqual([
    { id: '6', selected: ['Keep (Recommended)'] },
    { id: '7', selected: ['Remove'] },
  ])
})

test('"Select all" picks the option that it names, and leaves rows without it open', () => {
  const removed = [{ label: 'Remove (Recommended)' }, { label: 'Keep' }]
  const questions = [options, removed, [{ label: 'Remove' }]].map(
    (offered, index): ClarificationQuestion => ({
      id: `${index}`,
      question: `Tool ${index}`,
      options: offered,
    }),
  )
  const calls = heard()
  show(<ApprovalListSheet layout="table" questions={questions} {...calls} />)
  press('Select all: Keep')
  expect(screen.getByText('2/3 answered')).toBeVisible()
  press('Submit')
  expect(calls.onSubmit.mock.calls[0][0]).toMatchObject([
    { selected: ['Keep (Recommended)'] },
    { selected: ['Keep'] },
    { selected: [] },
  ])
})

test('in a single-choice question an option and a typed answer replace each other', () => {
  const calls = heard()
  const questions = [
    { id: 'access', question: 'What now?', options },
    { id: 'why', question: 'Why?' },
  ]
  show(<ApprovalWizardSheet questions={questions} initialCustomAnswers={{ why: 'Because' }} {...calls} />)
  press('Keep')
  type('  ')
  type('Ask Linh')
  press('Remove')
  expect(screen.getByPlaceholderText('Type your answer').props.value).toBe('')
  expect(calls.onChangeDraft.mock.calls.map(([, selected]) => selected)).toEqual([
    ['Keep (Recommended)'],
    [],
    ['Remove'],
  ])
  press('Next')
  expect(screen.getByPlaceholderText('Type your answer').props.value).toBe('Because')
  press('Skip')
  expect(calls.onSubmit.mock.calls).toEqual([
    [
      [
        { id: 'access', selected: ['Remove'] },
        { id: 'why', selected: [], custom: '' },
      ],
    ],
  ])
})

test('a double tap on Skip skips one page', () => {
  const calls = heard()
  const questions = ['One?', 'Two?'].map((question) => ({ id: question, question }))
  show(<ApprovalWizardSheet questions={questions} {...calls} />)
  press('Skip')
  press('Skip')
  expect(screen.getByText('Two?')).toBeVisible()
  expect(calls.onSubmit).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(DOUBLE_TAP_MS))
  press('Skip')
  expect(calls.onSubmit).toHaveBeenCalledTimes(1)
})

test('the correction that an iPhone makes after a press on "Next" does not answer the next question', () => {
  const calls = heard()
  const questions = ['One?', 'Two?'].map((question) => ({ id: question, question }))
  show(<ApprovalWizardSheet questions={questions} {...calls} />)
  type('teh')
  press('Next')
  type('the')
  expect(calls.onChangeCustomDraft.mock.calls).toEqual([['One?', 'teh']])
  act(() => jest.advanceTimersByTime(DOUBLE_TAP_MS))
  type('T')
  type('Two')
  expect(calls.onChangeCustomDraft).toHaveBeenLastCalledWith('Two?', 'Two')
})

test('the button labels of an action are used only if it is the only one', () => {
  const grant = {
    name: 'account',
    details: { title: 'Open the door', approveLabel: 'Grant', rejectLabel: '' },
  }
  const { rerender } = show(
    <ApprovalConfirmSheet actions={[grant]} onApprove={jest.fn()} onReject={jest.fn()} />,
  )
  expect([screen.queryByText('Grant'), screen.queryByText('Reject')]).not.toContain(null)
  const file = { name: 'write_file', args: { file_path: 'notes/a.md' }, description: 'Writes it' }
  rerender(<ApprovalConfirmSheet actions={[grant, file]} onApprove={jest.fn()} onReject={jest.fn()} />)
  expect([
    screen.queryByText('Approve'),
    screen.queryByText('Create new file'),
    screen.queryByText('notes/a.md'),
  ]).not.toContain(null)
  expect([screen.queryByText('Grant'), screen.queryByText('Writes it')]).toEqual([null, null])
})

test('an action without details shows its name and all its arguments', () => {
  const args = { action: 'unlock', user: { domain: 'khoa.le', phone: null }, rights: ['read', 'write'] }
  const actions = [
    { name: 'account_management', args },
    { name: 'restart_server', args: {} },
    { name: 'delete_file', args: { path: 'notes/a.md' } },
    { name: 'move_file', args: { path: 'notes/b.md' }, description: 'Tidies up' },
  ]
  show(<ApprovalConfirmSheet actions={actions} onApprove={jest.fn()} onReject={jest.fn()} />)
  const [account, restart, deletion, move] = screen.getAllByTestId('approval-action')
  for (const text of [
    'Account management',
    'Action',
    'unlock',
    'User domain',
    'khoa.le',
    'User phone',
    'N/A',
  ])
    expect(within(account!).getByText(text)).toBeVisible()
  expect(within(account!).getAllByText('Rights')).toHaveLength(2)
  expect(within(restart!).getByText('Restart server')).toBeVisible()
  for (const text of ['Delete file', 'notes/a.md']) expect(within(deletion!).getByText(text)).toBeVisible()
  for (const text of ['Move file', 'notes/b.md']) expect(within(move!).getByText(text)).toBeVisible()
})

test('feedback needs a reason, and is submitted after the sheet has closed', () => {
  const onSubmit = jest.fn()
  const { unmount } = show(<HelpUsImproveSheet onSubmit={onSubmit} />)
  const submit = () => screen.getByRole('button', { name: 'Submit' })
  expect(submit()).toBeDisabled()
  for (const reason of ['Out of date information', 'Inaccurate', 'Not helpful', 'Out of date information'])
    press(reason)
  fireEvent.press(submit())
  expect(onSubmit).not.toHaveBeenCalled()
  unmount()
  expect(onSubmit.mock.calls).toEqual([
    [{ helpUsImproveType: ['Inaccurate', 'Not HelpFul'], messageFeedback: '' }],
  ])
})

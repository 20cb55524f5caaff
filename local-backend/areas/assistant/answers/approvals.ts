import type { Action, Step } from '../records'
import { say } from '../texts/phrases'
import type { Context } from './context'

const ask = (text: string, ...actionRequests: Action[]): Step[] => [
  { do: 'say', text },
  {
    do: 'ask',
    request: {
      actionRequests,
      reviewConfigs: actionRequests.map(({ name }) => ({
        actionName: name,
        allowedDecisions: name === 'request_clarification' ? ['edit'] : ['approve', 'reject'],
      })),
    },
  },
]
const clarify = (args: object): Action => ({ name: 'request_clarification', args })

const recommended = (label: string) => `${label} (Recommended)`

function planTrip({ lang }: Context) {
  const t = (name: string) => say(name, lang)
  const questions = [
    {
      id: 'where',
      header: t('trip'),
      question: t('tripWhere'),
      options: [
        { label: recommended('Singapore'), description: t('soonest') },
        { label: 'Taipei' },
        { label: 'London' },
      ],
    },
    {
      id: 'what',
      header: t('trip'),
      question: t('tripWhat'),
      multiSelect: true,
      options: [
        { label: t('flight') },
        { label: t('hotel'), description: t('hotelNote') },
        { label: t('taxi') },
        { label: t('letter') },
      ],
    },
    { id: 'else', question: t('tripElse') },
  ]
  return ask(t('needMore'), clarify({ topic: 'trip', questions }))
}

function inviteGuest({ lang }: Context) {
  const t = (name: string) => say(name, lang)
  const questions = [
    { id: 'email', section: t('guest'), question: t('guestMail'), inputType: 'email' },
    {
      id: 'from',
      question: t('guestFrom'),
      inputType: 'date',
      dateRange: { notBefore: 'today', maxMonthsAfter: 3 },
    },
    {
      id: 'to',
      question: t('guestTo'),
      inputType: 'date',
      dateRange: { notBefore: 'from', maxDaysAfter: 30 },
    },
    { id: 'budget', question: t('guestBudget'), inputType: 'amount', optional: true },
    {
      id: 'rooms',
      question: t('guestRooms'),
      multiSelect: true,
      allowCustom: false,
      options: [{ label: t('floors') }, { label: t('lab') }, { label: t('garage') }],
    },
    { id: 'why', question: t('guestWhy'), inputType: 'long_text', maxLength: 300 },
  ]
  return ask(t('needMore'), clarify({ topic: 'guest', layout: 'form', questions }))
}

const TOOLS: Record<string, string[]> = {
  office2: ['Calendar', 'Mail', 'Meeting rooms', 'Wiki', 'Form portal', 'Phone book', 'Travel desk'],
  design: ['Icon library', 'Photo archive', 'Brand portal', 'Font server', 'Prototype viewer', 'Motion kit'],
  data: [
    'Sales board',
    'Warehouse figures',
    'Survey results',
    'Search statistics',
    'Cost report',
    'Map layers',
  ],
}

function reviewAccess({ lang }: Context) {
  const t = (name: string) => say(name, lang)
  const options = [
    { label: recommended(t('reviewKeep')) },
    { label: t('reviewCut') },
    { label: t('reviewAsk') },
  ]
  const questions = Object.entries(TOOLS).flatMap(([section, tools]) =>
    tools.map((question) => ({ id: question, section: t(section), question, options, allowCustom: false })),
  )
  const note = { id: 'note', question: t('reviewNote'), inputType: 'long_text', optional: true }
  return ask(t('needYes'), clarify({ topic: 'review', layout: 'table', questions: [...questions, note] }))
}

const writeFile = ({ lang }: Context, path: string, content: string): Action => ({
  name: 'write_file',
  args: { file_path: path, content },
  description: say('writeIt', lang),
})

/** Converts a Markdown list to a React component. The app opens every file of a conversation as a component. */
function componentOf(list: string) {
  const [title, ...items] = list
    .replace(/\*\*|^(# |- (\[ \] )?)/gm, '')
    .split(/\n+/)
    .filter(Boolean)
  return `const items = ${JSON.stringify(items, null, 2)}

export default function List() {
  return (
    <main className="space-y-4 p-6">
      <h1 className="text-xl font-bold">{${JSON.stringify(title)}}</h1>
      {items.map((item) => (
        <label key={item} className="flex gap-3">
          <input type="checkbox" />
          {item}
        </label>
      ))}
    </main>
  )
}
`
}

const CHECKLIST =
  '# Checklist\n\n- [ ] Tell the team\n- [ ] Book a room\n- [ ] Send the agenda\n- [ ] Write the notes\n'

function unlockAccount({ lang, people, person }: Context): Action {
  const someone =
    people.find((each) => each !== person && each.departmentKey === person.departmentKey) ?? person
  return {
    name: 'account_management',
    args: { action: 'unlock', domain: someone.domain },
    details: {
      title: say('unlock', lang),
      kind: 'account_change',
      rows: [
        { label: say('account', lang), value: someone.domain },
        { label: say('since', lang), value: new Date(Date.now() - 86_400_000).toISOString().slice(0, 10) },
        { label: say('status', lang), value: '' },
      ],
      note: say('unlockNote', lang),
      approveLabel: say('unlock', lang),
      rejectLabel: say('leaveIt', lang),
    },
  }
}

/** Answers in which the assistant asks for details or an approval before it acts. */
export const approvals = {
  trip: planTrip,
  guest: inviteGuest,
  review: reviewAccess,
  file: (context: Context) =>
    ask(say('needYes', context.lang), writeFile(context, 'notes/checklist.jsx', componentOf(CHECKLIST))),
  account: (context: Context) => ask(say('needYes', context.lang), unlockAccount(context)),
  both: (context: Context) =>
    ask(
      say('needYes', context.lang),
      writeFile(context, 'notes/handover.md', CHECKLIST),
      unlockAccount(context),
    ),
}

/** After the questions about a trip, asks for approval to save the plan. */
export const askToSavePlan = (context: Context, plan: string) =>
  ask(`\n\n${say('planNext', context.lang)}`, writeFile(context, 'trips/plan.jsx', componentOf(plan)))

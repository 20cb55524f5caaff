import { endSession } from '@/foundation/state/session'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices, type AskBody } from '../services/AiChatbotServices'
import type { StoredMessage } from '../services/historyRecords'
import type { AiChatbotStore } from './AiChatbotStore'
import type { ApprovalDecision } from './approval'
import { until, withAssistant } from './testing/withAssistant'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const assistant = withAssistant()
const ask = (store: AiChatbotStore, question: string) => store.sendMessageV2(question, 'agent-101', false)
const ERROR = { txMessage: 'general.somethingWentWrong' }
/** Changes the next page of a conversation's history, and lets another one follow. */
const changeHistory = (change: (items: StoredMessage[]) => StoredMessage[]) => {
  const read = AiChatbotServices.getConversationMessages
  jest.spyOn(AiChatbotServices, 'getConversationMessages').mockImplementationOnce(async (id) => {
    const { items, pagination } = await read(id)
    return { items: change(items), pagination: { ...pagination, hasNextPage: true } }
  })
}

beforeEach(() => jest.clearAllMocks())

test('an answer streams in with its steps, and the next question continues the conversation', async () => {
  const store = await assistant.start()
  await ask(store, 'How many days of leave do I have left?')

  const [question, answer] = store.messageList
  expect(question).toMatchObject({
    type: 'sender',
    messageForLanguage: 'How many days of leave do I have left?',
  })
  expect(answer).toMatchObject({ generativeStatus: 'done', isFullyAnimationCompleted: true })
  expect(answer?.messageForLanguage).toContain('days** of annual leave')
  expect(answer?.segments.map(({ type }) => type)).toEqual(['reasoning', 'tools', 'text'])
  expect(store.conversations[0]).toMatchObject({ id: store.agentConversationId })
  expect(store.isLoadingAiChatBot).toBe(false)

  await ask(store, 'And parking?')
  expect(store.messageList).toHaveLength(4)
  expect(store.conversations).toHaveLength(1)
  // Two questions within one second need different keys.
  expect(new Set(store.messageList.map(({ rowKey }) => rowKey)).size).toBe(4)
})

test('a question asked while the first stream is still open belongs to the same conversation', async () => {
  const store = await assistant.start()
  const bodies: AskBody[] = []
  const stream = jest.spyOn(AiChatbotServices, 'askMessageV2Stream').mockImplementation((body, to) => {
    bodies.push(body)
    to.onConversation?.('leave')
    to.onDone(`answer-${bodies.length}`)
    return { promise: new Promise(() => {}), abort: jest.fn(), withdraw: jest.fn() }
  })
  void ask(store, 'How many days of leave do I have?')
  void ask(store, 'And next year?')
  stream.mockRestore()
  expect(bodies.map(({ conversationId }) => conversationId)).toEqual([undefined, 'leave'])
})

test('default agents that failed to load are requested again before the first question', async () => {
  const store = await assistant.start()
  await assistant.fail('agent/end-user/default', { kind: 500, times: 2 })
  await store.loadDefaultAgents()
  // Without an agent, nothing is sent.
  await store.sendMessageV2('Hello', '', false, () => true)
  expect([store.messageList.length, await assistant.asked('messages')]).toEqual([0, []])
  await store.sendMessageV2('Hello', '', false, () => true)
  expect(store.selectedAgent?.id).toBe('agent-101')
  expect(store.agentConversationId).toBeDefined()
})

test('a user removed from a project can no longer ask questions in it', async () => {
  const james = await assistant.start('james.okoro')
  await james.loadProjects()
  const { id } = james.projects.find(({ role }) => role === 'OWNER')!
  await james.updateProjectAccess(id, {
    visibility: 'SPECIFIC',
    members: [{ domain: 'linh.nguyen', role: 'VIEWER' as any }],
  })

  const linh = await assistant.start()
  linh.setActiveProject(id, 'Shared')
  await ask(linh, 'Hello')
  expect(linh.messageList).toHaveLength(2)

  await assistant.start('james.okoro')
  await james.updateProjectAccess(id, {})
  await assistant.start()
  await linh.sendMessageV2('Still there?', '', false, () => true)
  expect(linh.messageList).toHaveLength(2)
  linh.clearAgentChat()
  await linh.sendMessageV2('Hello', '', false, () => true)
  expect(linh.messageList).toEqual([])
})

test('stopping an answer keeps its text and tells the server, and a second question only stops', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  void ask(store, 'Tell me everything you know')
  await until(() => store.lastMessage?.messageTemp)
  await store.pauseGeneration()
  const stopped = store.lastMessage
  expect(stopped).toMatchObject({ generativeStatus: 'done', isFullyAnimationCompleted: true })
  expect(await assistant.asked('messages/message')).toEqual(['POST'])

  await until(() => store.agentConversationId)
  void ask(store, 'Tell me everything you know')
  await until(() => store.lastMessage?.messageTemp)
  await ask(store, 'Never mind')
  await until(() => !store.isLoadingAiChatBot)
  expect(store.messageList).toHaveLength(4)
  expect(store.lastItemStatus).toBe('pausing')
  expect(showSnackBar).not.toHaveBeenCalled()
})

test('an answer that ends after the user has left does not reopen its chat', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  const first = ask(store, 'How do I claim a taxi receipt?')
  await until(() => store.lastMessage?.messageTemp)
  store.clearAgentChat()
  void ask(store, 'Tell me everything you know')
  await first
  expect(store.agentConversationId).toBeUndefined()
  expect(store.conversations).toHaveLength(1)
  expect(store.isLoadingAiChatBot).toBe(true)
  expect(store.streamAbort).toBeDefined()
  await store.pauseGeneration()
})

test('a conversation deleted during its first answer does not come back', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  const first = ask(store, 'How do I claim a taxi receipt?')
  await until(() => store.lastMessage?.messageTemp)
  await store.loadConversations()
  const { id } = store.conversations[0]!
  await store.deleteConversation(id)
  expect(store.messageList).toEqual([])
  await first
  expect(store.agentConversationId).toBeUndefined()
  expect(store.conversations.map((each) => each.id)).not.toContain(id)
})

test('a reopened chat shows its running answer, which can be stopped', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  const first = ask(store, 'Tell me everything you know')
  await until(() => store.lastMessage?.messageTemp)
  const answer = store.lastMessage!
  store.clearAgentChat()
  await store.loadConversations()
  store.selectConversation(store.conversations[0]!.id)
  await until(() => store.conversationMessagesLoadedCount)
  expect(store.messageList.map(({ type }) => type)).toEqual(['sender', 'receiver'])
  expect(store.lastMessage).toBe(answer)
  const { length } = answer.messageTemp
  await until(() => answer.messageTemp.length > length)
  await store.pauseGeneration()
  await first
  expect(store.messageList).toHaveLength(2)
  expect(store.isLoadingAiChatBot).toBe(false)
})

test('after a reload a running answer is polled and shown once the server has stored it', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  void ask(store, 'How do I claim a taxi receipt?')
  await until(() => store.lastMessage?.questionId)
  const reloaded = await assistant.start()
  await reloaded.loadConversations()
  reloaded.selectConversation(reloaded.conversations[0]!.id)
  await until(() => reloaded.conversationMessagesLoadedCount)
  expect(reloaded.messageList.map(({ type }) => type)).toEqual(['sender', 'receiver'])
  expect(reloaded.isLoadingGenerative).toBe(true)
  await until(() => !reloaded.isLoadingGenerative)
  expect(reloaded.messageList).toHaveLength(2)
  expect(reloaded.lastMessage?.messageForLanguage).toContain('your line manager or Finance')
})

test.each([
  ['refused', { kind: 500 }, false],
  ['without any event', { kind: 204 }, false],
  ['cut off in the middle', { kind: 'cut' as const }, true],
])('an answer that is %s is marked as cut off', async (_, fault, isOpened) => {
  const store = await assistant.start()
  await assistant.fail('messages/v2/ask', fault)
  await ask(store, 'Where can I park at the office?')
  expect(store.lastMessage).toMatchObject({ generativeStatus: 'done', isCutOff: true })
  // A conversation that the server has created stays open.
  expect(Boolean(store.agentConversationId)).toBe(isOpened)
  expect(store.canAsk).toBe(true)
  // The server has completed the answer.
  if (isOpened) await until(() => store.lastMessage?.isCutOff === false)
})

test.each<[string, number, (store: AiChatbotStore) => unknown]>([
  ['a new chat', 0, () => undefined],
  ['an open chat', 1, (store) => ask(store, 'Hello')],
  [
    'a project',
    0,
    async (store) => {
      await store.loadProjects()
      store.setActiveProject(store.projects[0]!.id)
    },
  ],
])('a question whose response was lost is not sent twice in %s', async (_, asked, open) => {
  const store = await assistant.start()
  await open(store)
  await assistant.fail('messages/v2/ask', { kind: 'lost' })
  // The first look-up fails as well, so the text goes back to the field.
  await assistant.fail('*conversations*', { kind: 504, method: 'GET' })
  const takeBack = jest.fn(() => true)
  const askAgain = () => store.sendMessageV2('How do I claim a taxi receipt?', 'agent-101', false, takeBack)
  await askAgain()
  expect(takeBack).toHaveBeenCalledTimes(1)
  // The list of past chats now contains the new one.
  await store.loadConversations()
  // More than a minute later, a second attempt fails as well.
  const { now } = Date
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 90_000)
  await assistant.fail('messages/v2/ask')
  await assistant.fail('*conversations*', { kind: 504, method: 'GET', times: 2 })
  await askAgain()
  clock.mockRestore()
  expect(takeBack).toHaveBeenCalledTimes(2)
  await askAgain()
  await until(() => !store.isLoadingGenerative)
  expect(store.messageList).toHaveLength(2 * asked + 2)
  expect(store.lastMessage?.messageForLanguage).toContain('your line manager or Finance')
  expect(await assistant.asked('messages/v2/ask')).toHaveLength(asked + 2)

  // If the same question is sent again and rejected, it must not be mistaken for the first one.
  await assistant.fail('messages/v2/ask')
  await askAgain()
  expect(takeBack).toHaveBeenCalledTimes(3)
})

describe('approvals', () => {
  const answers = (store: AiChatbotStore, closed?: true): ApprovalDecision[] => [
    {
      type: 'edit',
      editedAction: {
        name: 'request_clarification',
        args: {
          ...store.lastMessage?.pendingClarificationArgs,
          answers: [{ id: 'where', selected: ['Taipei'] }],
          ...(closed && { closed }),
        },
      },
    },
  ]

  test('the same answer continues after a decision, asks again and runs the approved action', async () => {
    const store = await assistant.start()
    await ask(store, 'Plan a business trip for me')
    expect(store.lastMessage?.pendingClarificationQuestions).toHaveLength(3)
    await ask(store, 'Something else')
    expect(store.messageList).toHaveLength(2)
    expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'copilot.approval_needed_banner' })

    const first = store.lastMessage?.pendingApproval
    expect(await store.submitApprovalDecisions(answers(store))).toBe(true)
    expect(store.lastMessage?.messageForLanguage).toContain('**Taipei**')
    expect(store.lastMessage?.pendingDestructiveActions).toMatchObject([{ name: 'write_file' }])
    // A sheet still open for the first request must not decide on the new one.
    expect(await store.submitApprovalDecisions([{ type: 'approve' }], first)).toBe(false)

    expect(await store.submitApprovalDecisions([{ type: 'approve' }])).toBe(true)
    expect(store.lastMessage?.segments.at(-2)).toMatchObject({ type: 'artifact_file' })
    expect(store.isAwaitingApproval).toBe(false)
  })

  test.each([
    [undefined, 500, 'messages/v2/approve'],
    [true as const, 500, 'messages/v2/approve'],
    // Refused with a successful status: the response has no event.
    [undefined, 'error200' as const, 'messages/v2/approve'],
    // Without the history, the decision could reach a newer request.
    [undefined, 500, 'conversations/*'],
  ])(
    'a decision that fails to send keeps the request and all drafts (dismissed: %s, response: %s from %s)',
    async (closed, kind, path) => {
      const store = await assistant.start()
      await ask(store, 'Plan a business trip for me')
      const answer = store.lastMessage!
      answer.markApprovalAutoOpened()
      answer.setDraftAnswer('where', ['Taipei'])
      answer.setDraftCustomAnswer('else', 'A window seat')
      await assistant.fail(path, { kind })
      expect(await store.submitApprovalDecisions(answers(store, closed))).toBe(false)
      expect(answer).toMatchObject({
        hasPendingApproval: true,
        // The sheet opens again after a failed Submit, but not after a failed dismissal.
        hasAutoOpenedApproval: Boolean(closed),
        draftAnswers: { where: ['Taipei'] },
        draftCustomAnswers: { else: 'A window seat' },
      })
      expect(showSnackBar).toHaveBeenCalledWith(ERROR)
    },
  )

  test('a reopened chat shows an answer whose decision was sent after the user had left', async () => {
    const store = await assistant.start()
    await ask(store, 'Plan a business trip for me')
    const { agentConversationId, lastMessage: answer } = store
    await assistant.setPace(1)
    const decided = store.submitApprovalDecisions(answers(store))
    store.clearAgentChat()
    // Selecting a conversation cancels a decision whose request has not been sent yet.
    await until(() => !answer?.isPendingFirstChunk)
    store.selectConversation(agentConversationId!)
    await until(() => !store.loads.conversation.isAsking)
    await decided
    expect(store.messageList).toHaveLength(2)
    expect(store.lastMessage?.messageForLanguage).toContain('**Taipei**')
  })

  test('stopping while a failed decision is looked up keeps the sheet closed and shows no error', async () => {
    const store = await assistant.start()
    await ask(store, 'Plan a business trip for me')
    await assistant.fail('messages/v2/approve')
    const history = await AiChatbotServices.getConversationMessages(store.agentConversationId!)
    jest
      .spyOn(AiChatbotServices, 'getConversationMessages')
      .mockResolvedValueOnce(history)
      .mockImplementationOnce(async () => {
        await store.pauseGeneration()
        throw new Error('Offline')
      })
    expect(await store.submitApprovalDecisions(answers(store))).toBe(false)
    expect(store.lastMessage).toMatchObject({ hasPendingApproval: true, hasAutoOpenedApproval: true })
    expect(showSnackBar).not.toHaveBeenCalled()
  })

  test('a question asked after stopping a decision keeps its chat on screen', async () => {
    const store = await assistant.start()
    await ask(store, 'Unlock an account')
    const read = AiChatbotServices.getConversationMessages
    jest.spyOn(AiChatbotServices, 'getConversationMessages').mockImplementationOnce(async (id) => {
      await store.pauseGeneration()
      await ask(store, 'And parking?')
      return read(id)
    })
    await store.submitApprovalDecisions([{ type: 'approve' }])
    expect(store.messageList).toHaveLength(4)
    expect(showSnackBar).not.toHaveBeenCalled()
  })

  test.each(['lost', 'cut', 'decided elsewhere'] as const)(
    'a decision counts only once (%s)',
    async (fault) => {
      const store = await assistant.start()
      // In this case the response with the approval request was lost, too.
      if (fault === 'lost') await assistant.fail('messages/v2/ask', { kind: fault })
      await ask(store, 'Plan a business trip for me')
      await until(() => store.isAwaitingApproval)
      const { agentConversationId: conversationId } = store
      if (fault === 'decided elsewhere') {
        const decisions = answers(store)
        await AiChatbotServices.approveActionStream(
          { conversationId: conversationId!, decisions, timeZone: '' },
          { onChunk: jest.fn(), onDone: jest.fn() },
        ).promise
      } else await assistant.fail('messages/v2/approve', { kind: fault })
      expect(await store.submitApprovalDecisions(answers(store))).toBe(true)
      await until(() => store.lastMessage?.pendingDestructiveActions.length)
      expect(store.lastMessage?.messageForLanguage).toContain('**Taipei**')
      expect(store.messageList).toHaveLength(2)
      expect(showSnackBar).not.toHaveBeenCalled()
    },
  )

  // A page of the history holds six questions with their answers.
  test.each([0, 6])(
    'a decision is not applied to a newer request from another device, which is shown instead (%i questions later)',
    async (questions) => {
      const phone = await assistant.start()
      await ask(phone, 'Plan a business trip for me')
      const desk = await assistant.start()
      desk.selectConversation(phone.agentConversationId!)
      await until(() => desk.isAwaitingApproval)
      await desk.submitApprovalDecisions(answers(desk))
      await desk.submitApprovalDecisions([{ type: 'reject' }])
      for (let count = 0; count < questions; count++) await ask(desk, 'And parking?')
      await ask(desk, 'Unlock an account')

      expect(await phone.submitApprovalDecisions(answers(phone))).toBe(true)
      expect(await assistant.asked('messages/v2/approve')).toHaveLength(2)
      await until(() => phone.isAwaitingApproval)
      expect(phone.lastMessage?.pendingDestructiveActions).toMatchObject([{ name: 'account_management' }])
    },
  )

  test.each([
    ['Unlock an account', 0],
    // The server refuses the decision.
    ['And parking?', 1],
  ])('a device that did not show the request has asked "%s", which is shown instead', async (next, sent) => {
    const phone = await assistant.start()
    await ask(phone, 'And parking?')
    const desk = await assistant.start()
    desk.selectConversation(phone.agentConversationId!)
    await until(() => desk.hasMessages)
    await ask(phone, 'Plan a business trip for me')
    await ask(desk, next)
    expect(await phone.submitApprovalDecisions(answers(phone))).toBe(true)
    expect(await assistant.asked('messages/v2/approve')).toHaveLength(sent)
    expect(showSnackBar).toHaveBeenCalledWith(ERROR)
    await until(() => phone.messageList.length === 6)
  })

  test.each<[string, (metadata: string) => string]>([
    ['lacks the details', (metadata) => metadata],
    ['has null for an absent field', (metadata) => metadata.replace('"args":{', '"args":{"reason":null,')],
    ['is missing', () => 'null'],
  ])('a decision is sent if the stored request %s', async (_, change) => {
    const store = await assistant.start()
    await ask(store, 'Unlock an account')
    expect(store.lastMessage?.pendingDestructiveActions).toMatchObject([{ details: expect.anything() }])
    changeHistory(([answer, ...older]) => {
      const metadata = JSON.parse(change(JSON.stringify(answer?.metadata)))
      return [{ ...answer!, metadata }, ...older]
    })
    expect(await store.submitApprovalDecisions([{ type: 'approve' }])).toBe(true)
    expect(await assistant.asked('messages/v2/approve')).toHaveLength(1)
  })

  test.each<[string, (items: StoredMessage[]) => unknown[]]>([
    // The connection was lost during an answer, which the server has completed after the next question.
    ['a late answer after the request', ([request, question, late]) => [late, request, question]],
    ['a late answer before the request', ([request, question, late]) => [request, late, question]],
    ['another message before the request', ([request, asked]) => [request, { ...asked, id: '' }, asked]],
    ['only older messages', ([, , ...older]) => older],
    ['all messages with other ids', (items) => items.map((item, index) => ({ ...item, id: `${index}` }))],
  ])('a decision is sent if the history lists %s', async (_, change) => {
    const store = await assistant.start()
    await ask(store, 'And parking?')
    await ask(store, 'Unlock an account')
    changeHistory((items) => change(items) as StoredMessage[])
    expect(await store.submitApprovalDecisions([{ type: 'approve' }])).toBe(true)
    expect(await assistant.asked('messages/v2/approve')).toHaveLength(1)
  })

  test('a pending request in a past conversation can be answered and continues its answer', async () => {
    const store = await assistant.start()
    await store.loadConversations()
    store.selectConversation(store.conversations[1]!.id)
    await until(() => store.isAwaitingApproval)
    const before = store.lastMessage?.displaySegments.length
    const said = store.lastMessage?.messageForLanguage ?? ''
    await store.submitApprovalDecisions(answers(store, true))
    expect(store.lastMessage?.messageForLanguage?.startsWith(said)).toBe(true)
    expect(store.lastMessage?.displaySegments).toHaveLength(before ?? 0)
  })
})

test('feedback is reverted if the server does not accept it', async () => {
  const store = await assistant.start()
  await ask(store, 'Hello')
  const { id } = store.lastMessage!
  expect(await store.submitFeedback({ id, rating: 'LIKE' })).toBe(true)
  await assistant.fail('/ai-chatbot/api/feedback')
  expect(await store.submitFeedback({ id, rating: 'DISLIKE', feedback: 'Too short' })).toBe(false)
  expect(store.lastMessage?.feedback).toBe('LIKE')
  expect(showSnackBar).toHaveBeenCalledWith(ERROR)
})

test('after a sign-out the next user sees no data, not even from pending responses', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  void ask(store, 'How many days of leave do I have left?')
  await until(() => store.lastMessage?.messageTemp)
  await store.loadArtifacts()
  await assistant.fail('projects', { delay: 50 })
  void store.loadProjects()
  void store.loadConversations()
  endSession()
  store.resetStore()
  expect(store.isLoadingProjects).toBe(false)

  const other = await assistant.start('james.okoro')
  await other.loadConversations()
  // The second user's list arrives after all responses for the first user.
  await assistant.fail('conversations', { delay: 100 })
  await store.loadConversations()
  expect(store.conversations).toEqual(other.conversations)
  expect([store.messageList, store.artifacts, store.projects]).toEqual([[], [], []])
  expect(store.isLoadingAiChatBot).toBe(false)
})

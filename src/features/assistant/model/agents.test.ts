import { apiClient } from '@/foundation/http/apiClient'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { withAssistant } from './testing/withAssistant'

const assistant = withAssistant()

test('the default agent is selected unless a link or the user chooses another one', async () => {
  const store = await assistant.start()
  const link = store.selectAgentById('agent-125')
  await store.loadDefaultAgents()
  await link
  expect(store.selectedAgent).toMatchObject({ id: 'agent-125', isDefaultChatbot: false })

  // An agent selected by the user wins over a pending link. An unknown agent is replaced by the default one.
  const late = store.selectAgentById('agent-126')
  store.setSelectedAgent({ id: 'agent-102', name: 'Leave Planner' })
  await late
  expect(store.selectedAgent?.id).toBe('agent-102')
  await store.selectAgentById('../default')
  expect(store.selectedAgent?.id).toBe('agent-101')
})

test('a late response for another agent does not replace prompts and sources', async () => {
  const store = await assistant.start()
  await store.loadDefaultAgents()
  await store.loadAgentBasicInfo('agent-101')
  expect(store.agentHasWebSearch).toBe(true)
  expect(store.promptTopics.at(-1)?.id).toBeNull()
  expect(store.promptGalleries.every(({ isActive, isDeleted }) => isActive && !isDeleted)).toBe(true)
  expect(store.promptGalleries.length).toBeGreaterThan(10)

  const late = store.loadAgentBasicInfo('agent-101')
  store.setSelectedAgent({ id: 'agent-102', name: 'Leave Planner' })
  await store.loadAgentBasicInfo('agent-102')
  const { promptTopics } = store
  await late
  expect(store.promptTopics).toBe(promptTopics)
  expect(store.agentHasWebSearch).toBe(false)
})

test('mentioned agents get their names with one request each', async () => {
  const store = await assistant.start()
  await store.loadDefaultAgents()
  await Promise.all([
    store.ensureMentionAgentNames(['agent-101', 'agent-120', 'nobody']),
    store.ensureMentionAgentNames(['agent-120', 'nobody']),
  ])
  const names = ['agent-101', 'agent-120', 'nobody'].map((id) => store.resolveAgentName(id))
  expect(names).toEqual(['Orvex Agent', 'Customer Voice', 'Agent'])
  expect(await assistant.asked('agent/agent-120')).toHaveLength(1)
})

test('an agent without a name gets an empty one', async () => {
  const page = { items: [{ id: 'a', name: null }], pagination: { hasNextPage: false, total: 1 } }
  jest
    .spyOn(apiClient, 'get')
    .mockResolvedValueOnce({ status: 200, statusText: 'Success', data: { data: page } })
  expect((await AiChatbotServices.getAgentList()).items).toEqual([{ id: 'a', name: '' }])
})

test('the next page of agents is loaded only once, and again after a failure', async () => {
  const store = await assistant.start()
  await store.loadAgents()
  const first = store.agents.length
  await assistant.fail('agent/end-user')
  await store.loadMoreAgents()
  expect(store.agents).toHaveLength(first)
  await Promise.all([store.loadMoreAgents(), store.loadMoreAgents()])
  expect(store.agentsPage).toBe(2)
  expect(store.agents.length).toBeGreaterThan(first)
  expect(await assistant.asked('agent/end-user')).toHaveLength(3)
})

test('a connector connects at once, needs a sign-in, or fails', async () => {
  const store = await assistant.start()
  await store.loadMcpConnections()
  expect(new Set(store.mcpConnections.map(({ status }) => status)).size).toBe(4)
  const statusOf = (code: string) => store.mcpConnections.find((each) => each.code === code)?.status

  expect(await store.connectMcpConnection('drive')).toEqual({ status: 'connected' })
  expect(statusOf('drive')).toBe('CONNECTED')
  expect(await store.connectMcpConnection('repositories')).toEqual({ status: 'failed' })

  const result = await store.connectMcpConnection('boards')
  expect(result.status).toBe('authRequired')
  expect(statusOf('boards')).toBe('NOT_CONNECTED')
  const page = result.status === 'authRequired' ? result.authorizationUrl : ''
  expect(page).not.toContain('mcp-callback')
  expect((await fetch(`${page}/allow`)).url).toContain('mcp-callback?mcp=success')
  await store.loadMcpConnections()
  expect(statusOf('boards')).toBe('CONNECTED')

  await assistant.fail('mcp-connection/*', {
    path: '/ai-chatbot/v2/api/mcp-connection/*',
    kind: 500,
    times: 2,
  })
  expect(await store.setMcpConnectionEnabled('boards', false)).toBe(false)
  expect(await store.disconnectMcpConnection('boards')).toBe(false)
  expect(store.mcpConnections.find(({ code }) => code === 'boards')).toMatchObject({
    status: 'CONNECTED',
    isEnabled: true,
  })
})

test('an outdated list of connectors does not undo a change', async () => {
  const store = await assistant.start()
  await store.loadMcpConnections()
  const before = store.mcpConnections
  let answer = (_: typeof before) => {}
  const late = new Promise<typeof before>((resolve) => (answer = resolve))
  jest.spyOn(AiChatbotServices, 'getMcpConnections').mockReturnValueOnce(late)
  const loading = store.loadMcpConnections()
  await store.connectMcpConnection('drive')
  answer(before)
  await loading
  expect(store.mcpConnections.find(({ code }) => code === 'drive')?.status).toBe('CONNECTED')
})

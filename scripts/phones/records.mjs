const day = (offset) => new Date(Date.now() + offset * 86_400_000).toISOString()

const LISTS = {
  project: '/ai-chatbot/v2/api/projects',
  conversation: '/ai-chatbot/v2/api/conversations',
  artifact: '/ai-chatbot/v2/api/artifacts',
  event: `/features/v1/event/nextFocus?dateFrom=${day(-30)}&dateTo=${day(30)}`,
  asset: '/integration/api/it/working-tools/asset',
}

/** Loads one record of each kind whose IDs the back end generates, as the user whom signIn.mjs signs in. */
export async function findRecords(backend) {
  const ask = async (path, options) => (await fetch(backend + path, options)).json()
  const { tokenId } = await ask('/control/sign-in', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ domain: 'linh.nguyen' }),
  })
  const first = async ([kind, path]) => {
    const { data } = await ask(path, { headers: { authorization: `Bearer ${tokenId}` } })
    return [kind, Object.values(data.items ?? data.Assets ?? data)[0]]
  }
  return Object.fromEntries(await Promise.all(Object.entries(LISTS).map(first)))
}

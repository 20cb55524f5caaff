import { getMcpCallbackStatus } from './mcpCallback'

test.each([
  ['https://x.test/mcp-callback?mcp=success', 'success'],
  ['app://mcp-callback?a=1&mcp=succe%73s&b=2', 'success'],
  ['https://x.test/mcp-callback?amcp=success', undefined],
  ['https://x.test/mcp-callback?mcp=%', '%'],
])('the sign-in that ends at %s ends with %s', (address, status) => {
  expect(getMcpCallbackStatus(address)).toBe(status)
})

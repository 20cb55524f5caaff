import { createServer } from 'node:net'

const canListen = (port, host) =>
  new Promise((resolve) => {
    const server = createServer().once('error', ({ code }) => resolve(code !== 'EADDRINUSE'))
    server.listen({ port, host, ipv6Only: true }, () => server.close(() => resolve(true)))
  })

/**
 * Tells whether no other server uses the port at HOST, or at any address that localhost stands for. macOS
 * reports a conflict only at the same address, so a server at all addresses is only found by trying "::".
 */
export async function isFree(port) {
  const hosts = process.env.HOST ? [process.env.HOST] : ['127.0.0.1', '::1', '::']
  for (const host of hosts) if (!(await canListen(port, host))) return false
  return true
}

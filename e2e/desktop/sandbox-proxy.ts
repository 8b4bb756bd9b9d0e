import { once } from 'node:events'
import { createServer, request as forward } from 'node:http'
import { connect, type Socket } from 'node:net'

/**
 * Pages loaded from disk are built with one fixed server address, while every test worker has a sandbox on a port of
 * its own. As the browser's proxy this leads every request and websocket there, whatever address it names.
 */
export async function startSandboxProxy(sandboxUrl: string) {
  const { hostname: host, port } = new URL(sandboxUrl)
  const sockets = new Set<Socket>()

  const server = createServer((request, response) => {
    const { pathname, search } = new URL(request.url ?? '/', sandboxUrl)
    const { method, headers } = request
    const upstream = forward({ host, port, method, headers, path: pathname + search, agent: false }, (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers)
      answer.pipe(response)
    })
    upstream.on('error', () => response.destroy())
    response.on('close', () => upstream.destroy())
    request.pipe(upstream)
  })

  server.on('connect', (_, client) => {
    const upstream = connect(Number(port), host)
    upstream.on('error', () => client.destroy())
    client.on('error', () => upstream.destroy())
    client.on('close', () => upstream.destroy())
    client.write('HTTP/1.1 200 Connection Established\r\n\r\n')
    client.pipe(upstream).pipe(client)
  })
  server.on('connection', (socket) => sockets.add(socket))

  await once(server.listen(0, '127.0.0.1'), 'listening')
  const address = server.address()
  if (!address || typeof address === 'string') throw new Error('The proxy has no port.')

  return {
    url: `http://127.0.0.1:${address.port}`,
    close() {
      server.close()
      sockets.forEach((socket) => socket.destroy())
    },
  }
}

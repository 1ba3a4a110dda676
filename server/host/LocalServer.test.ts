import { once } from 'node:events';
import { connect } from 'node:net';
import { afterAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { LocalServer } from './LocalServer';

const server = await LocalServer.start({ port: 0 });
const page = `http://localhost:${server.port}`;
afterAll(() => server.close());

test.each([
  ['no page', undefined, true],
  ['its own page', page, true],
  ['a page of another site', 'https://example.org', false],
  ['a page of another server here', `http://localhost:${server.port + 1}`, false],
  ['a file', 'null', false],
])('answers %s: %s', async (_, origin, isAnswered) => {
  const { status } = await fetch(`${server.url}api/servers`, { headers: origin ? { Origin: origin } : {} });
  const socket = new WebSocket(server.url.replace('http', 'ws'), { origin });
  const [event] = await Promise.race([once(socket, 'open').then(() => ['open']), once(socket, 'error')]);
  socket.on('error', () => {}).terminate();
  expect([status === 200, event === 'open']).toEqual([isAnswered, isAnswered]);
});

test('lives on when connections are reset', async () => {
  const game = server.services.answer('/api/servers', '')!;
  for (const port of [server.port, JSON.parse(game).data[0].gamePort2])
    for (const protocol of ['vite-hmr', 'other']) {
      const socket = connect(port, '127.0.0.1');
      await once(socket, 'connect');
      const key = 'Sec-WebSocket-Version: 13\r\nSec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==';
      socket.write(
        `GET / HTTP/1.1\r\nHost: localhost\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n${key}\r\nSec-WebSocket-Protocol: ${protocol}\r\n\r\n`,
      );
      await new Promise((done) => setTimeout(done, 50));
      socket.resetAndDestroy();
    }
  await new Promise((done) => setTimeout(done, 50));
  expect((await fetch(`${server.url}api/servers`)).status).toBe(200);
});

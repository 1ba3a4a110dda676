import type { Server } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Handler } from './serveFiles';

/** Serves this machine only. Port 0 takes any free one; a port in use rejects. */
export async function listen(port: number, handlers: readonly Handler[]): Promise<Server> {
  const server = createServer(async (request, response) => {
    try {
      for (const handle of handlers) if (await handle(request, response)) return;
      response.writeHead(404).end();
    } catch (error) {
      console.error(`${request.method} ${request.url} failed:`, error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    }
  });
  await new Promise<void>((done, fail) => server.once('error', fail).listen(port, '127.0.0.1', done));
  return server;
}

export const portOf = (server: Server): number => (server.address() as AddressInfo).port;

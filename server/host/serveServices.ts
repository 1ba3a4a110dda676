import type { IncomingMessage } from 'node:http';
import type { Services } from '../game/Services';
import type { Handler } from './serveFiles';

const LIMIT = 2 ** 20;

export const serveServices =
  (services: Services, isAllowed: (request: IncomingMessage) => boolean): Handler =>
  async (request, response) => {
    if (!request.url?.startsWith('/api/')) return false;
    if (!isAllowed(request)) {
      response.writeHead(403).end();
      return true;
    }
    const reply = services.answer(request.url, await bodyOf(request));
    if (reply === null) return false;
    response.writeHead(200, { 'Content-Type': 'application/json' }).end(reply);
    return true;
  };

async function bodyOf(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request) {
    length += part.length;
    if (length > LIMIT) throw new RangeError('The body is too long');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

import type { Server } from 'node:http';
import type { WebSocket } from 'ws';
import { WebSocketServer } from 'ws';
import { samples } from '../../.cache/samples';
import { heartbeat } from '../game/frames';
import type { RealmOptions } from '../game/Realm';
import { Realm } from '../game/Realm';
import { Services } from '../game/Services';
import { listen, portOf } from './listen';
import { readPage, readRules } from './readSources';
import type { Handler } from './serveFiles';
import { serveFiles } from './serveFiles';
import { serveServices } from './serveServices';

const BEAT = 10_000;

export interface LocalServerOptions {
  /** 0 takes any free one. */
  readonly port: number;
  readonly start?: RealmOptions['start'];
  readonly log?: RealmOptions['log'];
}

/** All that the client talks to, on this machine: pages, resources, services, login and game. */
export class LocalServer {
  readonly services: Services;
  /** What serves the page. */
  readonly pages: Handler[] = [];
  private readonly _sockets: readonly WebSocketServer[];
  private readonly _beat: NodeJS.Timeout;

  private constructor(
    readonly realm: Realm,
    readonly http: Server,
    private readonly _game: Server,
  ) {
    this.services = new Services(realm, () => ({ loginPort: this.port, gamePort2: portOf(_game) }), readPage);
    this._sockets = [accept(http, realm, 'login'), accept(_game, realm, 'game')];
    this._beat = setInterval(() => {
      for (const { clients } of this._sockets) for (const client of clients) client.send(heartbeat);
    }, BEAT);
  }

  static async start({ port, start, log }: LocalServerOptions): Promise<LocalServer> {
    const realm = new Realm({
      rules: readRules(),
      samples: Object.values(samples),
      start,
      log,
    });
    const handlers: Handler[] = [];
    const http = await listen(port, handlers);
    const server = new LocalServer(realm, http, await listen(0, []));
    const pages: Handler = async (request, response) => {
      for (const handle of server.pages) if (await handle(request, response)) return true;
      return false;
    };
    handlers.push(serveServices(server.services), serveFiles('/res/', '.cache/res'), pages);
    return server;
  }

  get port(): number {
    return portOf(this.http);
  }

  get url(): string {
    return `http://127.0.0.1:${this.port}/`;
  }

  close(): void {
    clearInterval(this._beat);
    this.realm.drop();
    for (const socket of this._sockets) socket.close();
    for (const server of [this.http, this._game]) {
      server.close();
      server.closeAllConnections();
    }
  }
}

function accept(server: Server, realm: Realm, kind: 'login' | 'game'): WebSocketServer {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 2 ** 21 });
  sockets.on('connection', (socket: WebSocket) => {
    const line = realm.connect(kind, { send: (frame) => socket.send(frame), close: () => socket.close() });
    socket.on('message', (data: Buffer, isBinary) => (isBinary ? line.receive(data) : line.close()));
    socket.on('close', () => line.closed());
    socket.on('error', () => socket.terminate());
  });
  server.on('upgrade', (request, socket, head) => {
    // The page of the development server has a connection of its own.
    if (request.headers['sec-websocket-protocol']?.startsWith('vite')) return;
    sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client, request));
  });
  return sockets;
}

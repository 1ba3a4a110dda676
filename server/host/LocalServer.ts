import type { Server } from 'node:http';
import type { WebSocket } from 'ws';
import { WebSocketServer } from 'ws';
import { samples } from '../../.cache/samples';
import { heartbeat } from '../game/frames';
import type { Realm, RealmOptions } from '../game/Realm';
import { Services } from '../game/Services';
import { World } from '../game/World';
import { isFromHere } from './isFromHere';
import { listen, portOf } from './listen';
import { readPage, readRules } from './readSources';
import type { Handler } from './serveFiles';
import { serveFiles } from './serveFiles';
import { serveServices } from './serveServices';

const BEAT = 10_000;
const TICK = 1000;

/** Where players come in. */
interface Doors {
  readonly login: Server;
  readonly game: Server;
}

interface LocalServerOptions {
  /** 0 takes any free one. */
  readonly port: number;
  readonly start?: RealmOptions['start'];
  /** It opens today: newcomers see its first day. */
  readonly opensToday?: boolean;
  readonly allEvents?: RealmOptions['allEvents'];
  readonly log?: RealmOptions['log'];
  /** The address of a web server that stands before this one. */
  readonly site?: URL;
}

/** Of the first login server where a web server stands before it; the others follow. That one takes them this far above. */
const FIRST_DOOR = 9001;
const BEFORE = 10_000;

/** All that the client talks to, on this machine: pages, resources, services, login and game. */
export class LocalServer {
  readonly services: Services;
  /** What serves the page. */
  readonly pages: Handler[] = [];
  private readonly _sockets: readonly WebSocketServer[];
  private readonly _timers: readonly NodeJS.Timeout[];

  private constructor(
    readonly world: World,
    readonly http: Server,
    private readonly _doors: ReadonlyMap<Realm, Doors>,
    private readonly _site?: URL,
  ) {
    const above = _site ? BEFORE : 0;
    const placeOf = (realm: Realm) => {
      const { login, game } = _doors.get(realm)!;
      return {
        server: _site?.hostname ?? '127.0.0.1',
        loginPort: portOf(login) + above,
        gamePort2: portOf(game) + above,
      };
    };
    this.services = new Services(world, placeOf, readPage);
    this._sockets = [..._doors].flatMap(([realm, { login, game }]) => [
      this._accept(realm, login, 'login'),
      this._accept(realm, game, 'game'),
    ]);
    const beat = (): void => {
      for (const { clients } of this._sockets) for (const client of clients) client.send(heartbeat);
    };
    this._timers = [setInterval(beat, BEAT), setInterval(() => world.tick(), TICK)];
  }

  static async start({ allEvents, opensToday, port, start, log, site }: LocalServerOptions): Promise<LocalServer> {
    const world = new World({
      rules: readRules(),
      samples: Object.values(samples),
      start,
      allEvents,
      opensToday,
      log,
    });
    const handlers: Handler[] = [];
    const http = await listen(port, handlers);
    const doors = new Map<Realm, Doors>();
    let next = FIRST_DOOR;
    const open = (): Promise<Server> => listen(site ? next++ : 0, []);
    // The first login server shares the port of the pages, where nothing stands before them.
    for (const realm of world.realms)
      doors.set(realm, { login: doors.size || site ? await open() : http, game: await open() });
    const server = new LocalServer(world, http, doors, site);
    const pages: Handler = async (request, response) => {
      for (const handle of server.pages) if (await handle(request, response)) return true;
      return false;
    };
    handlers.push(
      serveServices(server.services, (request) => isFromHere(request, server.port, site)),
      serveFiles('/res/', '.cache/res'),
      pages,
    );
    return server;
  }

  get port(): number {
    return portOf(this.http);
  }

  get url(): string {
    return `http://127.0.0.1:${this.port}/`;
  }

  close(): void {
    for (const timer of this._timers) clearInterval(timer);
    this.world.drop();
    for (const socket of this._sockets) socket.close();
    for (const server of [...this._doors.values()].flatMap(({ login, game }) => [login, game])) {
      server.close();
      server.closeAllConnections();
    }
  }

  private _accept(realm: Realm, server: Server, kind: 'login' | 'game'): WebSocketServer {
    const sockets = new WebSocketServer({ noServer: true, maxPayload: 2 ** 21 });
    sockets.on('connection', (socket: WebSocket) => {
      const line = realm.connect(kind, { send: (frame) => socket.send(frame), close: () => socket.close() });
      socket.on('message', (data: Buffer, isBinary) => {
        if (isBinary) line.receive(data);
        else line.close();
        setImmediate(() => this.world.settle());
      });
      socket.on('close', () => line.closed());
      socket.on('error', () => socket.terminate());
    });
    server.on('upgrade', (request, socket, head) => {
      // Until somebody takes it over, a connection that breaks would end the process.
      socket.on('error', () => socket.destroy());
      // The page of the development server has a connection of its own.
      if (server === this.http && request.headers['sec-websocket-protocol']?.startsWith('vite')) return;
      if (!isFromHere(request, this.port, this._site)) return socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
      sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client, request));
    });
    return sockets;
  }
}

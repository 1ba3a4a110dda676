import type { HostSocket } from '#engine';
import { HttpRequest, Socket } from '#engine';
import type { Realm } from '../server/game/Realm';
import { Services } from '../server/game/Services';
import { readFile, readPage } from './node';

const LOGIN = 1;
const GAME = 2;

/** Files, services and both servers in memory. Whatever the client asks, `deliver` brings the answer. */
export class Network {
  readonly services: Services;
  private _answers: (() => void)[] = [];

  constructor(private readonly _realm: Realm) {
    this.services = new Services(_realm, () => ({ loginPort: LOGIN, gamePort2: GAME }), readPage);
    HttpRequest.create = () => new Request(this) as unknown as XMLHttpRequest;
    Socket.create = (url) => this._connect(url);
  }

  /** All that has been asked, and what those answers lead to at once. */
  deliver(): void {
    while (this._answers.length) {
      const answers = this._answers;
      this._answers = [];
      for (const answer of answers) answer();
    }
  }

  later(answer: () => void): void {
    this._answers.push(answer);
  }

  fetch(address: string, body: string): ArrayBuffer | null {
    const reply = address.startsWith('/api/') ? this.services.answer(address, body) : null;
    if (reply !== null) return new TextEncoder().encode(reply).buffer as ArrayBuffer;
    const path = address.split('?')[0].replace(/^\//, '');
    return readFile(path.startsWith('res/') ? `.cache/${path}` : `public/${path}`);
  }

  private _connect(url: string): HostSocket {
    const socket: { -readonly [K in keyof HostSocket]: HostSocket[K] } = {
      ...{ binaryType: 'blob', readyState: 0, onopen: null, onmessage: null, onclose: null, onerror: null },
      send: (data) => this.later(() => line.receive(new Uint8Array(data as ArrayBuffer))),
      close: () => line.closed(),
    };
    const call = (handler: unknown, event?: object) => (handler as ((event?: object) => void) | null)?.(event);
    const line = this._realm.connect(Number(new URL(url).port) === GAME ? 'game' : 'login', {
      send: (frame) => this.later(() => call(socket.onmessage, { data: frame.slice().buffer })),
      close: () =>
        this.later(() => {
          socket.readyState = 3;
          call(socket.onclose);
        }),
    });
    this.later(() => {
      socket.readyState = 1;
      call(socket.onopen);
    });
    return socket;
  }
}

/** As much of the browser's request as the client uses. */
class Request {
  responseType = '';
  timeout = 0;
  status = 0;
  statusText = '';
  response: unknown = null;
  responseText = '';
  onload: (() => void) | null = null;
  onprogress: (() => void) | null = null;
  private _address = '';

  constructor(private readonly _network: Network) {}

  open(_method: string, address: string): void {
    this._address = address;
  }

  setRequestHeader(): void {}

  abort(): void {
    this.onload = null;
  }

  send(body?: unknown): void {
    this._network.later(() => {
      const bytes = this._network.fetch(this._address, typeof body === 'string' ? body : JSON.stringify(body ?? ''));
      this.status = bytes ? 200 : 404;
      if (this.responseType === 'arraybuffer') this.response = bytes;
      else {
        this.responseText = new TextDecoder().decode(bytes ?? new ArrayBuffer(0));
        this.response = this.responseText;
      }
      this.onload?.();
    });
  }
}

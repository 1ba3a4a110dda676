import type { HostSocket } from '../Host';
import type { Container, SocketTask } from './Container';

/** A container's socket, as browsers have them. */
export class ContainerSocket {
  binaryType = 'arraybuffer';
  readyState = 0;
  onopen: HostSocket['onopen'] = null;
  onmessage: HostSocket['onmessage'] = null;
  onclose: HostSocket['onclose'] = null;
  onerror: HostSocket['onerror'] = null;
  private readonly _task: SocketTask;

  constructor(container: Container, url: string) {
    this._task = container.connectSocket({ url });
    this._task.onOpen(() => {
      this.readyState = 1;
      this._tell('onopen');
    });
    this._task.onMessage(({ data }) => this._tell('onmessage', { data }));
    this._task.onError(() => this._tell('onerror'));
    this._task.onClose(() => {
      this.readyState = 3;
      this._tell('onclose');
    });
  }

  /** Containers take whole buffers only. */
  send(bytes: Uint8Array<ArrayBuffer>): void {
    const { buffer, byteOffset, byteLength } = bytes;
    this._task.send({ data: buffer.slice(byteOffset, byteOffset + byteLength) });
  }

  close(): void {
    this.readyState = 2;
    this._task.close({});
  }

  private _tell(name: 'onopen' | 'onmessage' | 'onclose' | 'onerror', event: object = {}): void {
    (this[name] as ((event: object) => void) | null)?.(event);
  }
}

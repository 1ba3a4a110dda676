import type { ByteBuffer } from '#engine';
import { BaseSocket } from './BaseSocket';

/** Each message of the web socket is one buffer, so that a damaged one can't spoil the next. */
export class BytesSocket extends BaseSocket {
  private _received: ByteBuffer | null = null;

  writeInSocket(buffer: ByteBuffer, flush = true): void {
    if (this.waiting) this.waiting.push(buffer);
    else if (this.connected) {
      this.socket!.output.writeBytes(buffer.bytes);
      if (flush) this.send();
    }
  }

  /** The buffer that "socket_bytes_update" tells of, to be read before that ends; null when it was taken. */
  getByte(): ByteBuffer | null {
    const buffer = this._received;
    this._received = null;
    return buffer;
  }

  protected override resolveSocketData(): void {
    const { input } = this.socket!;
    this._received = input;
    this.emit('socket_bytes_update');
    input.clear();
  }
}

import type { ByteBuffer } from '#engine';
import { EventDispatcher, Socket } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Logger } from '#src/kelto/tools/log/Logger';

interface SocketEvents {
  /** A received buffer is ready. */
  socket_bytes_update: [];
  socket_bytes_connect: [];
  socket_bytes_close: [];
  socket_io_error: [message: string];
}

/** One connection to a server, for one use. What is written before it is open waits. */
export abstract class BaseSocket extends EventDispatcher<SocketEvents> {
  protected socket: Socket | null = new Socket();

  constructor(
    readonly host: string,
    readonly port: number,
    /** What goes out first; null once the connection stands. */
    protected waiting: ByteBuffer[] | null = [],
  ) {
    super();
  }

  get connected(): boolean {
    return this.socket?.connected ?? false;
  }

  connect(): void {
    const { socket, host, port } = this;
    if (!socket || socket.connected) return;
    socket.on('open', this, this._opened);
    socket.on('message', this, this.resolveSocketData);
    socket.on('close', this, () => this.emit('socket_bytes_close'));
    socket.on('error', this, (message) => this.emit('socket_io_error', message));
    if (LoginInfo.isHttps) {
      const url = `wss://${host}:${port}`;
      Logger.getMe().info(`连接url ${url}`, this);
      socket.connectByUrl(url);
    } else {
      Logger.getMe().info(`连接ip ${host}:${port}`, this);
      socket.connect(host, port);
    }
  }

  abstract writeInSocket(buffer: ByteBuffer, flush?: boolean): void;
  /** Takes what has arrived. */
  protected abstract resolveSocketData(): void;

  send(): void {
    this.socket?.flush();
  }

  /** Sends what waited for the connection. */
  sendBuffer(): void {
    const buffers = this.waiting ?? [];
    this.waiting = null;
    for (const buffer of buffers) this.writeInSocket(buffer);
  }

  clearBuffer(): void {
    if (this.waiting) this.waiting = [];
  }

  /** For another connection to the same server. */
  takeWaiting(): ByteBuffer[] {
    const buffers = this.waiting ?? [];
    this.clearBuffer();
    return buffers;
  }

  dispose(): void {
    this.waiting = null;
    this.socket?.offAll();
    this.socket?.close();
    this.socket = null;
  }

  private _opened(): void {
    this.sendBuffer();
    this.emit('socket_bytes_connect');
  }
}

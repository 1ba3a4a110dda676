import type { ByteBuffer } from '#engine';
import { mainLoop, timer } from '#engine';
import type { stUserReLoginGameSvr } from '#netData';
import { Leader } from '#src/kelto/framework/Leader';
import type { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { LateTables } from '../../resource/loader/LateTables';
import type { ConnectRequest } from '../render/CoreNotices';
import { RpcDecoderFac } from './business/RpcDecoderFac';
import { RpcEncoderFac } from './business/RpcEncoderFac';
import { heartbeat, readFrame, writeFrame } from './frame';
import { Hold } from './Hold';
import { NCNotice } from './notice/NCNotice';
import { Ping } from './Ping';
import { BytesSocket } from './socket/cpp/socket/BytesSocket';
import { Turns } from './Turns';

/** How often a connection is tried. */
const mostTries = 4;
/** A message that fails so often in a row is one that this client doesn't understand. */
const mostUnread = 3;
/** Ms after which a failure is another one: the line alone was bad. */
const unreadFor = 60_000;
/** Ms after a login in which the server tells again what the lost connection kept back. */
const RETELLING = 1000;

/** Requests of a login, which are answered at once. */
const LOGIN: readonly string[] = ['1.1', '1.4', '1.6', '1.9', '1.14'];
/** Ms after which the line has died without a word. */
const SILENCE = 10_000;

/** The one connection to the servers: turns requests into frames, and frames into notices. */
export class NetConnectLeader extends Leader {
  private readonly _hold = new Hold((cmd, body, priority) => this._deliver(cmd, body, priority), LateTables.getMe());
  private readonly _ping = new Ping(
    (sendtime) => this.sendToServer({ sendtime }, '2.48'),
    () => this._lost(),
  );
  private readonly _turns = new Turns(
    (cmd, body) => this.sendToServer(body, cmd),
    (sendtime) => this.sendToServer({ sendtime }, '2.48'),
  );
  private _request: ConnectRequest | null = null;
  private _expiries = 0;
  private _isOpen = false;
  /** The server has told again what the lost connection kept back. */
  private _isRetold = false;
  /** How often in a row a command could not be read, and when last. */
  private readonly _unread = new Map<string, { readonly failures: number; readonly time: number }>();
  private _socket: BytesSocket | null = null;

  get connected(): boolean {
    return this._isOpen;
  }

  override getLeaderNoticeList(): readonly string[] {
    return [NCNotice.TRY_CONNECT_SERVER, NCNotice.SEND_SESSION_TO_SERVER];
  }

  override execute({ name, body, type }: TotemNotice): void {
    if (name === NCNotice.TRY_CONNECT_SERVER) this.tryConnect(body as ConnectRequest);
    else this.sendToServer(body, `${type}`);
  }

  tryConnect(request: ConnectRequest): void {
    this._request = request;
    this._expiries = 0;
    this._hold.reset();
    this._connect(request, []);
  }

  /** The time to connect is over. */
  timerTryConnect(): void {
    // What was to be sent at once goes over the next connection.
    if (++this._expiries < mostTries) this._connect(this._request!, this._socket?.takeWaiting() ?? []);
    else {
      this.removeEventListeners();
      this.send('logicSocketConnectedOverNum', null);
    }
  }

  removeEventListeners(): void {
    this._turns.reset();
    timer.clear(this, this.timerTryConnect);
    timer.clear(this, this._tellOutcome);
    timer.clear(this, this._silent);
    mainLoop.off('woke', this, this._silent);
    this._ping.stop();
    this._isOpen = false;
    this._socket?.offAll();
    this._socket?.dispose();
    this._socket = null;
  }

  sendToServer(obj: unknown, type: string): void {
    if (type === '2.5' && !this._hold.finish()) return;
    if (!this._turns.admits(type, obj)) return;
    const body = RpcEncoderFac.getMe().getEncodeData(type, obj);
    if (body) {
      // The login server knows nothing of the game: what is asked on the way back counts as lost.
      if (!this._request?.btNeedPreLogin || type.startsWith('1.')) this._socket?.writeInSocket(writeFrame(type, body));
      if (LOGIN.includes(type)) timer.once(SILENCE, this, this._silent);
      this._debug(`sendSessionToServer,sent:${type} sockConnected:${this._socket?.connected ?? false}`);
      this._turns.began(type, obj);
    }
    if (type === '1.4') {
      this._hold.start();
      this._turns.belongTo(`${(obj as Partial<stUserReLoginGameSvr> | null)?.dwUserOnlyId}`);
    } else if (type === '2.5') {
      this._hold.release();
      mainLoop.off('woke', this, this._silent);
      this._ping.start();
      if (this._turns.resume()) {
        this._isRetold = false;
        timer.once(RETELLING, this, this._tellOutcome);
      }
    }
  }

  /** Takes the buffer that has arrived. */
  sendByteToCommand(): void {
    const bytes = this._socket?.getByte();
    if (!bytes) return;
    this._ping.heard();
    timer.clear(this, this._silent);
    const frame = readFrame(bytes);
    if (frame === 'heartbeat') {
      this._socket?.writeInSocket(heartbeat());
      return;
    }
    if (!frame) {
      const [, , main = '?', sub = '?'] = bytes.bytes;
      this._cannotRead(`${main}.${sub}`, `A frame of ${bytes.length} bytes for ${main}.${sub} is damaged.`);
      return;
    }
    this._debug(`recieveCmd:${frame.cmd}`);
    // The login goes on only with the token, which follows at once.
    if (frame.cmd === '1.3') timer.once(SILENCE, this, this._silent);
    try {
      this.sendCommand(frame.cmd, frame.body);
      this._unread.delete(frame.cmd);
    } catch (error) {
      this._cannotRead(frame.cmd, `${error}`);
    }
  }

  /** What it told is lost: only another login brings it again. */
  private _cannotRead(cmd: string, fault: string): void {
    this.logger.error(fault, this);
    const before = this._unread.get(cmd);
    const failures = before && timer.now - before.time < unreadFor ? before.failures + 1 : 1;
    this._unread.set(cmd, { failures, time: timer.now });
    // Without the messages of the login itself there is no going on.
    if (failures < mostUnread || cmd.startsWith('1.')) this._lost();
  }

  /** Throws when the bytes are not what the command carries. */
  sendCommand(cmd: string, byte: ByteBuffer | null): void {
    const { body, priority } = RpcDecoderFac.getMe().getDecodeData(cmd, byte);
    this._debug(`parseCmd:${cmd}`);
    this._hold.take(cmd, body, priority);
    if (cmd === '2.47' && this._hold.isReady) this.sendToServer(null, '2.5');
  }

  private _deliver(cmd: string, body: unknown, priority: number | null): void {
    this._turns.heard(cmd, cmd === '2.6' ? (body as { szCmdID?: string } | null)?.szCmdID : cmd);
    this.send(cmd, body, NCNotice.KEY, priority ?? undefined);
    if (cmd === '2.49') {
      this._ping.answered();
      this._turns.answered(Number((body as { sendtime?: number } | null)?.sendtime));
    } else if (cmd === '2.48') {
      // It follows what is told again: the request had arrived.
      this._isRetold = true;
      this.sendToServer(body, '2.49');
    }
  }

  private _connect(request: ConnectRequest, waiting: ByteBuffer[]): void {
    const { ip, port, btNeedPreLogin } = request;
    this.setSocketProperty(ip, port, waiting);
    timer.once(GameArgs.connectTimeOut, this, this.timerTryConnect);
    this.send('debugInfo', `tryConnectServer:${ip}:${port}:${btNeedPreLogin}`, null, 0);
    this._socket?.connect();
  }

  /** Leaves the old socket for a new one. */
  setSocketProperty(host: string, port: number, waiting: ByteBuffer[] = []): void {
    this.removeEventListeners();
    const socket = new BytesSocket(host, port, waiting);
    socket.on('socket_bytes_update', this, this.sendByteToCommand);
    socket.on('socket_bytes_connect', this, this._opened);
    socket.on('socket_bytes_close', this, this._closed);
    socket.on('socket_io_error', this, this._closed);
    this._socket = socket;
  }

  private _opened(): void {
    timer.clear(this, this.timerTryConnect);
    this._isOpen = true;
    timer.once(SILENCE, this, this._silent);
    // Nobody tells a sleeping device that its line is gone.
    mainLoop.on('woke', this, this._silent);
    if (this._request?.btNeedPreLogin) this.sendToServer(this._request, '1.1');
    this.send('logicSocketConnected', null);
  }

  /** A connection that never stood is tried again when its time is over. */
  private _closed(): void {
    if (this._isOpen) this._lost();
  }

  private _silent(): void {
    // Until then it is tried again by itself.
    if (!this._isOpen) return;
    this._hold.reset();
    this.removeEventListeners();
    this.send('logicSocketSilent', null);
  }

  private _tellOutcome(): void {
    if (this._hold.isDelivering) {
      timer.once(RETELLING, this, this._tellOutcome);
      return;
    }
    this._turns.told();
    this.send(this._isRetold ? 'requestRetold' : 'requestLost', null);
  }

  private _lost(): void {
    this._hold.reset();
    this.removeEventListeners();
    this.send('logicShowOffLine', null);
  }

  private _debug(text: string): void {
    if (!this.framework.isDebug || !this.framework.cmdDebug) return;
    this.logger.debug(text, this);
    this.send('debugInfo', text, null, 0);
  }
}

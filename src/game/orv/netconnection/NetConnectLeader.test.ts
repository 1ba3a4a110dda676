/*
 * Runs a `NetConnectLeader` against a server played by the tests, and checks the bytes it writes
 * and the notices it raises. Each attempt to connect adds a `Line`, and `Line.last` is the current
 * one. Time passes only through `mainLoop.step`. `login` opens a line with the role logged in;
 * sending '2.5' afterwards tells the leader that the city stands, which lets held messages
 * through. `raised` empties the list it returns, so each call covers only what came since the one
 * before.
 */
import { beforeEach, expect, onTestFailed, test } from 'vitest';
import type { HostSocket } from '#engine';
import { mainLoop, resetEngine, Socket } from '#engine';
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import { resetSingles } from '#src/kelto/framework/single';
import type { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { Logger } from '#src/kelto/tools/log/Logger';
import { RpcDecoderFac } from './business/RpcDecoderFac';
import { RpcEncoderFac } from './business/RpcEncoderFac';
import { encodeMessage } from './codec/encodeMessage';
import { Messages } from './codec/Messages';
import { NetConnectLeader } from './NetConnectLeader';

const schema = `syntax = "proto3"; package netData;
message pbPing { int64 sendtime = 1; }
message pbPong { int64 sendtime = 1; }
message stUserPreLogin { string szAccount = 1; }
message stUserReLoginGameSvr { string token = 5; }
message stUserReLoginRet { int32 nErrorCode = 1; }
message stBaseItemInfo { int32 itemid = 1; int64 itemcount = 2; }
message stHeroPiecesInfo { repeated stBaseItemInfo infos = 1; string note = 2; }`;

/**
 * Pings and pongs go both ways, so they are needed for writing and for reading.
 */
const pings = { '2.48': 'pbPing', '2.49': 'pbPong' };
const encoders = { ...pings, '1.1': 'stUserPreLogin', '1.4': 'stUserReLoginGameSvr' };
const decoders = { ...pings, '1.5': 'stUserReLoginRet', '3.41': 'stHeroPiecesInfo' };

/** The server's side of one connection. */
class Line {
  static lines: Line[] = [];
  readonly sent: string[] = [];
  readonly host: HostSocket;

  constructor(readonly url: string) {
    this.host = {
      binaryType: 'blob',
      readyState: 0,
      onopen: null,
      onmessage: null,
      onclose: null,
      onerror: null,
      send: (data) => this.sent.push(hex(data as Uint8Array)),
      // The leader closing its side: only the state changes and no handler is called, unlike
      // `close` of `Line`, which plays a lost connection.
      close: () => Object.assign(this.host, { readyState: 3 }),
    };
    Line.lines.push(this);
  }

  static get last(): Line {
    return Line.lines.at(-1)!;
  }

  open(): void {
    Object.assign(this.host, { readyState: 1 });
    this.host.onopen?.call(this.host as WebSocket, {} as Event);
  }

  receive(bytes: Uint8Array): void {
    // The copy has a buffer of exactly these bytes, even if `bytes` is a view of a larger one.
    const event = { data: bytes.slice().buffer } as MessageEvent;
    this.host.onmessage?.call(this.host as WebSocket, event);
  }

  command(cmd: string, body = new Uint8Array()): void {
    this.receive(frame(cmd, body));
  }

  close(): void {
    Object.assign(this.host, { readyState: 3 });
    this.host.onerror?.call(this.host as WebSocket, {} as Event);
    this.host.onclose?.call(this.host as WebSocket, {} as CloseEvent);
  }
}

function hex(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

function frame(cmd: string, body: Uint8Array): Uint8Array {
  const [main, sub] = cmd.split('.').map(Number);
  // Eight bytes of header, then the body; the length has its low byte first. '3.41' with two bytes
  // begins fe 00 03 29 02 00 00 00.
  return Uint8Array.of(0xfe, 0, main, sub, body.length & 255, body.length >> 8, 0, 0, ...body);
}

let notices: TotemNotice[] = [];
let leader: NetConnectLeader;
const logger = { debug() {}, info() {}, warn() {}, error() {}, fatal() {} } as unknown as Logger;
const request = { ip: 'server', port: 7, btNeedPreLogin: false };

/** What the leader has raised since this was last asked. */
function raised(): string[] {
  const names = notices.map(({ name }) => name).filter((name) => name !== 'debugInfo');
  notices = [];
  return names;
}

beforeEach(() => {
  resetEngine();
  resetSingles();
  Logger.getMe().level = 'OFF';
  Messages.getMe().add([schema]);
  Line.lines = [];
  // Must be in place before a test connects, or a real socket would be opened.
  Socket.create = (url) => new Line(url).host;
  const context = {
    logger,
    framework: { isDebug: false },
    getHeader: () => ({}),
    sendNotice: (notice: TotemNotice) => notices.push(notice),
  };
  leader = new NetConnectLeader(context as unknown as BundleContext, 10);
  leader.initializeLeader();
  for (const [cmd, name] of Object.entries(encoders)) RpcEncoderFac.getMe().registerEncoder(cmd, `netData.${name}`);
  RpcEncoderFac.getMe().registerEncoder('2.5', 'nullCmd');
  for (const [cmd, name] of Object.entries(decoders)) RpcDecoderFac.getMe().registerDecoder(cmd, `netData.${name}`);
  for (const cmd of ['2.47', '2.10', '1.16', '1.3', '1.8']) RpcDecoderFac.getMe().registerDecoder(cmd, 'nullCmd');
  // What was raised while setting up is none of the tests' business.
  notices = [];
});

/** Connected to the game server, with the role logged in. */
function login(): Line {
  leader.tryConnect(request);
  // Sent before the line is open, so it waits and goes out with `open`.
  leader.sendToServer({ token: 'a' }, '1.4');
  Line.last.open();
  // Drops 'logicSocketConnected', so that tests see only what follows the login.
  raised();
  return Line.last;
}

test('frames wait for the connection; the account goes first when the server wants it', () => {
  leader.tryConnect({ ...request, btNeedPreLogin: true, szAccount: 'me' } as never);
  leader.sendToServer(null, '1.4');
  expect([Line.last.url, Line.last.sent]).toEqual(['ws://server:7', []]);
  Line.last.open();
  // The body of '1.1' is 0a for field 1, 02 for its length, then the letters of `me`.
  expect(Line.last.sent).toEqual(['fe00010400000000', 'fe000101040000000a026d65']);
  expect(raised()).toEqual(['logicSocketConnected']);
});

test('a login without any answer ends after ten seconds, and asks the login server nothing of the game', () => {
  leader.tryConnect({ ...request, btNeedPreLogin: true });
  Line.last.open();
  mainLoop.step(9000);
  // A bare heartbeat counts as an answer: it comes after 9 of the 10 seconds, and the 20 quiet
  // ones that follow raise nothing.
  Line.last.receive(Uint8Array.of(0xff, 0xfe));
  mainLoop.step(20_000);
  expect(raised()).toEqual(['logicSocketConnected']);
  const { length } = Line.last.sent;
  leader.sendToServer({ sendtime: 1 }, '2.48');
  expect(Line.last.sent.length).toBe(length);
  // Asking to log in starts a new wait of ten seconds, this time without an answer.
  leader.sendToServer(null, '1.4');
  mainLoop.step(10_000);
  expect(raised()).toEqual(['logicSocketSilent']);
});

test('a login whose token does not come ends after ten seconds, too', () => {
  const enter = (...answers: string[]): string[] => {
    leader.tryConnect({ ...request, btNeedPreLogin: true });
    Line.last.open();
    for (const cmd of answers) Line.last.command(cmd);
    mainLoop.step(10_000);
    // Leaves out 'logicSocketConnected', which comes first each time.
    return raised().slice(1);
  };
  // '1.3' alone doesn't end the wait; '1.8' after it does.
  expect(enter('1.3')).toEqual(['1.3', 'logicSocketSilent']);
  expect(enter('1.3', '1.8')).toEqual(['1.3', '1.8']);
});

test('a heartbeat is answered, and nobody hears of it', () => {
  const line = login();
  line.receive(Uint8Array.of(0xff, 0xfe));
  expect([line.sent.at(-1), raised()]).toEqual(['fffe', []]);
});

test('after login everything waits for the city, at a later login for the end of the data', () => {
  let line = login();
  line.command('1.5');
  line.command('2.10');
  line.command('2.47');
  expect(raised()).toEqual([]);
  // The first city is ready only now: what was held comes out in order, and '3.41' after it goes
  // straight through.
  leader.sendToServer(null, '2.5');
  line.command('3.41');
  expect(raised()).toEqual(['1.5', '2.10', '2.47', '3.41']);
  line = login();
  line.command('1.5');
  expect(raised()).toEqual([]);
  line.command('2.47');
  // The city still stands, so '2.47' is enough to release, and the leader sends '2.5' by itself.
  expect([raised(), line.sent.at(-1)]).toEqual([['1.5', '2.47'], 'fe00020500000000']);
});

test('a city that stands before the login asks for nothing yet', () => {
  leader.tryConnect(request);
  Line.last.open();
  // Nothing is written before the login, but the leader remembers that the city stands. So '2.47'
  // releases at once, and the two frames are '1.4' and '2.5'.
  leader.sendToServer(null, '2.5');
  expect(Line.last.sent).toEqual([]);
  leader.sendToServer(null, '1.4');
  raised();
  Line.last.command('2.47');
  expect([raised(), Line.last.sent.length]).toEqual([['2.47'], 2]);
});

test.each([
  ['1.5', Uint8Array.of(8, 1)],
  ['1.16', new Uint8Array()],
])('a refusal by %s is heard at once', (cmd, body) => {
  const line = login();
  line.command('2.10');
  line.command(cmd, body);
  // '2.10', held before it, is dropped and not delivered late.
  expect(raised()).toEqual([cmd]);
});

test('what a lost connection left is not delivered with the next', () => {
  const line = login();
  line.command('2.10');
  line.close();
  expect(raised()).toEqual(['logicShowOffLine']);
  login().command('3.41');
  leader.sendToServer(null, '2.5');
  expect(raised()).toEqual(['3.41']);
});

test('who wakes from a long sleep asks for a new line at once, on the way in and in the city', () => {
  login();
  // No city yet, so the notice is that of a silent login; with the city it is that of a lost line.
  mainLoop.emit('woke');
  expect(raised()).toEqual(['logicSocketSilent']);
  login();
  leader.sendToServer(null, '2.5');
  mainLoop.emit('woke');
  expect([raised(), leader.connected]).toEqual([['logicShowOffLine'], false]);
  // The line is already given up, so waking again raises nothing.
  mainLoop.emit('woke');
  expect(raised()).toEqual([]);
});

test('a connection is tried four times, with what was to be sent', () => {
  leader.tryConnect(request);
  leader.sendToServer(null, '1.4');
  Line.last.close();
  // One attempt every five seconds: these three make four lines, and the next five seconds end in
  // giving up instead of a fifth.
  for (let i = 0; i < 3; i++) mainLoop.step(5000);
  expect([Line.lines.length, raised()]).toEqual([4, []]);
  mainLoop.step(5000);
  expect([Line.lines.length, raised()]).toEqual([4, ['logicSocketConnectedOverNum']]);
  leader.tryConnect(request);
  leader.sendToServer(null, '1.4');
  mainLoop.step(5000);
  // The sixth line: the fifth did not open, and its '1.4' goes out here, once.
  Line.last.open();
  mainLoop.step(5000);
  expect([Line.lines.length, Line.last.sent.length]).toEqual([6, 1]);
});

test('a quiet line is asked; the sixth missing answer in a row ends it', () => {
  const line = login();
  leader.sendToServer(null, '2.5');
  // Forgets the frames of the login, so that only questions to the quiet line are counted.
  line.sent.length = 0;
  const wait = (seconds: number): void => {
    for (let i = 0; i < seconds; i++) mainLoop.step(1000);
  };
  // Something arrives every second, so there is no need to ask.
  for (let i = 0; i < 4; i++) {
    wait(1);
    line.command('2.10');
  }
  expect(line.sent).toEqual([]);
  raised();
  wait(2);
  expect(line.sent.length).toBe(1);
  line.command('2.49');
  // Too short for six missing answers, and the '2.49' after it starts the count again.
  wait(25);
  line.command('2.49');
  expect(raised()).toEqual(['2.49', '2.49']);
  wait(60);
  expect(raised()).toEqual(['logicShowOffLine']);
  // Given up already: it is not told twice.
  wait(60);
  expect(raised()).toEqual([]);
});

test("what can't be read is asked for by another login, until it is plain that nobody can", () => {
  const told = [0, 1, 2, 3].map(() => {
    const line = login();
    leader.sendToServer(null, '2.5');
    // 10 announces field 1 with a length, but 200 has its high bit set and needs another byte,
    // which doesn't come.
    line.command('3.41', Uint8Array.of(10, 200));
    return raised();
  });
  // Only the first two ask for another login; after that such a message is passed over, or the
  // player would log in without end.
  expect(told).toEqual([['logicShowOffLine'], ['logicShowOffLine'], [], []]);
});

test('damaged frames spoil nothing', () => {
  const seed = Date.now() % 1e9;
  // The seed differs from run to run, so it is printed to repeat a failure.
  onTestFailed(() => console.log(`Seed of the damaged frames: ${seed}`));
  let state = seed;
  const random = (below: number): number => {
    // Keeps 31 bits, so the state is not negative and the quotient stays below 1.
    state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
    return Math.floor((state / 0x80000000) * below);
  };
  const enter = (): Line => {
    const entered = login();
    leader.sendToServer(null, '2.5');
    return entered;
  };
  let line = enter();
  // The count is 2 ** 53 + 1, which a number can't hold exactly; as a string it must come back
  // unchanged.
  const infos = Array.from({ length: 5 }, (_, i) => ({ itemid: i, itemcount: '9007199254740993' }));
  const body = encodeMessage(Messages.getMe().find('netData.stHeroPiecesInfo')!, { infos, note: '碎片' });
  const whole = frame('3.41', body);
  for (let i = 0; i < 100_000; i++) {
    // About one in four is also cut short, possibly to nothing.
    const bytes = whole.slice(0, random(4) ? whole.length : random(whole.length));
    // Overwrites one to four bytes, perhaps the same one twice.
    for (let hits = random(4); hits >= 0 && bytes.length; hits--) bytes[random(bytes.length)] = random(256);
    line.receive(bytes);
    // Damage may cost the line; without a new login the following frames would not be heard.
    if (notices.at(-1)?.name === 'logicShowOffLine') line = enter();
    if (i % 1000) continue;
    notices = [];
    // Every thousandth round an undamaged frame must still be read in full.
    line.receive(whole);
    expect(notices.at(-1)).toMatchObject({ name: '3.41', body: { infos, note: '碎片' } });
  }
});

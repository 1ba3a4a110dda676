import { readdirSync, readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import type { HostSocket } from '#engine';
import { ByteBuffer, Socket } from '#engine';
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { ILeader } from '#src/kelto/framework/ILeader';
import type { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { TotemNoticeController } from '#src/kelto/framework/TotemNoticeController';
import { Logger } from '#src/kelto/tools/log/Logger';
import { RpcDecoderFac } from './business/RpcDecoderFac';
import { decodeMessage } from './codec/decodeMessage';
import { encodeMessage } from './codec/encodeMessage';
import { Messages } from './codec/Messages';
import { writeFrame } from './frame';
import { NetConnectLeader } from './NetConnectLeader';

interface Result {
  name: string;
  ratio: number;
  goal: number;
}

const folder = 'resources/protobuf/';
/** The same in one file, as the client loads it. */
const shipped = '.cache/res/protobuf/messages.proto';
const rows = <T>(count: number, row: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => row(i));

/** What the servers send at login. */
const samples: Readonly<Record<string, [message: string, body: object]>> = {
  '3.3': ['stCretItems', { btPosition: 3, items: rows(300, item) }],
  '3.45': ['stHeroBag', { cards: rows(200, card) }],
  '2.12': [
    'stCretCharBase',
    {
      dwLevel: 80,
      i64MaxExp: 123456789,
      nNowHp: 99999,
      dwSvrTime: 1700000000,
      onlyid: 12345678901,
      resinfos: rows(40, (i) => ({ restype: i, resvalue: i * 1e7 })),
    },
  ],
  '1.3': [
    'stUserLoginRet',
    { arRoles: rows(50, (i) => ({ i64OnlyID: 1e10 + i, szName: `玩家名字${i}`, nOrigSvrID: 3 })) },
  ],
};

function item(i: number): object {
  const i64ItemID = `${9007199254740993n + BigInt(i)}`;
  return { i64ItemID, dwBaseID: 700000 + i, btLocation: 3, btIndex: i, dwCount: 9 * i, nparm: 100 };
}

function card(i: number): object {
  return { cardid: 1000 + i, cardonlyid: i, lev: i, insqua: i % 9, breakskills: [{ itemid: 3, itemcount: 5 }] };
}

export default async function bench(): Promise<Result[]> {
  Logger.getMe().level = 'OFF';
  const files = readdirSync(folder).filter((file) => file.endsWith('.proto'));
  Messages.getMe().add(files.map((file) => readFileSync(folder + file, 'utf8')));
  const receive = connect();
  const schemas = readFileSync(shipped, 'utf8');
  const begin = (): void => new Messages().add([schemas]);
  const parse = (): unknown => protobuf.parse(schemas, new protobuf.Root());
  const start = {
    name: 'beginning with all messages against parsing them',
    ratio: compare(begin, parse, 1),
    goal: 0.1,
  };
  const traffic = Object.entries(samples).flatMap(([cmd, [name, body]]) => {
    RpcDecoderFac.getMe().registerDecoder(cmd, `netData.${name}`);
    const type = Messages.getMe().find(`netData.${name}`)!;
    const bytes = encodeMessage(type, body);
    const text = JSON.stringify(decodeMessage(type, bytes));
    const frame = writeFrame(cmd, new ByteBuffer(bytes)).bytes.slice().buffer;
    const decode = (): unknown => decodeMessage(type, bytes);
    return [
      { name: `decoding ${name} against JSON.parse`, ratio: compare(decode, () => JSON.parse(text)), goal: 0.75 },
      { name: `receiving ${name} against decoding it`, ratio: compare(() => receive(frame), decode), goal: 1.3 },
    ];
  });
  return [start, ...traffic];
}

/** The whole way of a frame: from the socket to a leader that hears of it. */
function connect(): (frame: ArrayBuffer) => void {
  const host = { readyState: 1, send() {}, close() {} } as unknown as HostSocket;
  Socket.create = () => host;
  const notices = new TotemNoticeController();
  const context = {
    logger: Logger.getMe(),
    framework: { isDebug: false },
    getHeader: () => ({}),
    sendNotice: (notice: TotemNotice) => notices.send(notice),
  };
  let heard = 0;
  notices.register({ follows: () => true, execute: () => heard++ } as unknown as ILeader);
  const leader = new NetConnectLeader(context as unknown as BundleContext, 10);
  leader.tryConnect({ ip: 'server', port: 7, btNeedPreLogin: false });
  return (frame) => {
    const before = heard;
    host.onmessage?.call(host as WebSocket, { data: frame } as MessageEvent);
    if (heard === before) throw new Error('Nobody heard of the frame.');
  };
}

/** Of the best times: the machine has other work too. */
function compare(ours: () => unknown, theirs: () => unknown, runs = 50): number {
  let best = Number.POSITIVE_INFINITY;
  let other = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 120; i++) {
    best = Math.min(best, time(ours, runs));
    other = Math.min(other, time(theirs, runs));
  }
  return best / other;
}

function time(run: () => unknown, runs: number): number {
  const start = performance.now();
  for (let i = 0; i < runs; i++) run();
  return performance.now() - start;
}

/*
 * Compares the speed of decodeMessage with that of JSON.parse on large sample messages, using the
 * schemas from disk. Each sample is encoded once, outside the timing, and both sides then rebuild
 * the same data again and again. The result is a ratio for each sample beside its goal.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { decodeMessage } from './decodeMessage';
import { encodeMessage } from './encodeMessage';
import { Messages } from './Messages';

/**
 * Relative, so the benchmark has to run from the folder that holds resources.
 */
const folder = 'resources/protobuf/';
const rows = <T>(count: number, row: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => row(i));

/** What the server sends at login. */
const samples: Record<string, object> = {
  stCretItems: {
    btPosition: 3,
    items: rows(300, (i) => ({
      i64ItemID: `${9007199254740993n + BigInt(i)}`,
      dwBaseID: 700000 + i,
      btLocation: 3,
      btIndex: i,
      dwCount: 9 * i,
      nparm: 100,
    })),
  },
  stHeroBag: {
    cards: rows(200, (i) => ({
      cardid: 1000 + i,
      cardonlyid: i,
      lev: i,
      insqua: i % 9,
      breakskills: [{ itemid: 3, itemcount: 5 }],
    })),
  },
  stCretCharBase: {
    ...{ dwLevel: 80, i64MaxExp: 123456789, nNowHp: 99999, dwSvrTime: 1700000000, onlyid: 12345678901 },
    resinfos: rows(40, (i) => ({ restype: i, resvalue: i * 1e7 })),
  },
  stUserLoginRet: { arRoles: rows(50, (i) => ({ i64OnlyID: 1e10 + i, szName: `玩家名字${i}`, nOrigSvrID: 3 })) },
};

/** How long messages take to decode, against JSON.parse of the same data. */
export default async function benchCodec(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const messages = new Messages();
  messages.add(
    readdirSync(folder)
      .filter((file) => file.endsWith('.proto'))
      .map((file) => readFileSync(folder + file, 'utf8')),
  );
  return Object.entries(samples).map(([name, body]) => {
    const type = messages.find(`netData.${name}`)!;
    const bytes = encodeMessage(type, body);
    // Made from the decoded message, not from the sample: this way the text also holds the fields
    // at their defaults, and both sides build equally many.
    const text = JSON.stringify(decodeMessage(type, bytes));
    const ratio = compare(
      () => decodeMessage(type, bytes),
      () => JSON.parse(text),
    );
    // A ratio of 0.75 means three quarters of the time that JSON.parse takes.
    return { name: `decoding ${name} against JSON.parse`, ratio, goal: 0.75 };
  });
}

/** Of the best times: the machine has other work too. */
function compare(ours: () => unknown, theirs: () => unknown): number {
  let best = Number.POSITIVE_INFINITY;
  let other = Number.POSITIVE_INFINITY;
  // The two take turns, so that a slow spell of the machine meets both.
  for (let i = 0; i < 20; i++) {
    best = Math.min(best, time(ours));
    other = Math.min(other, time(theirs));
  }
  return best / other;
}

function time(run: () => unknown): number {
  const start = performance.now();
  // A single run would be too short for the clock.
  for (let i = 0; i < 200; i++) run();
  return performance.now() - start;
}

import type { pbEggDrawPos } from '#netData';
import { draw, event, oneOf, postOf, sample } from '#sample';
import { EGGS, EggAsk, isCleared, isRoundOver, LINES, waitsForRound, waitsInLine } from './eggBoard';

const TYPE = 74;
const BOARD = 200;
const HAMMER = 672080;
const FREE = 1;
/** The last row is harder: eggs from this one on take twice as many hammers. */
const HARD = 12;
const Ret = { DONE: 0, CLOSED: 1, SHORT: 2, CLEARED: 3, NOT_YET: 4, HAD: 5, FULL: 6 } as const;

/** Sixteen eggs a round: each holds a prize, and so do their lines and the round. */
export default sample((player) => {
  let round = 1;
  let free = FREE;
  let eggs: pbEggDrawPos[] = [];
  let outerawards: number[] = [];
  let roundawards: number[] = [];

  const run = event(player, TYPE, BOARD, {
    waits: () => free > 0 && !isCleared({ eggs }),
    over: () => {
      const items = [...lines().map(lineGift), ...rounds().map(roundGift)].join('|');
      const text = '蛋壳扫干净了。你砸出来还没领的，都随信送到。';
      if (items) postOf(player).send(player, { title: '欢乐砸蛋', text, items });
      [round, free, eggs, outerawards, roundawards] = [1, FREE, [], [], []];
    },
  });
  const rows = () => player.table('mydb_huanlezadan_tbl').filter((row) => row['活动主id|d'] === run.id);
  const state = () => ({ eggs, outerawards, round, roundawards });
  const lineGift = (line: number): string =>
    rows()
      .find((row) => row['轮数|d'] === round)
      ?.['外圈奖励|s'].split('|')[line] ?? '';
  const roundGift = (of: number): string => rows().find((row) => row['轮数|d'] === of)?.['轮数奖励|s'] ?? '';
  /** What can be claimed. */
  const lines = (): number[] => [...LINES.keys()].filter((line) => waitsInLine(state(), line) && lineGift(line));
  const rounds = (): number[] =>
    rows()
      .map((row) => row['轮数|d'])
      .filter((each) => roundGift(each) && waitsForRound(state(), each));
  const price = (): number => (eggs.length < HARD ? 1 : 2);

  const tell = (): void =>
    player.send('28.220', { ...state(), freetimes: free, itemid: HAMMER, cost: 1, smashnum: price() });
  const give = (items: string): number => {
    if (!player.hasRoomFor(items)) return Ret.FULL;
    player.award(items);
    return Ret.DONE;
  };

  const smash = (): { readonly ret: number; readonly prizes?: pbEggDrawPos[] } => {
    if (isCleared({ eggs })) return { ret: Ret.CLEARED };
    const chances = player.table('mydb_danzhong_tbl').map((row) => {
      const [item, count] = row['物品|s'].split('_').map(Number);
      return { item, count, weight: row['权重|d'] };
    });
    // Whatever it holds must fit: else a full bag would choose among the prizes.
    if (!chances.every(({ count, item }) => player.hasRoom(item, count))) return { ret: Ret.FULL };
    const { count: itemcount, item: itemid } = draw(chances, Math.random());
    if (free) free--;
    else if (!player.pay(`${HAMMER}_${price()}`)) return { ret: Ret.SHORT };
    const whole = Array.from({ length: EGGS }, (_, i) => i).filter((egg) => !eggs.some(({ pos }) => pos === egg));
    const hit = { pos: oneOf(whole), prize: { itemid, itemcount } };
    player.gain(`${itemid}_${itemcount}`);
    eggs = [...eggs, hit];
    player.did('pass25');
    return { ret: Ret.DONE, prizes: [hit] };
  };
  const claimLines = (wanted: readonly number[]): number => {
    if (!wanted.length) return Ret.NOT_YET;
    const ret = give(wanted.map(lineGift).join('|'));
    if (!ret) outerawards = [...outerawards, ...wanted];
    return ret;
  };
  const claimLine = (line: number): number => {
    if (outerawards.includes(line)) return Ret.HAD;
    return claimLines(lines().filter((each) => each === line));
  };
  const claimRound = (wanted: number): number => {
    if (roundawards.includes(wanted)) return Ret.HAD;
    if (!rounds().includes(wanted)) return Ret.NOT_YET;
    const ret = give(roundGift(wanted));
    if (!ret) roundawards = [...roundawards, wanted];
    return ret;
  };
  const next = (): number => {
    const isLast = !rows().some((row) => row['轮数|d'] === round + 1);
    if (isLast || !isRoundOver(state(), round) || outerawards.length < LINES.length) return Ret.NOT_YET;
    [round, eggs, outerawards] = [round + 1, [], []];
    return Ret.DONE;
  };
  const answer = (operate: number, pos: number): ReturnType<typeof smash> => {
    if (!run.id) return { ret: Ret.CLOSED };
    if (operate === EggAsk.SMASH) return smash();
    if (operate === EggAsk.LINE) return { ret: claimLine(pos) };
    if (operate === EggAsk.ROUND) return { ret: claimRound(pos) };
    if (operate === EggAsk.ALL_LINES) return { ret: claimLines(lines()) };
    return { ret: operate === EggAsk.NEXT ? next() : Ret.NOT_YET };
  };

  return {
    opensWith: run,
    login: tell,
    newDay: () => {
      free = FREE;
      tell();
    },
    '28.221': ({ operate, pos }) => {
      const result = answer(operate, pos);
      tell();
      player.send('28.221', { operate, pos, ...result });
    },
  };
});

import type { Answer } from '#game';
import { Coin } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Player, Row } from '../Player';
import { ofEach } from '../players/ofEach';
import type { Chance } from './draw';

export type Pool = Row<'mydb_lotterycontrol_tbl'>;
type State = Partial<Answer<'3.64'>>;

/** Why a draw was refused, as "3.63" tells it. */
export const DrawRefusal = { CLOSED: 1, NO_ITEMS: 2, NO_JADE: 3, NO_PLACE: 4, CAPPED: 5, OVER: 7 } as const;
const TEN_PRICE = 79; // 鸣钟十连的鸣玉
/** What money buys besides draws, and how much of it comes with each. */
const GIFT = [483, 484]; // 鸣钟附赠的道具、鸣钟每次附赠的数量
/** The same for wishes. */
const WISHED_GIFT = [1314, 1315]; // 自选鸣钟附赠的道具、自选鸣钟每次附赠的数量
const WISHED = 49;
const HERO = 7;

const partsOf = ofEach((): (() => State)[] => []);

/** Adds to what "3.64" tells of all draws at once. */
export function tellsOfDraws(player: Player, part: () => State): void {
  partsOf(player).push(part);
}

/** The client forgets what one message leaves out, so it always holds all. */
export function tellDraws(player: Player): void {
  const states = partsOf(player).map((part) => part());
  const all = <T>(listOf: (state: State) => readonly T[] | undefined): T[] =>
    states.flatMap((state) => [...(listOf(state) ?? [])]);
  player.send('3.64', {
    ...Object.assign({}, ...states),
    infos: all(({ infos }) => infos),
    limittimes: all(({ limittimes }) => limittimes),
    loopprizes: all(({ loopprizes }) => loopprizes),
  });
}

export const poolOf = (player: Player, type: number): Pool | undefined =>
  player.table('mydb_lotterycontrol_tbl').find((row) => row['召唤类型|d'] === type);

/** What a pool gives, by the table of odds. */
export const chancesOf = (player: Player, type: number): Chance[] =>
  player
    .table('mydb_zhjiangliyulan_tbl')
    .filter((row) => row['抽卡类型|d'] === type)
    .map((row) => ({ item: row['道具ID|d'], count: row['道具数量|d'], weight: row['概率|d'] }));

export const priceOf = (pool: Pool) => {
  const [item = 0, each = 0] = pool['道具消耗|s'].split('_').map(Number);
  const [coin = 0, price = 0] = pool['资源消耗|s'].split('_').map(Number);
  return { item, each, coin, price };
};

/** What money buys where draws come as a gift. */
export const boughtWith = (player: Player, draws: number, isWished = false): string => {
  const [item, amount] = (isWished ? WISHED_GIFT : GIFT).map((id) => player.setting(id));
  return `${item}_${amount * draws}`;
};

/** Items pay first, then money, which brings a gift as well. Many at once are cheaper, even if there is room for one only. 0 is success. */
export function payDraws(player: Player, pool: Pool, draws: number, isBatch = draws > 1): number {
  const { coin, each, item, price } = priceOf(pool);
  if (item && player.pay(`${item}_${each * draws}`)) return 0;
  if (!coin) return DrawRefusal.NO_ITEMS;
  const type = pool['召唤类型|d'];
  // The price for ten is in jade: points and friendship have none.
  const isCheaper = coin === Coin.JADE && type !== WISHED && isBatch;
  const cost = isCheaper ? (player.setting(TEN_PRICE) / 10) * draws : price * draws;
  if (!player.pay(`${coin}_${cost}`)) return coin === Coin.JADE ? DrawRefusal.NO_JADE : DrawRefusal.NO_ITEMS;
  if (item) player.gain(boughtWith(player, draws, type === WISHED));
  return 0;
}

export const refuseDraw = (player: Player, code: number): void => player.result('3.63', code);

/** Gives what was drawn. Common heroes whom the player doesn't want go at once, and count as sent away by hand. */
export function giveDrawn(player: Player, prizes: readonly Chance[], autosacrifice: boolean): void {
  let gone = 0;
  for (const { count, item } of prizes) {
    const instead = autosacrifice && resolved(player, item);
    if (instead) gone++;
    player.gain(instead || `${item}_${count}`);
  }
  if (gone) player.did('heroResolve', gone);
}

/** What is given in place of a common hero; '' for all else. */
function resolved(player: Player, item: number): string {
  const thing = player.row('mydb_item_base_tbl_utf8', item);
  const isCommon = thing?.['type|d'] === HERO && thing['quality|d'] === 0;
  return (isCommon && player.row('mydb_cardobj_tbl', Number(thing['pic|s']))?.['拆分获得道具|s']) || '';
}

/** Tells "3.63" what came of draws. */
export const drawnFrom = (type: number, draws: number, prizes: readonly Chance[], isBatch = false) => ({
  maincmd: 3,
  subcmd: 63,
  code: 0,
  parm1: type,
  parm2: draws === 1 ? 1 : 0,
  parm3: isBatch ? 2 : 0,
  erritems: prizes.map(({ item }) => item),
  deleteitems: prizes.map(({ count }) => count),
});

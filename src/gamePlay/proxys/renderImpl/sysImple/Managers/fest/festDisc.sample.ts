/*
 * Plays the server's side of the wheel. A request of type 28.118 either fills the pool with the
 * player's choice or draws from it; the result goes back under the same number, followed by the
 * whole state as 28.119. The pool is shared by both paths: it must be empty to choose and filled
 * to draw, and winning the big prize or the end of the event empties it. Counts, free draws and
 * payment are left to the lottery.
 */
import { event, Lottery, sample } from '#sample';
import { DRAW_ITEM, SURE_AFTER, Tier, tierWeights } from './discRing';

const FEST = 11;
const WHEEL = 87;
const CHOOSE = 0;
const Refusal = { CLOSED: 1, SHORT: 2, FOREIGN: 3, COUNT: 4, EMPTY: 5, CHOSEN: 6, FULL: 7 } as const;

interface Prize {
  readonly item: number;
  readonly count: number;
  readonly type: number;
  /** Prizes of the upper tiers come once. */
  isGone: boolean;
}

/** A wheel with twelve prizes of the player's choice. With the big one, the next twelve can be chosen. */
export default sample((player) => {
  const tiers = player.table('mydb_caipanjiangchi_tbl');
  let pool: Prize[] = [];
  const chanceOf = ({ count, item, type }: Prize) => ({ item, count, weight: tierWeights[type] });
  const lottery = new Lottery(player, {
    item: player.setting(DRAW_ITEM),
    free: 1,
    // A function rather than a list, so that a draw sees the pool as the one before it left it.
    chances: () => pool.filter(({ isGone }) => !isGone).map(chanceOf),
    sure: () => ({
      after: player.setting(SURE_AFTER),
      prizes: pool.filter(({ isGone, type }) => !isGone && type === Tier.BIG).map(chanceOf),
    }),
  });
  // Its callbacks use tell, which is assigned further down, so they may run only after this setup
  // is complete.
  const run = event(player, FEST, WHEEL, {
    count: () => lottery.count,
    waits: () => lottery.hasFree,
    over: () => {
      lottery.over();
      pool = [];
      tell();
    },
  });
  const tell = (): void =>
    player.send('28.119', {
      times: lottery.since,
      timestotal: lottery.count,
      freenum: lottery.free,
      poolready: pool.length > 0,
      items: pool.map(({ count, isGone, item, type }) => ({ itemid: item, itemcount: count, type, exist: isGone })),
    });
  const answer = (errcode: number, drawn: readonly Pick<Prize, 'count' | 'item'>[] = []): void =>
    player.send('28.118', { errcode, itemret: drawn.map(({ count, item }) => ({ itemid: item, itemcount: count })) });

  // Returns 0 or the reason for refusing, and touches the pool only when all checks have passed.
  const choose = (wanted: readonly Pick<Prize, 'count' | 'item' | 'type'>[]): number => {
    if (pool.length) return Refusal.CHOSEN;
    const isOffered = ({ count, item, type }: (typeof wanted)[number]): boolean =>
      tiers.some((tier) => tier['奖池类型|d'] === type && tier['奖池|s'].split('|').includes(`${item}_${count}`));
    if (!wanted.every(isOffered)) return Refusal.FOREIGN;
    // Two equal entries shrink the set: twelve wishes with one repeated leave eleven keys and are
    // refused, even if the counts per tier are right.
    const different = new Set(wanted.map(({ count, item, type }) => `${type}_${item}_${count}`));
    const isWhole = tiers.every(
      (tier) => wanted.filter(({ type }) => type === tier['奖池类型|d']).length === tier['可选奖励数量|d'],
    );
    if (!isWhole || different.size < wanted.length) return Refusal.COUNT;
    pool = wanted.map(({ count, item, type }) => ({ count, item, type, isGone: false }));
    return 0;
  };

  const isWon = (): boolean => pool.some(({ isGone, type }) => isGone && type === Tier.BIG);

  /** One after the other, as what has gone comes no more. The big prize ends it: cords that are left wait for the next twelve. */
  const draw = (draws: number): void => {
    if (!pool.length) {
      answer(Refusal.EMPTY);
      return;
    }
    // Only a single draw can be free; ten at once are paid for in full even while a free one is
    // left.
    const isFree = draws === 1 && lottery.hasFree;
    // The cords for all draws must be there beforehand, but they are paid one draw at a time. If
    // the eighth of ten brings the big prize, two cords remain.
    if (!isFree && player.count(player.setting(DRAW_ITEM)) < draws) {
      answer(Refusal.SHORT);
      return;
    }
    const drawn: Pick<Prize, 'count' | 'item'>[] = [];
    for (let i = 0; i < draws && !isWon(); i++)
      for (const prize of lottery.draw(1, isFree ? 'free' : 'item').prizes) {
        drawn.push(prize);
        const from = pool.find(({ count, isGone, item }) => !isGone && item === prize.item && count === prize.count);
        // Normal prizes are never marked as gone, so they can be drawn again and the pool doesn't
        // run dry of them.
        if (from && from.type !== Tier.NORMAL) from.isGone = true;
      }
    answer(drawn.length ? 0 : Refusal.FULL, drawn);
    // Emptied only after the loop, as isWon needs the marks in the pool to stop it.
    if (isWon()) pool = [];
  };

  return {
    opensWith: run,
    login: tell,
    newDay: () => {
      lottery.newDay();
      tell();
    },
    '28.118': ({ cjtype, items, optype }) => {
      // Whatever the outcome, refusals included, the state is sent after the answer.
      if (!run.id) answer(Refusal.CLOSED);
      else if (optype === CHOOSE)
        answer(choose(items.map(({ itemcount, itemid, type }) => ({ item: itemid, count: Number(itemcount), type }))));
      else draw(cjtype ? 10 : 1);
      tell();
    },
  };
});

/*
 * Plays the server's side of the event in memory for one player: it counts jade spent and bought,
 * decides which rewards are within reach and answers each 28.65 request with a code from Ret. What
 * is due is worked out anew from spent, bought and claimed on every call, so only those counters
 * have to be kept right. Spending, paying and requests change them and then send the whole state
 * as 28.64 through tell.
 */
import { event, fenOf, postOf, sample } from '#sample';
import { MOST_RESETS, Operation, Reward, resetsEarned } from './luckGodRules';

const TYPE = 19;
const TAB = 193;
const NEED = 67020001; // 神话赏要求的充值鸣玉
/** Fen of a piece of jade. */
const FEN = 10;
const Ret = {
  CLAIMED: 0,
  RESET: 1,
  CLOSED: 2,
  TOO_LITTLE: 3,
  NOT_PAID: 4,
  HAD: 5,
  NO_RESET: 6,
  FULL: 7,
  ERROR: 8,
  NOT_ALL: 9,
  HIDDEN: 10,
  NOTHING: 11,
} as const;

/** Gives for the jade that is spent while the event runs. */
export default sample((player) => {
  let spent = 0;
  let bought = 0;
  let resets = 0;
  let claimed: number[] = [];
  /** Rewards reached before a reset that still wait for jade to be bought. */
  let kept = '';

  const run = event(player, TYPE, TAB, {
    waits: () => due().length > 0,
    over: () => {
      // Worked out before the counters are cleared, since due reads them. Rewards that are still
      // hidden are not part of this letter.
      const items = due()
        .map((row) => row['奖励|s'])
        .join('|');
      const text = '财神走得急，你还没领的赏，托信送到。';
      if (items) postOf(player).send(player, { title: '财神到', text, items });
      [spent, bought, resets, claimed, kept] = [0, 0, 0, [], ''];
    },
  });
  const rows = () => player.table('mydb_caishen_tbl').filter((row) => row['活动主id|d'] === run.id);
  type Tier = ReturnType<typeof rows>[number];
  // Ordinary rewards pass at once; the others need bought to reach the setting, however much was
  // spent.
  const isShown = (row: Tier): boolean => row['类型|d'] !== Reward.MYTH || bought >= player.setting(NEED);
  const reached = (): Tier[] =>
    rows().filter((row) => row['需要消耗元宝|d'] <= spent && !claimed.includes(row['索引|d']));
  const due = (): Tier[] => reached().filter(isShown);
  /** What waits for jade to be bought. */
  const hidden = (): string[] =>
    reached()
      .filter((row) => !isShown(row))
      .map((row) => row['奖励|s']);

  const tell = (): void => {
    if (!run.id) return;
    player.send('28.64', {
      version: run.begintime,
      rechargeyb: bought,
      costyb: spent,
      resettimes: resets,
      gotprizes: claimed,
      showhidereward: bought >= player.setting(NEED),
    });
  };

  const give = (tiers: readonly Tier[]): number => {
    const items = tiers.map((row) => row['奖励|s']).join('|');
    // All or nothing: if the joined items do not fit, no tier is marked as claimed and none is
    // awarded.
    if (!player.hasRoomFor(items)) return Ret.FULL;
    claimed = [...claimed, ...tiers.map((row) => row['索引|d'])];
    player.award(items);
    return Ret.CLAIMED;
  };
  const claim = (id: number): number => {
    const row = rows().find((each) => each['索引|d'] === id);
    if (!row) return Ret.ERROR;
    if (claimed.includes(id)) return Ret.HAD;
    if (!isShown(row)) return Ret.HIDDEN;
    return row['需要消耗元宝|d'] > spent ? Ret.TOO_LITTLE : give([row]);
  };
  // All ordinary rewards must be claimed first, so spent is at least the dearest of them and
  // cannot fall below zero: with 17000 spent and 16000 asked for the last, 1000 remain.
  const reset = (): number => {
    const most = player.setting(MOST_RESETS);
    const ordinary = rows().filter((row) => row['类型|d'] === Reward.ORDINARY);
    if (resets >= most) return Ret.NO_RESET;
    if (due().length || !ordinary.every((row) => claimed.includes(row['索引|d']))) return Ret.NOT_ALL;
    if (resets >= resetsEarned(bought, most)) return Ret.NOT_PAID;
    resets++;
    // Must come before spent and claimed change, because hidden reads both.
    kept = [kept, ...hidden()].filter(Boolean).join('|');
    // What was spent beyond the last reward counts on.
    spent -= Math.max(...ordinary.map((row) => row['需要消耗元宝|d']));
    claimed = [];
    return Ret.RESET;
  };
  const answer = (opttype: number, prizeindex: number): number => {
    if (!run.id) return Ret.CLOSED;
    if (opttype === Operation.CLAIM) return claim(prizeindex);
    if (opttype === Operation.RESET) return reset();
    if (opttype !== Operation.CLAIM_ALL) return Ret.ERROR;
    return due().length ? give(due()) : Ret.NOTHING;
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    did: (what, count) => {
      if (what !== 'costYb' || !run.id) return;
      spent += count;
      tell();
    },
    // Offered only while the event is ending, with the price still missing: 500 pieces short make
    // 5000 fen.
    lacks: () =>
      (run.isEnding ? [kept, ...hidden()] : [])
        .filter(Boolean)
        .map((items) => ({ fen: (player.setting(NEED) - bought) * FEN, items })),
    paid: (recharge, _, ordered) => {
      // An order from before the event began does not count, even when it is paid later.
      if (!run.id || ordered < run.begintime) return;
      bought += fenOf(player, recharge) / FEN;
      if (bought >= player.setting(NEED)) {
        postOf(player).sendUnclaimed(player, '神话赏', kept);
        kept = '';
      }
      tell();
    },
    '28.65': ({ opttype, prizeindex }) => {
      const code = answer(opttype, prizeindex);
      // The state goes out before the code, also after a refusal, so the client has the new
      // figures when the result arrives.
      tell();
      player.result('28.65', code);
    },
  };
});

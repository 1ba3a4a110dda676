/*
 * Plays the server's part for two passes, one for a player's first 15 days and one that follows an
 * event. Logins are reported as progress for both, new heroes raise the counts, and a payment
 * unlocks the gifts. The first pass's counts and claims are sent at login, on a new day, and after
 * a new hero or a claim. What was paid for but left unclaimed is mailed after the first days.
 */
import { event, postOf, sample } from '#sample';

/** Results of "17.6". */
const Ret = {
  DONE: 0,
  NOT_YET: 1,
  HAD: 2,
  NOT_PAID: 3,
} as const;
const ALONE = 0;
const SUB_TYPE = 15;
/** The passes. */
const Pass = { AGAIN: 15, FIRST: 18 } as const;
const DAYS = 15;
const CLAIM = 1;
const HEROES = 510_000;

/** Counts days of logins for both passes, and the heroes that a player meets. */
export default sample((player) => {
  const met = new Map<number, number>();
  /** Since the event began: it comes again, and the heroes must, too. */
  const metAgain = new Map<number, number>();
  const known = new Set<number>();
  const got = new Set<number>();
  const rows = player.table('mydb_baichouhaoli_tbl');
  const tracks = player.table('mydb_ZhanLing_tbl');
  const paid = new Set<number>();
  // The pass that a purchase belongs to, or undefined when the track table does not know the
  // purchase.
  const kindOf = (recharge: number) => tracks.find((row) => row['充值类型id|d'] === recharge)?.['战令类型|d'];
  const hasPaid = (kind: number): boolean => paid.has(kind);
  const again = event(player, ALONE, SUB_TYPE, {
    count: (item) => metAgain.get(item['关键字2|d']) ?? 0,
    // No count reaches infinity, so an unpaid gift stays out of reach however many heroes were
    // met.
    need: (item) => (hasPaid(Pass.AGAIN) ? item['关键字1|d'] : Number.POSITIVE_INFINITY),
    over: () => {
      paid.delete(Pass.AGAIN);
      metAgain.clear();
    },
  });
  const begun = player.today;
  // The first day is 1. Day 15 is the last; on day 16 tell sends 0, which closes the pass for the
  // client.
  const day = (): number => player.today - begun + 1;
  const tell = () => {
    const gothero = [...met].map(([itemid, itemcount]) => ({ itemid, itemcount }));
    const nday = day() <= DAYS ? day() : 0;
    player.send('30.14', { nday, nResetTime: player.beginOf(begun + DAYS), gothero });
    player.send('17.7', { day: nday, infos: [...got].map((itemid) => ({ itemid, itemcount: 1 })) });
  };
  const isReached = (row: (typeof rows)[number]): boolean => (met.get(row['条件1|d']) ?? 0) >= row['条件2|d'];
  /** What was paid for and never claimed when the first days are over. */
  const mailRest = (): void => {
    if (day() <= DAYS || !hasPaid(Pass.FIRST)) return;
    // Taking the payment back makes this happen once: on the next new day the check above already
    // ends it.
    paid.delete(Pass.FIRST);
    const left = rows.filter((row) => isReached(row) && !got.has(row['序号|d']));
    const { '战令名称|s': title } = tracks.find((row) => row['战令类型|d'] === Pass.FIRST)!;
    postOf(player).sendUnclaimed(player, title, left.map((row) => row['奖励|s']).join('|'));
  };
  const claim = (index: number): number => {
    const row = rows.find((each) => each['序号|d'] === index);
    // An unknown index, a pass that is over and a count too low all give the same answer, before
    // payment is looked at.
    if (!row || day() > DAYS || !isReached(row)) return Ret.NOT_YET;
    if (!hasPaid(Pass.FIRST)) return Ret.NOT_PAID;
    if (got.has(index)) return Ret.HAD;
    got.add(index);
    player.award(row['奖励|s']);
    return Ret.DONE;
  };
  return {
    login: tell,
    newDay: () => {
      mailRest();
      tell();
    },
    did: (what) => {
      if (what !== 'login') return;
      if (again.id) player.did(`pass${Pass.AGAIN}`);
      if (day() <= DAYS) player.did(`pass${Pass.FIRST}`);
    },
    heroChanged: ({ cardid, cardonlyid }) => {
      // A hero already counted may be reported again with a change; each cardonlyid counts once.
      if (known.has(cardonlyid)) return;
      known.add(cardonlyid);
      // The last two digits of the card id are dropped: 12345 gives 510,123, so cards that differ
      // only there count as the same hero.
      const item = HEROES + Math.floor(cardid / 100);
      for (const counts of again.id ? [met, metAgain] : [met]) counts.set(item, (counts.get(item) ?? 0) + 1);
      tell();
    },
    sells: (recharge) => {
      const kind = kindOf(recharge);
      if (kind === Pass.FIRST) {
        // Nothing can have been claimed before the payment, so all gifts reached so far are what
        // the purchase brings at once.
        const items = rows.filter(isReached).map((row) => row['奖励|s']);
        return day() <= DAYS && { until: player.beginOf(begun + DAYS), items: items.join('|') };
      }
      // Purchases that belong to neither pass are not held back here.
      if (kind !== Pass.AGAIN) return true;
      // Compares with the row's own number, since the need given to the event is infinite until
      // the pass is paid. This met is a list of rows and hides the map of the same name.
      const met = again.items.filter((item) => again.countOf(item) >= item['关键字1|d']);
      return { until: again.endtime, items: met.map((item) => item['奖励物品（战）|s']).join('|') };
    },
    paid: (recharge) => {
      const kind = kindOf(recharge);
      if (kind) paid.add(kind);
    },
    '17.6': ({ index, operate }) => {
      const errcode = operate === CLAIM ? claim(index) : Ret.NOT_YET;
      player.send('17.6', { operate, index, errcode });
      // The answer alone does not carry the list of claimed gifts, so a success is followed by a
      // fresh one.
      if (errcode === Ret.DONE) tell();
    },
  };
});

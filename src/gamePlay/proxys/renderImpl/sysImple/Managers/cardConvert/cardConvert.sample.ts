/*
 * Plays the server's side of the conversion event for a sample player. A request passes through
 * `convert`, which checks it, takes payment and heroes and gives the new one; the result and the
 * counts are then sent back. `done` holds the counts until the event is over.
 */
import type { DutyCode } from '#sample';
import { busyCode, Duty, dutyOf, event, Investment, numbers, sample } from '#sample';

const LIMIT = 2;
const CONVERT = 95;
const Refusal = {
  CLOSED: 1,
  TOO_FEW: 2,
  USED_UP: 3,
  WRONG: 4,
  NO_HERO: 10,
  UNKNOWN: 11,
  SAME: 16,
} as const;
const duties: Readonly<Partial<Record<DutyCode, number>>> = {
  [Duty.EXCHANGED]: 5,
  [Duty.DEPUTY]: 6,
  [Duty.LENT]: 7,
  [Duty.LOCKED]: 8,
  [Duty.IN_TEAM]: 9,
  [Duty.IN_ALTAR]: 17,
  [Duty.HAS_PET]: 18,
  [Duty.LINKED]: 19,
  [Duty.AT_HOME]: 20,
};

/** Takes heroes and gives another one, each as often as its row says. */
export default sample((player) => {
  const invested = new Investment(player);
  const done = new Map<number, number>();
  // When it comes again, all can be done anew.
  const over = (): void => {
    done.clear();
    tell();
  };
  const run = event(player, LIMIT, CONVERT, { over });
  const tell = (): void =>
    player.send('28.124', { infos: Array.from(done, ([itemid, itemcount]) => ({ itemid, itemcount })), ver: 1 });

  // Gives 0 or another falsy value when the hero may be given. Duties without a code in `duties`
  // get theirs from `busyCode`.
  const refusalOf = (id: number, forms: readonly number[]): number => {
    const hero = player.heroes.get(id);
    if (!hero) return Refusal.NO_HERO;
    if (!forms.includes(hero.cardid)) return Refusal.WRONG;
    const duty = dutyOf(player, id, 'exchange');
    return duty && (duties[duty] ?? busyCode(player, [id], 'exchange'));
  };

  const convert = (type: number, given: readonly number[]): number => {
    const row = player.row('mydb_yingxiongduihuan_tbl', type);
    if (!run.id) return Refusal.CLOSED;
    if (!row) return Refusal.UNKNOWN;
    if ((done.get(type) ?? 0) >= row['可兑换次数|d']) return Refusal.USED_UP;
    // An empty second range is dropped, so such a row asks for one hero and the second id is
    // ignored.
    const ranges = [row['兑换可选英雄范围1|s'], row['兑换可选英雄范围2|s']].filter(Boolean);
    const heroes = given.slice(0, ranges.length);
    // The same hero given twice makes a set of 1, less than 2 ranges, and is refused.
    if (new Set(heroes).size < ranges.length) return Refusal.SAME;
    const refusal = ranges
      .map((range, i) =>
        refusalOf(
          heroes[i],
          numbers(range).map(([form]) => form),
        ),
      )
      .find(Boolean);
    if (refusal) return refusal;
    // Payment comes after the checks above and before the heroes are used up, so a player who
    // cannot pay keeps them.
    if (!player.pay(row['固定所需兑换材料|s'])) return Refusal.TOO_FEW;
    const returned = invested.useUp(heroes);
    done.set(type, (done.get(type) ?? 0) + 1);
    player.send('28.43', { infos: [...player.gain(row['目标兑换英雄|s']), ...returned] });
    return 0;
  };

  return {
    opensWith: run,
    login: tell,
    '28.123': ({ cardonlyidone, cardonlyidtwo, type }) => {
      const errcode = convert(type, [cardonlyidone, cardonlyidtwo]);
      // The result goes out before the counts, so the client has dropped its used choices when the
      // counts make it redraw.
      player.send('28.123', { cardonlyidone, cardonlyidtwo, type, errcode });
      tell();
    },
  };
});

/*
 * Plays the server's part for the beauties: it answers 2.136 and follows the player's logins, days
 * and deeds. BeautyCare and BeautyOutings work on the one BeautyCircle, and their operations
 * return a code, 0 for success. After a success the changed data is told first, then the code.
 */
import type { stBaseItemInfo } from '#netData';
import type { Player } from '#sample';
import { sample } from '#sample';
import { BeautyOper, BeautyRet } from './beautyRules';
import { BeautyCare } from './circle/BeautyCare';
import type { Beauty } from './circle/BeautyCircle';
import { BeautyCircle } from './circle/BeautyCircle';
import { BeautyOutings } from './circle/BeautyOutings';

type Asked = {
  readonly parm1: number;
  readonly parm2: number;
  readonly parm3: number;
  readonly targetonlyid: Player['id'];
  readonly items: readonly stBaseItemInfo[];
};

/** Tasks befriend beauties, gifts win their favour; then they go on outings and accompany line-ups. */
export default sample((player) => {
  const circle = new BeautyCircle(player);
  const care = new BeautyCare(player, circle);
  const outings = new BeautyOutings(player, circle);
  const operations: Readonly<Record<number, (beauty: Beauty, asked: Asked) => number>> = {
    [BeautyOper.CLAIM]: (beauty, { parm2 }) => care.claim(beauty, parm2),
    [BeautyOper.GIVE]: (beauty, { items }) => care.present(beauty, items),
    [BeautyOper.GROW]: (beauty, { parm2 }) => care.grow(beauty, parm2),
    [BeautyOper.SEND]: (beauty, { parm2 }) => outings.sendOut(beauty, parm2),
    [BeautyOper.WELCOME]: (beauty) => outings.welcome(beauty),
  };
  return {
    opensWith: 110, // 佳人
    begin: (level) => circle.beginAt(level),
    login: () => {
      // Outings are brought up to date first, so that the login tells their present state.
      for (const beauty of circle.beauties) outings.follow(beauty);
      circle.tell(circle.beauties, true);
    },
    newDay: () => outings.startDay(),
    passes: () => {
      // The filter also does the work: follow runs for each beauty, and those it reports as
      // changed are told.
      const changed = circle.beauties.filter((beauty) => outings.follow(beauty));
      if (changed.length) circle.tell(changed);
    },
    did: (what) => circle.count(what),
    accompanies: (plan) => care.accompanies(plan),
    '2.136': (asked) => {
      const { parm1, parm2, parm3, targetonlyid, theoptype } = asked;
      // LIST, VISIT and PLAN do not name a beauty in parm1, so they are settled before
      // circle.find; for PLAN it is the number of the plan.
      if (theoptype === BeautyOper.LIST) return outings.tellVisits();
      if (theoptype === BeautyOper.VISIT) return player.result('2.136', outings.visit(targetonlyid));
      if (theoptype === BeautyOper.PLAN) {
        const code = care.setPlan(parm1, parm2, parm3);
        if (!code) circle.tell([], true);
        return player.result('2.136', code);
      }
      const beauty = circle.find(parm1);
      // An unknown beauty or operation gives undefined and so UNKNOWN, while a code of 0 passes
      // through ??. A 0 therefore proves that the beauty exists, which the next line relies on.
      const code = (beauty && operations[theoptype]?.(beauty, asked)) ?? BeautyRet.UNKNOWN;
      if (!code) circle.tell([beauty!]);
      player.result('2.136', code);
    },
  };
});

/*
 * Plays the server's part of the farm: it answers request 2.78 through `Beds`, which holds the
 * rules and the state. `Beds` returns a code, with 0 for success, or the harvested items as text.
 * On success the full state goes out as 2.77 before the answer 2.79; a refusal sends the answer
 * alone. Time, a new day and the player's level or VIP rank also change the beds, and the state is
 * then sent without a request.
 */
import { Chore, sample } from '#sample';
import { Beds } from './Beds';
import { FarmReqType } from './FarmReqType';
import { AT_ONCE, doesAtOnce } from './farmRules';

const FUNCTION = 77;
const FOR_ALL: readonly number[] = [FarmReqType.ALL_GET, FarmReqType.ALL_UP, FarmReqType.ALL_SOW];

/** Beds on which seeds are sown, harvested and sown again when the earth has rested. */
export default sample((player) => {
  const beds = new Beds(player);
  // Without a row the farm counts as open from level 0.
  const opensAt = player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;
  const mayDoAll = (): boolean => {
    const row = player.row('mydb_FunctionOpen_tbl', AT_ONCE)!;
    const needed = { level: row['开启等级|d'], day: row['开服天数|d'], vip: row['VIP开启等级|d'] };
    return doesAtOnce(needed, { level: player.level, day: player.serverDay, vip: player.vip.level });
  };
  const tell = () => player.send('2.77', beds.state);
  /** The same things come as one. */
  const gather = (plots: readonly number[]): string => {
    const sums = new Map<string, number>();
    for (const plot of plots) {
      // A refused harvest is a bare number without "_", so `count` is missing and the plot is
      // skipped. Two harvests of "7_100" come out as "7_200".
      const [item, count] = String(beds.harvest(plot)).split('_');
      if (count) sums.set(item, (sums.get(item) ?? 0) + Number(count));
    }
    return [...sums].map(([item, count]) => `${item}_${count}`).join('|');
  };
  return {
    opensWith: FUNCTION,
    needs: {
      '2.78': ({ querytype }) => (FOR_ALL.includes(querytype) && !mayDoAll() ? AT_ONCE : null),
    },
    login: () => {
      beds.clear();
      // Both steps come before `tell`, so a login sends one state with everything that happened
      // meanwhile.
      beds.passes();
      tell();
    },
    dayEnds: () => beds.dayEnds(),
    newDay: () => {
      beds.newDay();
      tell();
    },
    passes: () => {
      if (beds.passes()) tell();
    },
    did: (what) => {
      if ((what === 'roleLevel' || what === 'vipLevel') && beds.clear()) tell();
    },
    assists: (chore) => {
      if (chore !== Chore.FARM || player.level < opensAt) return undefined;
      const items = gather(beds.ripe);
      tell();
      // The items are handed to the caller and not awarded here.
      return items || undefined;
    },
    '2.78': ({ parm1, parm2, parm3, parm5, parm6, querytype }) => {
      const answer = (thecode: number, more = {}) => {
        // The state goes ahead: what the result shows grows out of it.
        if (!thecode) tell();
        player.send('2.79', { thecode, querytype, ...more });
      };
      switch (querytype) {
        case FarmReqType.UP_SEED:
          // Plot 0 stands for the seed as raised for sowing now; `UP_PRE_SEED` names a real plot.
          return answer(beds.raise(0, parm1), { parm1, parm2: beds.qualityOf(0, parm1) });
        case FarmReqType.SOW_SEED:
          // The quality that the client sends in `parm2` is left aside; the beds know what was
          // raised.
          return answer(beds.sow(parm3, parm1));
        case FarmReqType.GET_RWD: {
          const items = beds.harvest(parm1);
          // A number is a refusal, text is the harvest.
          if (typeof items === 'number') return answer(items);
          const [got] = player.gain(items);
          return answer(0, { parm1, parm2: got?.itemid, parm3: Number(got?.itemcount ?? 0) });
        }
        case FarmReqType.RESET_CD:
          return answer(beds.endRest(parm1));
        case FarmReqType.UP_LAND:
          return answer(beds.improve(parm1));
        case FarmReqType.UP_PRE_SEED:
          return answer(beds.raise(parm1, parm2), { parm1, parm2, parm3: beds.qualityOf(parm1, parm2) });
        case FarmReqType.PRE_SEED:
          return answer(beds.sowNext(parm1, parm2));
        case FarmReqType.CANCEL_PRE:
          return answer(beds.cancelNext(parm1));
        case FarmReqType.ALL_GET: {
          const items = gather(beds.ripe);
          if (items) player.award(items);
          return answer(0);
        }
        case FarmReqType.ALL_UP:
          // The seed comes in `parm5` when raising is included, and in `parm6` when it isn't.
          return answer(beds.sowAll(parm5, true));
        case FarmReqType.ALL_SOW:
          return answer(beds.sowAll(parm6, false));
      }
    },
  };
});

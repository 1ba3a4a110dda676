/*
 * Plays the server's part for funds, with the bought phases kept in `bought`. The hooks `sells`
 * and `paid` handle a purchase and '13.32' a claim; `tell` sends the whole state as '50.31' at
 * login, on a new day and after each change, since the client replaces its list with it.
 */
import { isUnlocked, sample } from '#sample';

const FUNCTION = 24;
/** Results of "13.32". */
const Ret = {
  DONE: 0,
  NOT_BOUGHT: 1,
  TOO_FEW: 2,
  CLAIMED: 3,
} as const;
/** What funds count, by their types. */
const COUNTED = ['', 'roleLevel', 'stagePass', 'towerFloor'] as const;

interface Phase {
  readonly type: number;
  readonly step: number;
  readonly claimed: Set<number>;
  /** The day of the last claim. */
  day: number;
}

/** A fund's next phase is sold when all of the one before is claimed. */
export default sample((player) => {
  const rows = player.table('mydb_jijin_tbl');
  const bought: Phase[] = [];
  const rowsOf = (type: number, step: number) =>
    rows.filter((row) => row['基金类型|d'] === type && row['阶段|d'] === step);
  const phaseOf = (type: number, step: number) => bought.find((phase) => phase.type === type && phase.step === step);
  // Claimed orders travel as bits: orders 1 and 3 become 0b1010.
  const tell = () =>
    player.send('50.31', {
      info: bought.map(({ claimed, day, step, type }) => ({
        type,
        step,
        nawardlog: [...claimed].reduce((bits, order) => bits | (1 << order), 0),
        todayget: day === player.today,
      })),
    });
  const isFinished = (type: number, step: number): boolean => {
    const phase = phaseOf(type, step);
    // The day has to be over, too: a phase completed today doesn't yet release the next one.
    return !!phase && phase.day < player.today && phase.claimed.size === rowsOf(type, step).length;
  };
  const soldFor = (recharge: number) => rows.find((row) => row['充值档位id|d'] === recharge);
  return {
    opensWith: FUNCTION,
    login: tell,
    newDay: tell,
    // A recharge that belongs to no fund isn't refused here. For a fund, step 2 needs step 1
    // finished, and a phase already bought isn't sold again.
    sells: (recharge) => {
      const row = soldFor(recharge);
      if (!row) return true;
      const type = row['基金类型|d'];
      const step = row['阶段|d'];
      return isUnlocked(player, FUNCTION) && !phaseOf(type, step) && (step === 1 || isFinished(type, step - 1));
    },
    paid: (recharge) => {
      const row = soldFor(recharge);
      if (!row || phaseOf(row['基金类型|d'], row['阶段|d'])) return;
      // Day 0 stands for no claim yet, so `todayget` starts as false.
      bought.push({ type: row['基金类型|d'], step: row['阶段|d'], claimed: new Set(), day: 0 });
      tell();
    },
    '13.32': ({ order, step, type }) => {
      const phase = phaseOf(type, step);
      const row = rowsOf(type, step).find((each) => each['阶段奖励排序|d'] === order);
      // An order that the phase doesn't have gets this answer as well.
      if (!phase || !row) return player.result('13.32', Ret.NOT_BOUGHT);
      if (phase.claimed.has(order)) return player.result('13.32', Ret.CLAIMED);
      if (player.done(COUNTED[type]) < row['奖励领取条件|d']) return player.result('13.32', Ret.TOO_FEW);
      // Recorded only after all checks have passed, so a refused claim changes nothing.
      phase.claimed.add(order);
      phase.day = player.today;
      player.award(row['奖励|s']);
      player.result('13.32', Ret.DONE);
      tell();
    },
  };
});

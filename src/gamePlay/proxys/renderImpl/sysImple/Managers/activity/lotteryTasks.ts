import type { stThreeVal } from '#netData';
import { claimPlace } from '#src/game/orv/render/sysTools/utils/claims';

/** A row of a table of tasks beside a lottery. */
export interface LotteryTaskTpl {
  readonly index: number;
  readonly condition: number;
  readonly rwd: string;
  /** Leads to where it is done; 0 for none. */
  readonly skipId: number;
  /** What it counts. */
  readonly type?: string;
  readonly desc: string;
}

export interface LotteryTask {
  readonly tpl: LotteryTaskTpl;
  /** How far the player has come. */
  readonly condition: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** As the server counts them: those that can be claimed come first, claimed ones last. */
export function lotteryTasks(rows: readonly LotteryTaskTpl[], states: readonly stThreeVal[]): readonly LotteryTask[] {
  return rows
    .map((tpl) => {
      const { val2 = 0, val3: condition = 0 } = states.find(({ val1 }) => val1 === tpl.index) ?? {};
      return { tpl, condition, canGet: condition >= tpl.condition, hasGet: val2 !== 0 };
    })
    .sort((a, b) => claimPlace(a) - claimPlace(b));
}

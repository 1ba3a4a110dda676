import type { stQueryDetailOAInfo_RET } from '#netData';
import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import type { ActivitySubTpl } from './ActivitySubTpl';
import type { DrawTarget } from './CardTableRwdBox';

export interface DrawRound {
  /** From 1 on. */
  readonly number: number;
  /** Draws of this round. */
  readonly count: number;
  readonly targets: readonly DrawTarget[];
  /** The first that isn't claimed, else the last. */
  readonly next: DrawTarget | undefined;
  /** Something can be claimed. */
  readonly waits: boolean;
}

/** What so many draws of an event bring, by its rows. Who has claimed all of them begins again. */
export function drawRoundOf(
  tpls: readonly ActivitySubTpl[],
  info: Pick<stQueryDetailOAInfo_RET, 'awardedBit' | 'loopVal'> | null,
  draws: number,
): DrawRound {
  const { awardedBit = 0, loopVal = 0 } = info ?? {};
  const count = draws - loopVal * (tpls.at(-1)?.param1 ?? 0);
  const targets = tpls.map((tpl) => ({
    ...readItemTemplate(VCus.splitAsObj(tpl, tpl.rwd0)),
    mainID: tpl.mainID,
    subID: tpl.subID,
    count: tpl.param1,
    canGet: count >= tpl.param1,
    hasGet: ((awardedBit >>> (tpl.subID - 1)) & 1) === 1,
  }));
  return {
    count,
    targets,
    number: loopVal + 1,
    next: targets.find(({ hasGet }) => !hasGet) ?? targets.at(-1),
    waits: targets.some(canClaim),
  };
}

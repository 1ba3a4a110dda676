import type { Outcome } from '#game';
import { StrTools, TierResult } from '#game';
import { chaofanduanwei6UI } from '#views';
import type { FoughtBattle } from './customizers';
import { KRLevTpl } from './KRLevTpl';

const TOTAL = 1487; // 总积分：&0&

/** How a fight on the ladder ended: points, rank, and the tier, which may be another one now. */
export class KRChlgRetPanel extends TierResult<chaofanduanwei6UI> {
  constructor() {
    super(chaofanduanwei6UI);
  }

  /** `back` leads to the ladder, `leave` to the city. */
  showRet(
    { newId, newTmpVal, newVal, oldId }: FoughtBattle,
    outcome: Outcome,
    back: () => void,
    leave: () => void,
  ): void {
    const [old, now] = [oldId, newId].map((id) => KRLevTpl.query(id));
    const total = StrTools.getLocalText(TOTAL, [newVal]);
    this.showTier({ old, now, share: now ? newTmpVal / now.downPoints : 0, total }, outcome, back, leave);
  }
}

import { feature } from '#game';
import { FateBagTips } from './FateBagTips';
import { FateManager } from './FateManager';
import { FateTips } from './FateTips';

declare module '#game' {
  interface LocalNotices {
    /** Charms of the bag came, went or changed. */
    fateBagRefresh: null;
  }
}

/** Gear: charms of luck (运势) that heroes wear; new ones come by divination (占卜). */
export default feature({
  managers: { fateManager: FateManager, fateTips: FateTips, fateBagTips: FateBagTips },
  redDots: ['FATE_TIPS'],
});

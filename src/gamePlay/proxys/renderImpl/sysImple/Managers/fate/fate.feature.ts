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

export default feature({
  managers: { fateManager: FateManager, fateTips: FateTips, fateBagTips: FateBagTips },
});

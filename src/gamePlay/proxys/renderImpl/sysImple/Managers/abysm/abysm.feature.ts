import { feature } from '#game';
import { AbysmField } from './AbysmField';
import { AbysmFormat } from './AbysmFormat';
import { AbysmManager } from './AbysmManager';
import { AbysmMonPanel } from './AbysmMonPanel';
import { AbysmRewardManager } from './AbysmRewardManager';

/** Battles: the abyss corridor (渊廊), four foes on each side and one at the end, for a week at a time. */
export default feature({
  managers: {
    abysmManager: AbysmManager,
    abysmMonPanel: AbysmMonPanel,
    abysmField: AbysmField,
    abysmcardCamp: AbysmFormat,
    abysmReward: AbysmRewardManager,
  },
  redDots: ['ABYSM_LIMITED', 'ABYSM_SUPPORT', 'ABYSM_PASS'],
});

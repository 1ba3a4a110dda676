import { feature } from '#game';
import { ChipItemTips } from './ChipItemTips';
import { ChipManager } from './ChipManager';
import type { ChipNotices } from './ChipNotices';
import { ChipTips } from './ChipTips';

declare module '#game' {
  interface LocalNotices extends ChipNotices {}
}

/** Gear: antiques (古玩) on the shelf of a hero; they are strengthened and rolled again. */
export default feature({ managers: { chipManager: ChipManager, chipTips: ChipTips, chipItemTips: ChipItemTips } });

import { feature } from '#game';
import { ChipManager } from './ChipManager';
import type { ChipNotices } from './ChipNotices';
import { ChipTips } from './ChipTips';

declare module '#game' {
  interface LocalNotices extends ChipNotices {}
}

export default feature({ managers: { chipManager: ChipManager, chipTips: ChipTips } });

import type { ActFrameManager } from '#game';
import { StockedGoals } from '#game';
import { yingkekeyeUI } from '#views';

/** What is to be done before a guest comes. */
export class HuangZuJiangLinTask extends StockedGoals<yingkekeyeUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, yingkekeyeUI);
  }
}

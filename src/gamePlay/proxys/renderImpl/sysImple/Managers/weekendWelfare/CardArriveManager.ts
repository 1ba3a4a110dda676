import type { ActFrameManager } from '#game';
import { GoalTab } from '#game';
import { yingxiongdaofangUI } from '#views';

/** Tasks in honour of a hero who arrives. */
export class CardArriveManager extends GoalTab<yingxiongdaofangUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, yingxiongdaofangUI);
  }
}

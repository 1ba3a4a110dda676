import type { ActFrameManager } from '#game';
import { CalendarTab } from '#game';
import { qiriguanxingUI } from '#views';

/** A gift for each day on which the player comes. */
export class SevenAct extends CalendarTab<qiriguanxingUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, qiriguanxingUI);
  }
}

import type { ActFrameManager } from '#game';
import { CalendarTab } from '#game';
import { xinjiangdengluUI } from '#views';

/** The new hero is here: each day with a login brings something, and the last one the hero. */
export class CardLoginAct extends CalendarTab<xinjiangdengluUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, xinjiangdengluUI);
  }
}

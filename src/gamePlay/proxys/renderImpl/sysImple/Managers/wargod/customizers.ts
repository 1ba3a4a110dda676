/*
 * Passes the bodies of two commands, the player's log and the schedule, through one shared
 * customizer, so that fights in both are treated alike.
 */
import type { ICmdCustomizer } from '#game';
import { pbWGFFightInfoCus } from '#game';
import type { pbWGFQueryMyLog, pbWGFQueryVersusInfo } from '#netData';

const names = new pbWGFFightInfoCus();

export class REQ_REC_CUS implements ICmdCustomizer {
  customizeBody(log: pbWGFQueryMyLog) {
    return names.customizeBody(log);
  }
}

export class REQ_SCHEDULE_CUS implements ICmdCustomizer {
  customizeBody(schedule: pbWGFQueryVersusInfo) {
    return names.customizeBody(schedule);
  }
}

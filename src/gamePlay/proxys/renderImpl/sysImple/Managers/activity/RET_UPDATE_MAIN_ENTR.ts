import type { stNoticeOAInitInfo } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { HeldEntries } from './HeldEntries';

/** Keeps activities back that the player may not see yet. */
export class RET_UPDATE_MAIN_ENTR implements ICmdCustomizer {
  customizeBody(old: stNoticeOAInitInfo): stNoticeOAInitInfo {
    return HeldEntries.getMe().filter(old);
  }
}

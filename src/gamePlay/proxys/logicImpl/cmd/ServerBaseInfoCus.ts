import type { stServerBaseInfo } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { OrvRender } from '#src/game/orv/render/OrvRender';

export class ServerBaseInfoCus implements ICmdCustomizer {
  /** Taken at once, also while a login holds all notices back. */
  customizeBody(info: stServerBaseInfo): stServerBaseInfo {
    if (OrvRender.logicData) OrvRender.logicData.openSrvSec = info.svropendate;
    return info;
  }
}

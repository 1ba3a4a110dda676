import { SysRef } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';

/** The square at the ferry. */
const location = { dwMapId: 1, wCurX: 22, wCurY: 37, btDir: 3 };

export default {
  /** As when a server sends the player there. */
  WorldMap: () => {
    SysRef.actEntranceManager.hideByCmder(SysRef.funEntranceManager, true);
    OrvRender._this?.send('2.1', { location, btDir: 3, dwTmpId: 1, btMapType: 0, dwCurLine: 1 });
  },
};

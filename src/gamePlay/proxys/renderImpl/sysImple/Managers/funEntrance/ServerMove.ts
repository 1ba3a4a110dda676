import { create } from '#engine';
import { MyLogicData } from '#game';
import { ScaleButton } from '#src/customUI/ScaleButton';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { PfApi } from '#src/pf/PfApi';
import { floating } from './floating';

/** From this level on. */
const LEVEL = 90;

/** A floating button with which players of some channels move to another server. */
export class ServerMove {
  private _btnSrvTrans: ScaleButton | null = null;

  checkShowSrvTrans(): void {
    PfApi.getMe().checkShowSrvTrans((show) => {
      if (!show || this._btnSrvTrans || MyLogicData.getLevel() < LEVEL) return;
      const look = { skin: 'ui/code/srvTrans1.png', width: 100, height: 100, top: 500, right: 40 };
      this._btnSrvTrans = OrvRender.myTips.addChild(create(ScaleButton, look));
      floating(this._btnSrvTrans, () => PfApi.getMe().showSrvTrans());
    });
  }
}

import { OrvRender } from '#src/game/orv/render/OrvRender';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { PfApi } from '#src/pf/PfApi';
import { diaoxianUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** Tells that the connection is gone, above every panel. Idle: `ReconnectTip` brings players back without it. */
export class DCTipPanel extends ManagerBase<diaoxianUI> {
  constructor() {
    super(diaoxianUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: OrvRender.myAlert });
    this._ui.sureBtn.on('click', this, () => PfApi.getMe().enterAgain());
  }

  protected override afterOpen(): void {
    this._ui.labDCTime.text = StrTools.getLocalText(2262 /* 网络断开了，正在努力重连 */);
    this._ui.labDCDesc.text = '';
  }
}

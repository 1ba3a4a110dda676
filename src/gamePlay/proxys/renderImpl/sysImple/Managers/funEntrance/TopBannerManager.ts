import { zhujiemianshangUI } from '#views';
import { LoginInfo } from '../../../../../../game/orv/login/business/LoginInfo';
import { OrvRender } from '../../../../../../game/orv/render/OrvRender';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** The band above the city. */
export class TopBannerManager extends ManagerBase<zhujiemianshangUI> {
  constructor() {
    super(zhujiemianshangUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ mainLoadingOk: () => this.openMe() });
  }

  protected override initPanel(): void {
    UIStage.getInstance().setStagePosConfig(this._ui, { uiStage: OrvRender.myMain, fixUI: true, noTween: true });
    this._ui.labName.text = LoginInfo.loginRole;
    this._ui.labPower.text = LoginInfo.SrvName;
  }
}

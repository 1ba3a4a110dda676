/*
 * Shows one activity inside the frame of a window that hosts it. `open` stores the activity's row
 * and the frame, then opens the panel; `preOpen` puts it into the frame, and `afterOpen` asks the
 * server for details. The '28.22' answer reaches `updateInfo`, which stores it and draws
 * everything. Subclasses give their sub type and override the empty hooks.
 */
import type { View } from '#engine';
import { Label, Picture } from '#engine';
import type { stClickOAItem, stQueryDetailOAInfo_RET } from '#netData';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { ActFrameManager } from './ActFrameManager';
import type { ActivityMainTpl } from './ActivityMainTpl';
import { ActivitySubTpl } from './ActivitySubTpl';
import { RestTime } from './RestTime';
import { restTimeOf } from './restTimeOf';

/** The panel of an activity for any window that has none of its own for its sub type. */
export abstract class ActivityBase<V extends View = View> extends ManagerBase<V> {
  protected override readonly isPart = true;
  /** Its sub type. */
  abstract get nActType(): number;
  protected _mainTpl: ActivityMainTpl | null = null;
  protected _subTpls: readonly ActivitySubTpl[] = [];
  protected _masterFrame: ActFrameManager | null = null;
  protected _info: stQueryDetailOAInfo_RET | null = null;
  private readonly _rest = new RestTime();

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    // Claims and details of other activities arrive here too, so both handlers compare the id with
    // the row that is open. Before the first `open` there is no row, and nothing matches.
    this.followOpen({
      '28.12': (claim) => claim.mainid === this._mainTpl?.mainID && this.handleGetRwd(claim),
      '28.22': (info) => info.subid === this._mainTpl?.mainID && this.updateInfo(info),
    });
    SysRef.activityMan.registerAct(this.nActType, this);
  }

  protected renderPanel(): void {}
  protected checkTip(): void {}
  protected handleGetRwd(_claim: stClickOAItem): void {}

  open(tpl: ActivityMainTpl, master: ActFrameManager): void {
    // Thrown before anything is stored, so a wrong row leaves the previous activity in place.
    if (tpl.subType !== this.nActType) throw new Error('活动不存在');
    this._mainTpl = tpl;
    this._masterFrame = master;
    this.openMe();
  }

  protected override preOpen(): void {
    const uiStage = this._masterFrame?.UI?.boxContent;
    if (uiStage) UIStage.getMe().setStagePosConfig(this._ui, { uiStage, fixUI: true });
  }

  protected override afterOpen(): void {
    const { mainID, type } = this._mainTpl!;
    // Without this the countdown would go on writing to the label of a closed panel.
    this.onceClosed(() => this._rest.stop());
    // The names shift by one step here: `mainid` carries the main type, and `subid` the `mainID`
    // of the row.
    this.sendRpcNotice('28.21', { mainid: type, subid: mainID });
  }

  updateInfo(info: stQueryDetailOAInfo_RET): void {
    // Both fields must be set before the drawing below, since `renderTime` reads `_info` and
    // subclasses can draw from `_subTpls`.
    this._info = info;
    this._subTpls = ActivitySubTpl.queryByMainID(info.subid);
    this.renderPanel();
    this.checkTip();
    this.renderAD();
    this.renderTime();
  }

  protected renderAD(): void {
    // The picture is optional: a view without an `imgAD` is left as it is.
    const picture = UITools.getFirstChildByName(this._ui, 'imgAD', Picture);
    if (picture) picture.skin = this._mainTpl!.picRes;
  }

  protected renderTime(): void {
    const label = UITools.getFirstChildByName(this._ui, 'labTickAct', Label);
    if (label) this._rest.show(label, restTimeOf(this._info!, MyLogicData.data.srvSysSec));
  }
}

import type { View } from '#engine';
import { EventBanner, ManagerBase, MyLogicData, SysRef, UITools } from '#game';
import type { stOAReturnDetial } from '#netData';
import type { PlayerRegressionManager } from './PlayerRegressionManager';
import { PlayerRegressionTpl } from './PlayerRegressionTpl';

/** Seconds. */
const DAY = 86_400;

/** A page for somebody who has come back. It asks for its state on opening, and draws itself with each answer. */
export abstract class PlayerRegressionActImpl<V extends View = View> extends ManagerBase<V> {
  protected _tpls: readonly PlayerRegressionTpl[] = [];
  protected _info: stOAReturnDetial | null = null;

  constructor(uiClass: new () => V) {
    super(uiClass);
  }

  /** One of `ReturnType`. */
  abstract get Type(): number;
  /** What stands in its face. */
  protected abstract get title(): string;
  get Master(): PlayerRegressionManager {
    return SysRef.playerRegressionManager;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '28.130': this.updateInfo });
  }

  protected override afterOpen(): void {
    this.onceClosed(() => this._banner?.stop());
    this.ask();
  }

  protected ask(): void {
    this.sendRpcNotice('28.130', { type: this.Type });
  }

  updateInfo(info: stOAReturnDetial): void {
    if (info.type !== this.Type) return;
    this._info = info;
    this._tpls = PlayerRegressionTpl.queryByType(this.Type);
    this.renderPanel();
    this.checkTip();
    this.renderAD();
  }

  protected renderPanel(): void {}
  protected checkTip(): void {}

  /** Its face, and how long it is there. */
  protected renderAD(): void {
    const [first] = this._tpls;
    if (!first || !this._info) return;
    const rest = this._info.starttime + DAY * first.stayTime - MyLogicData.data.srvSysSec;
    this._banner?.show({ name: this.title, desc: first.bgRes, picRes: first.picRes }, 1000 * Math.max(0, rest));
  }

  protected isGot(subID: number): boolean {
    return (((this._info?.prizeone ?? 0) >>> (subID - 1)) & 1) === 1;
  }

  private get _banner(): EventBanner | null {
    return UITools.getFirstChildByName(this._ui, 'banner', EventBanner);
  }
}

import { ManagerBase, StrTools, SysRef, showInRow, Texts, TplTable } from '#game';
import type { gzylUI, scylUI } from '#views';
import { PFActTpl } from './PFActTpl';

/** A reward for what players do in the host's own menus: no host tells whether they have. */
export abstract class HostPerk extends ManagerBase<gzylUI | scylUI> {
  /** Its row among the channel's rewards. */
  protected abstract get reward(): number;
  protected abstract get button(): number;
  /** The host has it, and its entry stays. */
  protected abstract isOffered(isGot: boolean): boolean;

  protected override initManager(): void {
    this.follow({
      perksChanged: () => SysRef.actEntranceManager.setBtnState(this.button, this.isOffered(this._isGot), this),
    });
    this.followOpen({ perksChanged: this._render });
  }

  override beforeOpen(): boolean {
    return this.isOffered(this._isGot);
  }

  protected override initPanel(): void {
    showInRow(this._ui.listRwd, SysRef.vipServiceManager.itemsOf(this._tpl));
    this._ui.btnOper.on('click', this, () => this._tpl && SysRef.vipServiceManager.sendOper(this._tpl));
  }
  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { btnOper } = this._ui;
    btnOper.disabled = this._isGot;
    btnOper.label = StrTools.getLocalText(this._isGot ? Texts.CLAIMED : Texts.CLAIM);
  }

  private get _tpl(): PFActTpl | null {
    return TplTable.getTbl(PFActTpl).getTplInfo(this.reward);
  }
  private get _isGot(): boolean {
    return SysRef.vipServiceManager.rwdGot(this.reward);
  }
}

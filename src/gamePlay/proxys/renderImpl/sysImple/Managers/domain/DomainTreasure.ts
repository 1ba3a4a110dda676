import type { PointerInput } from '#engine';
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import type { pbSyncTerritoryPlayerInfo } from '#netData';
import { xunbao1UI } from '#views';
import { DomainOperType } from './DomainOperType';
import { DomainTpl } from './DomainTpl';

const ASK = '31.59';
/** The own territory, where it is asked for like an area. */
const OWN = 1;

/** What the own territory has brought so far. */
export class DomainTreasure extends ManagerBase<xunbao1UI> {
  private _state: pbSyncTerritoryPlayerInfo | null = null;

  constructor() {
    super(xunbao1UI);
  }

  get ui(): xunbao1UI {
    return this._ui;
  }

  /** Without `open` it only draws what is new. */
  refresh(info: pbSyncTerritoryPlayerInfo, open = true): void {
    this._state = info;
    if (open) this.openMe();
    else this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listRwd, this._ui.imgTip);
  }

  protected override afterOpen(): void {
    this.sendRpcNotice(ASK, { opttype: DomainOperType.REQ_UI });
    this.sendRpcNotice(ASK, { opttype: DomainOperType.REQ_CROSS });
    this._render();
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnGetRwd) this.sendRpcNotice(ASK, { opttype: DomainOperType.REQ_RWD, areatype: OWN });
  }

  private _render(): void {
    const { domainManager } = SysRef;
    const { _state, _ui } = this;
    const row = DomainTpl.queryByLevel(_state?.curselflevel ?? 0);
    if (!_state || !row) return;
    const gains = domainManager.gathered;
    _ui.listRwd.array = gains;
    _ui.btnGetRwd.disabled = !gains.length;
    _ui.listItem.array = domainManager.getEarn(row);
    if (domainManager.maxTime) _ui.labTime.text = domainManager.maxTime;
  }
}

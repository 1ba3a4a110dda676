import type { ActFrameManager } from '#game';
import { ActivityImpl, QueryTools, StrTools, SysRef, WealthType } from '#game';
import { huanjingUI } from '#views';
import { FantasyBossTpl } from './FantasyBossTpl';
import { FloorFlag, has } from './floorFlags';

/** The floors of the dream that have opened so far. */
export class FantasyBossAct extends ActivityImpl<huanjingUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huanjingUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ updateBagWealth: this._showPoints });
  }

  /** The server has told how the floors stand. */
  refresh(): void {
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  protected override initPanel(): void {
    this._ui.btnShop.on('click', this, () => SysRef.fantasyBossManager.shop.openMe());
  }

  private get _floors(): readonly FantasyBossTpl[] {
    return FantasyBossTpl.all().filter(({ day }) => day <= this.nDay + 1);
  }

  protected override renderPanel(): void {
    const { _floors: floors, _ui } = this;
    _ui.listFloor.array = floors;
    const next = floors.findIndex(({ floor }) => !has(SysRef.fantasyBossManager.flagsOf(floor), FloorFlag.KILLED));
    _ui.listFloor.scrollTo(Math.max(0, next < 0 ? floors.length - 1 : next - 1));
    this._showPoints();
  }

  private _showPoints(): void {
    const { fantasyBossManager: window } = SysRef;
    const { have } = QueryTools.getQuantityOfItems(WealthType.SLBOSS);
    this._ui.labNum.text = StrTools.getCurrencyStr(have);
    this._ui.imgTipShop.visible = window.isShowRwd && have > 0;
  }
}

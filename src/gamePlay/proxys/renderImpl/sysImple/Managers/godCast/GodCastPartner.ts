import { ManagerBase, MonsterTpl, StrTools, TplTable, UIStage, UITools } from '#game';
import { shenzhuguanqiaxinUI } from '#views';
import type { PillarFoe } from './StageInfoPanel';

const LEFT = 287; // 左柱守军
const RIGHT = 288; // 右柱守军
/** Empty ones show, too. */
const PLACES = 6;

/** Who holds one of both pillars. */
export class GodCastPartner extends ManagerBase<shenzhuguanqiaxinUI> {
  private _foes: readonly PillarFoe[] = [];
  private _isLeft = true;

  constructor() {
    super(shenzhuguanqiaxinUI);
  }

  showMe(foes: readonly PillarFoe[], isLeft = true): void {
    this._foes = foes;
    this._isLeft = isLeft;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    _ui.listCard.array = Array.from({ length: PLACES }, (_, i) => {
      const foe = this._foes[i];
      return { tpl: (foe && TplTable.getTbl(MonsterTpl).getTplInfo(foe.type)) ?? null };
    });
    UITools.showViewSwitcherByName(_ui.boxZhenfa, '0');
    _ui.labTitle.text = StrTools.getLocalText(this._isLeft ? LEFT : RIGHT);
  }
}

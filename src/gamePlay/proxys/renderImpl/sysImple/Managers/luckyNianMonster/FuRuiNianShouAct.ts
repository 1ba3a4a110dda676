import type { PointerInput } from '#engine';
import type { ActFrameManager, BeastTraits } from '#game';
import { NianMonsterTools, RDBinder, YearBeastAct } from '#game';
import { nianshouUI } from '#views';
import type { FuRuiNianShouActFrameManager } from './FuRuiNianShouActFrameManager';
import { Dot } from './hubRules';

const DAMAGE = 208;
const traits: BeastTraits = {
  type: NianMonsterTools.Type.FURUINIANSHOU,
  rankType: 67342001,
  asks: '16.101',
  refusals: '16.101',
  giftNameId: 215,
  pointsId: 673400,
};

/** A beast that wants sugar, and leaves luck. */
export class FuRuiNianShouAct extends YearBeastAct<nianshouUI> {
  declare readonly Master: FuRuiNianShouActFrameManager;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, nianshouUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '16.102': this.upadteNianMonsterInfo });
  }

  protected override get traits(): BeastTraits {
    return traits;
  }
  protected override get field() {
    return this.Master._fuRuiNianShouField;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target === this._ui.btnClose) this.Master.openMe();
  }

  protected override checkTip(): void {
    const { canFrighten, MAIN_TYPE, Master } = this;
    const red = this.getRed();
    Master.updateSubActTipByManager(MAIN_TYPE, this.SUB_TYPE, red, canFrighten);
    Master.updateSubActTipByManager(MAIN_TYPE, DAMAGE, red, canFrighten);
    RDBinder.sendTip(this, Dot.FIGHT, red);
    RDBinder.invite(this, Dot.FIGHT, canFrighten);
  }
}

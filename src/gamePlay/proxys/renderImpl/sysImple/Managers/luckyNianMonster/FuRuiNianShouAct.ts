import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { NianMonsterTools, RDBinder, YearBeastAct } from '#game';
import { nianshouUI } from '#views';
import type { FuRuiNianShouActFrameManager } from './FuRuiNianShouActFrameManager';
import { Dot } from './hubRules';

const DAMAGE = 208;
/** Its places, as a type of rankings. */
const RANKING = 67342001;
const PACK_TITLE = 215;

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

  override get type(): number {
    return NianMonsterTools.Type.FURUINIANSHOU;
  }
  override get rankType(): number {
    return RANKING;
  }
  protected override get giftNameId(): number {
    return PACK_TITLE;
  }
  protected override get asks(): '16.101' {
    return '16.101';
  }
  protected override get refusals(): string {
    return '16.101';
  }
  protected override get field() {
    return this.Master._fuRuiNianShouField;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target === this._ui.btnClose) this.Master.openMe();
  }

  protected override checkTip(): void {
    const { MAIN_TYPE, Master } = this;
    const red = this.getRed();
    Master.updateSubActTipByManager(MAIN_TYPE, this.SUB_TYPE, red);
    Master.updateSubActTipByManager(MAIN_TYPE, DAMAGE, red);
    RDBinder.sendTip(this, Dot.FIGHT, red);
  }
}

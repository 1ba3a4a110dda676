/*
 * The page of the year's beast, built on the shared beast event. The traits tell the base class
 * which messages, ranking and points are its own; this class adds the ways to sibling pages and
 * the red dots. A sibling is reached through the master, either by its tab or by a button here,
 * never by both.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, BeastTraits } from '#game';
import { Framework, NianMonsterTools, YearBeastAct } from '#game';
import { huodongbossUI } from '#views';
import type { NianMonsterNewManager } from './NianMonsterNewManager';

const TASKS = 115;
const STORE = 116;
const PACKS = 206;
const traits: BeastTraits = {
  type: NianMonsterTools.Type.NIANMONSTER,
  rankType: 67320001,
  asks: '16.82',
  refusals: '16.83',
  giftNameId: 215,
  pointsId: 673200,
};

/** The beast that comes on the last night of the year. */
export class NianMonsterAct extends YearBeastAct<huodongbossUI> {
  /**
   * `declare` narrows the type without creating a field, which could otherwise overwrite what the
   * base constructor has set.
   */
  declare readonly Master: NianMonsterNewManager;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongbossUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '16.83': this.upadteNianMonsterInfo });
  }

  protected override get traits(): BeastTraits {
    return traits;
  }
  /**
   * Looked up at each access, because the master creates its field only after this page.
   */
  protected override get field() {
    return this.Master.nianMonsterField;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._renderWays();
  }

  /** Ways to its other pages, where no tab leads there. */
  private _renderWays(): void {
    // Decided anew at each opening.
    const { _ui, MAIN_TYPE, Master } = this;
    _ui.btnGift.visible = !Master.hasTabOf(MAIN_TYPE, PACKS);
    _ui.btnTask.visible = !Master.hasTabOf(MAIN_TYPE, TASKS);
    _ui.btnPointShop.visible = !Master.hasTabOf(MAIN_TYPE, STORE);
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    const { _ui, MAIN_TYPE } = this;
    const { target } = event;
    if (target === _ui.btnChlg) this.clickBtnChlg();
    else if (target === _ui.btnRankDetail) this.openRanking();
    else if (target === _ui.btnPointShop) NianMonsterTools.openScoreStore(this.type);
    else if (target === _ui.btnTask) this.Master.jumpToBottomView(MAIN_TYPE, TASKS);
  }

  /** Developers get the tab with all packs. */
  override openGift(refresh = false): void {
    // A refresh goes to the base class even in debug mode, so that it doesn't pull the developer
    // to another tab.
    if (Framework.getMe().isDebug && !refresh) this.Master.jumpToBottomView(this.MAIN_TYPE, PACKS);
    else super.openGift(refresh);
  }

  /** Something can be claimed here. Tasks with a tab of their own are claimed there. */
  get waits(): boolean {
    return this.getRed() || (this.getTaskRed() && !this.Master.hasTabOf(this.MAIN_TYPE, TASKS));
  }

  /**
   * The tabs get their dots even while this page is closed; only the dot on its own button needs
   * the view. With a task tab, open tasks mark that tab and not this one, as `waits` leaves them
   * out.
   */
  protected override checkTip(): void {
    const { canFrighten, MAIN_TYPE, Master } = this;
    if (this.isOpen) this._ui.imgTaskTip.visible = this.getTaskRed();
    Master.updateSubActTipByManager(MAIN_TYPE, this.SUB_TYPE, this.waits, canFrighten);
    Master.updateSubActTipByManager(MAIN_TYPE, TASKS, this.getTaskRed());
    Master.updateSubActTipByManager(MAIN_TYPE, Master.nianMonsterDamage.SUB_TYPE, this.getRed(), canFrighten);
  }
}

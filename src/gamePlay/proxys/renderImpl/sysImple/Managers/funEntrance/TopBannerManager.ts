/*
 * Opens itself on `mainLoadingOk`, then keeps portrait, name, level and combat power in step with
 * the player's data. `initPanel` wires the taps and the red dot of the gold box, while filling is
 * left to `_render`. That runs after opening and again on the events given to `followOpen`, and
 * reads the values afresh instead of taking them from the event. Quick taps on `statToggle` switch
 * the engine's statistics on or off.
 */
import { debugOverlay, timer } from '#engine';
import { afterTables, FeatureTool, ManagerBase, MyLogicData, SexType, StrTools, SysRef, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { zhujiemianshangUI } from '#views';
import { bindDoor, dotId } from './cityDots';
import { managerOf } from './neighbours';
import { openPanel } from './openPanel';

/** So many taps, each within so many ms of the one before, show how well the game runs. */
const TAPS = 10;
const PAUSE = 500;

/** The band above the city: who plays, and what they own. */
export class TopBannerManager extends ManagerBase<zhujiemianshangUI> {
  private clickCount = 0;
  /**
   * `_ui` is read when this runs, not when the field is set.
   */
  private readonly _frame = afterTables(() => FeatureTool.setCosPortBorder(this._ui.imgBorder, 0, true));

  constructor() {
    super(zhujiemianshangUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ mainLoadingOk: () => this.openMe() });
    this.followOpen({
      masterLevelChange: this._render,
      masterAbilityChange: this._render,
      '2.47': this._render,
      updateplayername: this._render,
      avatarFeatureChange: this._render,
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const config = { uiStage: OrvRender.myMain, fixUI: true, noTween: true, strict4Close: true, noShield: true };
    UIStage.getMe().setStagePosConfig(_ui, config);
    // The manager is looked up at the tap, not while the panel is built.
    _ui.boxGold.on('click', this, () => openPanel(managerOf('goldManager')));
    bindDoor(_ui.boxGold, _ui.imgTipGold, dotId('FREE_GOLD'));
    _ui.statToggle.on('click', this, this._count);
    _ui.boxPower.on('click', this, () => openPanel(managerOf('weiShiPanel')));
    _ui.boxHead.on('click', this, () => openPanel(SysRef.roleInfoManager));
    SysRef.actEntranceManager.changeSize();
    SysRef.actEntranceManager.barBuilt();
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { imgHead, labName, labLevel, labPower } = this._ui;
    imgHead.skin = SexType.getMyIcon();
    this._frame();
    labName.text = MyLogicData.name;
    labLevel.text = MyLogicData.getLevStr();
    labPower.text = StrTools.getCurrencyStr(MyLogicData.getCP());
  }

  private _count(): void {
    timer.once(PAUSE, this, this._forget);
    // The tenth tap makes the count 10 and gets past this; as the count is then cleared, switching
    // back takes ten more.
    if (++this.clickCount < TAPS) return;
    this._forget();
    debugOverlay.statsVisible = !debugOverlay.statsVisible;
  }

  private _forget(): void {
    this.clickCount = 0;
  }
}

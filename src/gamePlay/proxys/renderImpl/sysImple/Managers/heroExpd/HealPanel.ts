/*
 * Shared frame of the healing panels: it wires the buttons and fills the hero list, while a
 * subclass brings the view and what "use" does. The list is read from the expedition manager after
 * each opening, so wounds told later don't show until it is filled again.
 */
import type { List, RichText, Sprite, View } from '#engine';
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import type { HExpdHeroCell } from './HExpdHeroCell';

type HealUI = View & {
  readonly btnCancel: Sprite;
  readonly btnClose: Sprite;
  readonly btnUse: Sprite;
  readonly htmlDesc: RichText;
  readonly imgTipMore: Sprite;
  readonly listHeros: List<HExpdHeroCell>;
};

/** Something that heals those on the way. */
export abstract class HealPanel<V extends HealUI> extends ManagerBase<V> {
  protected abstract use(): void;

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnUse.on('click', this, this.use);
    UITools.bindListScrollTip(_ui.listHeros, _ui.imgTipMore, null, true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listHeros.array = [...SysRef.heroExpdManager.heroList];
  }
}

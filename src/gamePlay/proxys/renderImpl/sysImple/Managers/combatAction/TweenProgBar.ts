import { Picture, ProgressBar, Tween } from '#engine';
import { SysRef } from '../../SysRef';

/** Ms until the lost part is gone. */
const TRAIL = 500;

/** A bar whose lost part shrinks slowly, as long as a battle is on. */
export class TweenProgBar extends ProgressBar {
  tween = true;
  private readonly _trail = new Picture();

  constructor() {
    super();
    this._trail.alpha = 0.6;
    this.addPart(this._trail);
    // The bar itself lies on top.
    this.removePart(this.bar);
    this.addPart(this.bar);
  }

  override set skin(value: string) {
    super.skin = value;
    this._trail.skin = this.bar.skin;
  }

  override set sizeGrid(value: string) {
    super.sizeGrid = value;
    this._trail.sizeGrid = value;
  }

  protected override changeValue(): void {
    const { _trail, bar } = this;
    const before = bar.width;
    super.changeValue();
    _trail.height = bar.height;
    const end = (): void => {
      _trail.visible = bar.visible;
      _trail.width = bar.width;
    };
    Tween.clearAll(_trail);
    if (this.tween && bar.width < before && isBattleOn())
      Tween.to(_trail, { width: bar.width }, TRAIL, { complete: end });
    else end();
  }
}

const isBattleOn = (): boolean => (SysRef.combatChlgManager.curField?.round ?? 0) > 0;

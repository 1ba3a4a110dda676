import { Ease, Tween } from '#engine';
import { mini4UI } from '#views';
import { MiniGamePar } from './MiniGamePar';
import type { MiniGameTpl } from './MiniGameTpl';

/** A picture that changes with each tap. */
export class MiniGame4 extends MiniGamePar<mini4UI> {
  private _count = 0;

  constructor() {
    super(mini4UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.imgRes.on('click', this, this.imgClick);
  }

  protected initData({ bgRes, res }: MiniGameTpl): void {
    this._count = 0;
    this._ui.imgBg.skin = `ui/common/${bgRes}.webp`;
    this._show(res[0]);
  }

  /** The last one has been won. */
  private imgClick(): void {
    const { res = [] } = this._tpl ?? {};
    const shown = res[this._count];
    if (!shown) return;
    const { imgRes } = this._ui;
    this._show(shown);
    // Also where the picture stays the same, the tap is felt.
    Tween.clearAll(imgRes);
    imgRes.scaleX = imgRes.scaleY = 0.94;
    Tween.to(imgRes, { scaleX: 1, scaleY: 1 }, 180, { ease: Ease.backOut });
    this._count++;
    if (this._count === res.length) this.solved();
  }

  /** What grows stands in a field, "crop_rice_2", all else alone. */
  private _show(name: string): void {
    const { boxField, imgCrop, imgThing } = this._ui;
    const [kind, plant, stage] = name.split('_');
    const isCrop = kind === 'crop';
    boxField.visible = imgCrop.visible = isCrop;
    imgThing.visible = !isCrop;
    if (isCrop) imgCrop.skin = `ui/farm/${plant}Bed${stage}.webp`;
    else imgThing.skin = `icon/large_${name}.webp`;
  }
}

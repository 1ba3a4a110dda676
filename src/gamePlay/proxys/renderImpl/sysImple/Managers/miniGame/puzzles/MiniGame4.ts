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
    this._ui.imgRes.resID = `${res[0]}.png`;
  }

  /** The last one has been won. */
  private imgClick(): void {
    const { res = [] } = this._tpl ?? {};
    const shown = res[this._count];
    if (!shown) return;
    const { imgRes } = this._ui;
    imgRes.resID = `${shown}.png`;
    // Also where the picture stays the same, the tap is felt.
    Tween.clearAll(imgRes);
    imgRes.scaleX = imgRes.scaleY = 0.9;
    Tween.to(imgRes, { scaleX: 1, scaleY: 1 }, 180, { ease: Ease.backOut });
    this._count++;
    if (this._count === res.length) this.solved();
  }
}

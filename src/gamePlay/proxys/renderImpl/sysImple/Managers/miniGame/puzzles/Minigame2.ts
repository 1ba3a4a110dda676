import type { PointerInput, Sprite } from '#engine';
import { Picture } from '#engine';
import { mini2UI } from '#views';
import { MiniGamePar } from './MiniGamePar';
import type { MiniGameTpl } from './MiniGameTpl';

/** Puffs of dust in a row. */
const PUFFS = 9;
/** How far they lie apart. */
const STEP = 48;
/** How large they are. */
const SIDE = 124;
/** How far the softest part of them reaches over the edge. */
const SPILL = 16;
/** How far they may lie from their places. */
const LOOSE = 22;
const REACH = 46;
const WHOLE = 100;

/** Dust lies on a picture: a cloth wipes it off. */
export class Minigame2 extends MiniGamePar<mini2UI> {
  private _dust: Sprite[] = [];
  private _isHeld = false;
  /** Where the cloth was. */
  private _last: { readonly x: number; readonly y: number } | null = null;

  constructor() {
    super(mini2UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { imgHuzi } = this._ui;
    imgHuzi.on('mousedown', this, (event) => {
      this._isHeld = true;
      this._last = null;
      this._wipe(event);
    });
    imgHuzi.on('mousemove', this, this._wipe);
    for (const event of ['mouseup', 'mouseout'] as const)
      imgHuzi.on(event, this, () => {
        this._isHeld = false;
      });
  }

  protected initData({ bgRes, res }: MiniGameTpl): void {
    const { imgBg, imgHuzi, imgRazor, imgRole } = this._ui;
    imgBg.skin = `ui/common/${bgRes}.webp`;
    imgRole.resID = `${res[1]}.png`;
    imgRazor.resID = `${res[2]}.png`;
    for (const puff of this._dust) puff.destroy();
    this._dust = Array.from({ length: PUFFS * PUFFS }, (_, i) => {
      const puff = new Picture();
      puff.skin = 'ui/mini/dust.png';
      const [x, y] = [i % PUFFS, Math.floor(i / PUFFS)].map((at) => at * STEP + (Math.random() - 0.5) * LOOSE - SPILL);
      return imgHuzi.addChild(Object.assign(puff, { x, y, width: SIDE, height: SIDE }));
    });
  }

  private _wipe({ stageX, stageY }: PointerInput): void {
    const { imgHuzi, imgRazor } = this._ui;
    const { x, y } = imgHuzi.globalToLocal(stageX, stageY);
    imgRazor.x = imgHuzi.x + x - imgRazor.width / 2;
    imgRazor.y = imgHuzi.y + y - imgRazor.height / 2;
    if (!this._isHeld) return;
    // A quick finger leaves out no dust on its way.
    const from = this._last ?? { x, y };
    this._last = { x, y };
    const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / REACH) || 1;
    for (let i = 1; i <= steps; i++)
      this._wipeAt(from.x + ((x - from.x) * i) / steps, from.y + ((y - from.y) * i) / steps);
    const gone = this._dust.filter(({ visible }) => !visible).length;
    const [enough = WHOLE] = this._tpl?.condition ?? [];
    if (gone * WHOLE >= enough * this._dust.length) {
      for (const puff of this._dust) puff.visible = false;
      this.solved();
    }
  }

  private _wipeAt(x: number, y: number): void {
    for (const puff of this._dust)
      if (Math.hypot(puff.x + SIDE / 2 - x, puff.y + SIDE / 2 - y) < REACH) puff.visible = false;
  }
}

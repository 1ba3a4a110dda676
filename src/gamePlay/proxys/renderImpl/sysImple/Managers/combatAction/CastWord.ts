/*
 * Shows a word on a strip next to a caster's portrait. Instances go round through the pool: getIns
 * takes one, setCastInfo fills it, and recover takes it off the display and gives it back.
 */
import { Box, create, Label, Picture, Pool, Sprite } from '#engine';
import { IconApe } from '#src/game/orv/render/sysTools/comp/IconApe';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

const POOL = 'CastWord';
const SIDE = 64;

/** A word beside the round portrait of who casts. */
export class CastWord extends Box {
  private readonly _bg = this.addChild(create(Picture, { height: SIDE }));
  private readonly _port = this.addChild(new IconApe('', false, false));
  private readonly _text = this.addChild(create(Label, { x: 60, y: 5, height: SIDE, fontSize: 30, valign: 'middle' }));

  constructor() {
    super();
    this.init();
  }

  static getIns(): CastWord {
    return Pool.take(POOL, CastWord);
  }

  init(): void {
    this._bg.skin = ResUrls.getMe().getFullResUrl('uiOvCode', 'img_xtpz.png') ?? '';
    this._port.width = this._port.height = SIDE;
    const mask = new Sprite();
    mask.graphics.fillCircle(SIDE / 2, SIDE / 2, SIDE / 2, '#000000');
    this._port.mask = mask;
  }

  setCastInfo(casterRes: string, word: string, color = '#ffffff'): void {
    this._port.resID = casterRes;
    this.setWord(word, color);
  }

  setWord(word: string, color: string): void {
    this._text.text = word;
    this._text.color = color;
    // Measured after the new text is set: a word 90 wide gives a strip of 60 + 90 = 150.
    this._bg.width = this._text.x + this._text.textWidth;
  }

  recover(): void {
    this.removeSelf();
    // Whoever takes it from the pool next must not get a faded one.
    this.alpha = 1;
    Pool.give(POOL, this);
  }
}

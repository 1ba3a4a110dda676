import type { Sprite } from '#engine';
import { Box, Label, Picture, Tween } from '#engine';
import { UITools, YYTween } from '#game';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

const WIDTH = 229;
const PADDING = 5;
const POINTER = 16;
const BOB = 10;

/** Where the bubble stands, seen from its target. */
export const Side = { below: 0, left: 1, above: 2, right: 3 } as const;

/** A few words beside a control, with a pointer to it. */
export class TipBubble extends Box {
  private readonly _ground = this.addChild(new Picture());
  private readonly _pointer = this.addChild(new Picture());
  private readonly _words = this.addChild(new Label());

  constructor() {
    super();
    this.mouseEnabled = false;
    const skin = (file: string): string => ResUrls.getMe().getFullResUrl('uiOvCode', file) ?? '';
    Object.assign(this._ground, { skin: skin('jiugongdi1.png'), sizeGrid: '5,5,5,5,0' });
    Object.assign(this._pointer, { skin: skin('jiugongtou1.png'), anchorX: 0.5, anchorY: 0 });
    Object.assign(this._words, { x: PADDING, y: PADDING, width: WIDTH, wordWrap: true, color: '#15d334' });
  }

  tip(attachObj: Sprite, target: Sprite, words: string, dir: number, upDown = true, offX = 0, offY = 0): void {
    if (!target.onStage) return;
    this.closeTip();
    attachObj.addChild(this);
    const { _ground, _pointer, _words } = this;
    _words.text = words;
    const width = _words.textWidth + 2 * PADDING;
    const height = _words.textHeight + 2 * PADDING;
    for (const part of [this, _ground]) Object.assign(part, { width, height });
    const [w, h] = [target.width, target.height].map((size) => Math.floor(size / 2));
    const [halfWidth, halfHeight] = [width, height].map((size) => Math.floor(size / 2));
    const gap = _pointer.height || POINTER;
    // Place on the target, the pointer's place on the bubble and its turn, the bubble's anchor, the way of its bob.
    const [x, y, pointerX, pointerY, rotation, anchorX, anchorY, bob] = (
      [
        [w, target.height + gap, halfWidth, 0, -180, 0.5, 0, BOB],
        [-gap, h, width, halfHeight, -90, 1, 0.5, 0],
        [w, -gap, halfWidth, height, 0, 0.5, 1, -BOB],
        [target.width + gap, h, 0, halfHeight, 90, 0, 0.5, 0],
      ] as const
    )[dir as 0 | 1 | 2 | 3];
    Object.assign(_pointer, { x: pointerX, y: pointerY, rotation });
    Object.assign(this, { anchorX, anchorY });
    UITools.localToLocal(target, attachObj, this, x, y);
    this.x += offX;
    this.y += offY;
    if (upDown) YYTween.to(this, { y: this.y + bob }, 500);
  }

  closeTip(): void {
    Tween.clearAll(this);
    this.removeSelf();
  }
}

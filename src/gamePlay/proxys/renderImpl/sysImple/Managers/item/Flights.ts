import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';

/** Ms in which one flies, and from one to the next. */
const FLIES = 400;
const APART = 40;
const SIDE = 96;
const SMALL = 0.4;
/** How high it rises above the straight way. */
const ARC = 80;
/** What they fly to gives way by so much under each. */
const DENT = 4;

interface Start {
  readonly picture: string;
  readonly x: number;
  readonly y: number;
}

/** Pictures of things on their way from where they were to where they are now, above all panels. */
export class Flights {
  private readonly _starts: Start[] = [];

  /** From the middle of a sprite, which may be gone when they set out. */
  add(picture: string, from: Sprite): this {
    this._starts.push({ picture, ...from.localToLocal(from.width / 2, from.height / 2, OrvRender.myAlert) });
    return this;
  }

  start(to: Sprite): void {
    for (const [i, start] of this._starts.entries()) fly(start, to, i * APART);
  }
}

function fly({ picture, x, y }: Start, to: Sprite, delay: number): void {
  const layer = OrvRender.myAlert;
  const image = new EditorImg(picture);
  const end = to.localToLocal(to.width / 2, to.height / 2, layer);
  Object.assign(image, { width: SIDE, height: SIDE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false, x, y });
  layer.addChild(image);
  const way = { gone: 0 };
  const update = (): void => {
    const { gone } = way;
    image.x = x + (end.x - x) * gone;
    image.y = y + (end.y - y) * gone - ARC * 4 * gone * (1 - gone);
    image.scaleX = image.scaleY = 1 + (SMALL - 1) * gone;
  };
  const complete = (): void => {
    image.destroy();
    if (to.onStage) YYTween.shake(to, 0, DENT, 3 * APART);
  };
  Tween.to(way, { gone: 1 }, FLIES, { delay, ease: Ease.cubicInOut, update, complete });
}

import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';

export type RingUi = Readonly<Record<'boxRing' | 'imgBurst' | 'imgStar', Sprite>>;

const RADIUS = 236;
/** Degrees from one star to the next, and over all of them at most. */
const APART = 26;
const SPAN = 170;
/** Ms of the fall, and from how far it comes. */
const TIME = 300;
const FAR = 420;
/** Where the head lies in the picture of the falling star. */
const HEAD = { x: 60, y: 240 };
/** Ms in which the others tremble, one after another, and the light of the landing fades. */
const TREMBLE = 220;
const NEXT = 30;
const FADE = 500;

/** The stars that somebody has around the moon: the newest falls to its place, and the others tremble. */
export class RisenRing {
  constructor(private readonly _ui: RingUi) {}

  fall(stars: number, delay: number, landed: () => void): void {
    this.rest();
    const { boxRing, imgBurst, imgStar } = this._ui;
    const places = boxRing.children.slice(0, Math.max(1, stars));
    const apart = Math.min(APART, SPAN / Math.max(1, places.length - 1));
    for (const [i, star] of places.entries()) {
      const angle = ((-90 + (i - (places.length - 1) / 2) * apart) * Math.PI) / 180;
      Object.assign(star, { visible: i > 0, x: Math.cos(angle) * RADIUS, y: Math.sin(angle) * RADIUS });
    }
    // The leftmost: its way leads across all of the sky.
    const newest = places[0];
    const x = newest.x - HEAD.x;
    const y = newest.y - HEAD.y;
    const land = (): void => {
      imgStar.alpha = 0;
      newest.visible = true;
      for (const [i, star] of places.entries()) pop(star, i ? 1.25 : 2.1, i * NEXT);
      Object.assign(imgBurst, { x: newest.x, y: newest.y, alpha: 1, scaleX: 0.5, scaleY: 0.5 });
      Tween.to(imgBurst, { alpha: 0, scaleX: 1.3, scaleY: 1.3 }, FADE, { ease: Ease.quadOut });
      landed();
    };
    Object.assign(imgStar, { x: x + FAR, y: y - FAR });
    Tween.to(imgStar, { alpha: 1 }, TIME / 5, { delay });
    Tween.to(imgStar, { x, y }, TIME, { delay, complete: land });
  }

  rest(): void {
    const { boxRing, imgBurst, imgStar } = this._ui;
    for (const node of [imgBurst, imgStar, ...boxRing.children]) Tween.clearAll(node);
    imgBurst.alpha = imgStar.alpha = 0;
    for (const star of boxRing.children) Object.assign(star, { visible: false, scaleX: 1, scaleY: 1 });
  }
}

function pop(star: Sprite, size: number, delay: number): void {
  const back = (): void => {
    Object.assign(star, { scaleX: size, scaleY: size });
    Tween.to(star, { scaleX: 1, scaleY: 1 }, TREMBLE, { ease: Ease.backOut });
  };
  Tween.to(star, { scaleX: 1 }, delay, { complete: back });
}

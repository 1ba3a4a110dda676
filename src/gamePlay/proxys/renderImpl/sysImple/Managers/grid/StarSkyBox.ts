import { Box, Ease, Tween } from '#engine';

interface StarFigure {
  /** Its picture's name, without the step: "starry_fox_1901". */
  readonly figure: string;
  /** How many of its stars burn. */
  readonly reached: number;
  /** Where its stars lie on it, in the order in which they are reached. */
  readonly seats: readonly (readonly number[])[];
}

const THREAD = 300;
const BRIGHTEN = 400;
/** Of threads that are reached, lead to the next star, and lie beyond. */
const SHINE = [1, 0.55, 0.2] as const;

/** A figure in the night sky: each star that is reached lights a part of it. */
export class StarSkyBox extends Box<StarFigure> {
  override set dataSource(sky: StarFigure | null) {
    const before = super.dataSource;
    super.dataSource = sky;
    if (!sky) return;
    const { imgFigure, imgLit, seats } = this.nodes;
    Tween.clearAll(imgLit);
    imgLit.alpha = 0;
    for (const [i, [x = 0, y = 0]] of sky.seats.entries()) {
      const star = seats.getChildByName(`${i + 1}`);
      if (star) Object.assign(star, { x: x - star.width / 2, y: y - 50 });
    }
    this._join(sky);
    const picture = `${sky.figure}_${sky.reached}.webp`;
    if (before?.figure !== sky.figure || sky.reached !== before.reached + 1) {
      imgFigure.resID = picture;
      return;
    }
    const thread = this.nodes.threads.getChildByName(`${sky.reached}`);
    if (thread) Tween.from(thread, { width: 0 }, THREAD, { coverBefore: true });
    imgLit.resID = picture;
    const complete = (): void => {
      imgFigure.resID = picture;
      imgLit.alpha = 0;
    };
    Tween.to(imgLit, { alpha: 1 }, BRIGHTEN, { delay: THREAD, ease: Ease.quadOut, complete });
  }

  override get dataSource(): StarFigure | null {
    return super.dataSource;
  }

  /** Threads run from star to star, as far as the figure has some. */
  private _join({ reached, seats }: StarFigure): void {
    for (const thread of this.nodes.threads.children) {
      const from = Number(thread.name);
      const [x = 0, y = 0] = seats[from - 1] ?? [];
      const [endX = 0, endY = 0] = seats[from] ?? [];
      Tween.clearAll(thread);
      thread.visible = from < seats.length;
      thread.x = x;
      thread.y = y;
      thread.width = Math.hypot(endX - x, endY - y);
      thread.rotation = (Math.atan2(endY - y, endX - x) * 180) / Math.PI;
      thread.alpha = SHINE[Math.min(2, Math.max(0, from - reached + 1))];
    }
  }
}

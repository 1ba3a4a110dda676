import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import type { huodongzi9UI } from '#views';
import { CELLS } from './adventureRules';

/** Ms of half a hop. */
const HOP = 200;
/** Ms of the squash after it. */
const SQUASH = 50;
const RISE = 30;
const FLAT = 0.86;
const BOB = { way: 10, time: 500 };

type Path = huodongzi9UI['Path'];

/** They are counted from 0. */
export const stoneOf = (path: Path, cell: number): Path['nodes']['img0'] => path.nodes[`img${cell}` as 'img0'];

/** The player's figure: it hops from stone to stone, and bobs while it waits. */
export class BoardWalk {
  /** Where it stands. */
  at = 0;
  private _target = 0;
  private _arrived: (() => void) | null = null;

  constructor(
    private readonly _path: Path,
    private readonly _people: Sprite,
  ) {}

  /** Is there at once. */
  stand(cell: number): void {
    this._arrived = null;
    this.at = this._target = cell;
    Object.assign(this._people, this._placeOf(cell), { scaleY: 1 });
    this._light(-1);
    this._bob();
  }

  /** One hop for each cell, always onward. */
  go(cell: number, arrived: () => void): void {
    this._arrived = arrived;
    this._target = cell;
    this._next();
  }

  /** It is there already. */
  hurry(): void {
    const arrived = this._arrived;
    this.stand(this._target);
    arrived?.();
  }

  rest(): void {
    Tween.clearAll(this._people);
  }

  private _next(): void {
    if (this.at === this._target) this.hurry();
    else this.jumpUp();
  }

  private jumpUp(): void {
    const from = this._placeOf(this.at);
    const to = this._placeOf((this.at + 1) % CELLS);
    this._people.scaleX = to.x < from.x ? -1 : 1;
    const top = { x: (from.x + to.x) / 2, y: Math.min(from.y, to.y) - RISE };
    this._move(top, HOP, Ease.sineOut, () => this.jumpDown());
  }

  private jumpDown(): void {
    const next = (this.at + 1) % CELLS;
    this._move(this._placeOf(next), HOP, Ease.linear, () => {
      this.at = next;
      this._light(next);
      this._move({ scaleY: FLAT }, SQUASH, Ease.linear, () =>
        this._move({ scaleY: 1 }, SQUASH, Ease.linear, () => this._next()),
      );
    });
  }

  private _bob(): void {
    const { y } = this._placeOf(this.at);
    const sink = (): void => this._move({ y }, BOB.time, Ease.sineInOut, rise);
    const rise = (): void => this._move({ y: y - BOB.way }, BOB.time, Ease.sineInOut, sink);
    rise();
  }

  private _move(
    props: { x?: number; y?: number; scaleY?: number },
    time: number,
    ease: typeof Ease.linear,
    complete: () => void,
  ): void {
    Tween.to(this._people, props, time, { ease, complete, coverBefore: true });
  }

  private _placeOf(cell: number): { readonly x: number; readonly y: number } {
    const stone = stoneOf(this._path, cell);
    const { anchor } = stone.nodes;
    return { x: stone.x + anchor.x, y: stone.y + anchor.y };
  }

  /** The stone that was just reached. */
  private _light(cell: number): void {
    for (let i = 0; i < CELLS; i++) stoneOf(this._path, i).nodes.lit.visible = i === cell;
  }
}

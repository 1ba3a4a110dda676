import type { Character } from './Character';
import { Knife } from './Knife';

/** So many are shown and turn; more are only counted. */
export const MOST_SHOWN = 50;
/** Up to so many touch one by one. */
const SINGLE = 15;
const TURN = 360;

const inTurn = (degrees: number): number => ((degrees % TURN) + TURN) % TURN;

/** The knives around somebody, evenly spread when they were last laid out: what was lost since leaves a gap. */
export class KnifeRing {
  readonly knives: Knife[] = [];
  private _angle = 0;
  private _lastKnifeNum = 0;

  constructor(
    private readonly _holder: Character,
    private readonly _radius: number,
  ) {}

  get isWhole(): boolean {
    return this.knives.length > SINGLE;
  }
  get shown(): readonly Knife[] {
    return this.knives.length > MOST_SHOWN ? this.knives.slice(0, MOST_SHOWN) : this.knives;
  }

  add(count: number): void {
    for (let i = 0; i < count; i++) this.knives.push(new Knife(this._holder));
    this.touchFitly();
    this.updateKnivesPosition();
  }

  /** The struck one goes; of a full ring the last one does, from the place of the struck one. */
  loseKnife(knife: Knife): Knife {
    const { knives } = this;
    const isFull = knives.length >= MOST_SHOWN;
    const lost = isFull ? knives.pop()! : knives.splice(knives.indexOf(knife), 1)[0];
    lost.x = knife.x;
    lost.y = knife.y;
    lost.rotation = knife.rotation;
    lost.helder = null;
    return lost;
  }

  touchFitly(): void {
    for (const knife of this.knives) knife.isEnableColl = !this.isWhole;
  }

  updateKnivesPosition(): void {
    this._angle = 0;
    this._lastKnifeNum = this.knives.length;
    for (const [i, knife] of this.shown.entries()) knife.index = i;
    this.turn(0);
  }

  turn(degrees: number): void {
    this._angle = (this._angle + degrees) % TURN;
    const step = TURN / Math.min(this._lastKnifeNum, MOST_SHOWN);
    for (const knife of this.shown) {
      const angle = this._angle + knife.index * step;
      const radians = (angle * Math.PI) / 180;
      knife.x = this._radius * Math.cos(radians);
      knife.y = this._radius * Math.sin(radians);
      knife.rotation = angle + 90;
    }
  }

  /** The knife that covers this direction from the middle. */
  checkKnifeCollision(x: number, y: number): Knife | null {
    const angle = inTurn((Math.atan2(y, x) * 180) / Math.PI + 90);
    const half = TURN / Math.min(this.knives.length, MOST_SHOWN) / 2;
    return this.shown.find(({ rotation }) => Math.abs(inTurn(rotation) - angle) <= half) ?? null;
  }
}

import { Box, Ease, Tween } from '#engine';
import { FeatureTool, ModelBox, whenSeen } from '#game';
import type { Rank } from './JueweiBox';
import { GATES, mix, STAIRS, seatAt } from './seats';

interface Goal {
  readonly ranks: readonly Rank[];
  readonly level: number;
  /** How much of what the next rank asks for is done. */
  readonly share: number;
}

/** Ms of each stretch that the player walks. */
const STEP = 400;
/** Where the player is on the way to the next arch. */
const COMES = -1;
const WAITS = 0;
const STANDS = 1;
const GONE = 2;

/** The way of ranks: the player goes through one arch after the other, and all come nearer. */
export class HonourWay extends Box {
  private _goal: Goal = { ranks: [], level: -1, share: 0 };
  /** What is shown. */
  private _level = -1;
  private _step = WAITS;
  private _isWalking = false;

  protected override onAwake(): void {
    super.onAwake();
    const { listJuewei, player } = this.nodes;
    player.getComponent(ModelBox).show(FeatureTool.myModelID);
    listJuewei.moved = () => this._follow();
  }

  /** A rank that was gained meanwhile is walked to once its reward has been seen. `comes`: to the first gift that waits. */
  show(goal: Goal, comes: boolean): void {
    this._goal = goal;
    if (this._isWalking) return;
    if (this._level >= 0 && goal.level > this._level && this.onStage) {
      this._isWalking = true;
      whenSeen(this, () => this._walkIn());
    } else this._draw(comes);
  }

  /** Which rank is in front. */
  get front(): number {
    return this.nodes.listJuewei.at;
  }

  /** Back to where the player is. */
  comeHome(): void {
    this.nodes.listJuewei.comeTo(this._level);
  }

  /** Nobody looks any more. */
  leave(): void {
    Tween.clearAll(this);
    this.nodes.listJuewei.scrollBar.stopScroll();
    this._level = -1;
    this._isWalking = false;
  }

  get step(): number {
    return this._step;
  }
  set step(step: number) {
    this._step = step;
    this._follow();
  }

  private _walkIn(): void {
    // The page may have closed meanwhile.
    if (!this._isWalking) return;
    this.comeHome();
    Tween.to(this, { step: GONE }, STEP, { coverBefore: true, complete: () => this._arrive() });
  }

  private _arrive(): void {
    this._isWalking = false;
    this._step = COMES;
    this._draw(true);
  }

  private _draw(comes: boolean): void {
    const { level, ranks, share } = this._goal;
    const { listJuewei, proJuewei } = this.nodes;
    const isNew = this._level < 0;
    this._level = level;
    listJuewei.array = ranks;
    const way = Math.min(ranks.length - 1, level + 1);
    proJuewei.show((level + share) / way, way);
    const step = share < 1 && !this._isTop ? WAITS : STANDS;
    if (isNew) {
      Tween.clearAll(this);
      this._step = step;
      listJuewei.scrollTo(level);
    } else if (step !== this._step) Tween.to(this, { step }, STEP, { ease: Ease.cubicOut, coverBefore: true });
    this._follow();
    if (!comes) return;
    // The next one stands right behind the present one.
    const first = ranks.findIndex(({ hasGet }) => !hasGet);
    listJuewei.comeTo(first < 0 ? level : Math.min(first, level));
  }

  private get _isTop(): boolean {
    return this._level === this._goal.ranks.length - 1;
  }

  private _follow(): void {
    const { listJuewei, player, proJuewei } = this.nodes;
    const { at } = listJuewei;
    proJuewei.at = at;
    // Whoever has come to the end stays in the last arch.
    const from = this._level - Number(this._isTop) - at;
    const { _step: step } = this;
    const gone = Math.max(0, step - STANDS);
    const { alpha, size, x, y } = mix(
      seatAt(STAIRS, from),
      seatAt(GATES, from + 1),
      Math.max(WAITS, Math.min(STANDS, step)),
    );
    player.x = x;
    player.y = y - 16 * gone;
    player.scaleX = player.scaleY = size * (1 - 0.44 * gone);
    player.alpha = alpha * Math.min(1, 1 + step, 1 - gone);
    this.emit('change');
  }
}

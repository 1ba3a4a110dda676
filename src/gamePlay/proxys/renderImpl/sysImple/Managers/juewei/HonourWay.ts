import type { Sprite } from '#engine';
import { Box, Ease, Tween } from '#engine';
import { FeatureTool, ModelBox, whenSeen } from '#game';
import { JueweiTpl } from './JueweiTpl';

interface Goal {
  readonly level: number;
  /** All that the next rank asks for is done. */
  readonly isReady: boolean;
  /** A gift of a rank that was reached. */
  readonly waits: boolean;
}

const spot = (x: number, y: number, size: number, alpha = 1) => ({ x, y, scaleX: size, scaleY: size, alpha });

/** Where arches stand, from the one that was left behind to the one that nobody sees yet. */
const SEATS = [
  spot(-190, 900, 1),
  spot(128, 712, 0.84),
  spot(546, 604, 1),
  spot(222, 432, 0.68),
  spot(512, 322, 0.5),
  spot(440, 268, 0.2, 0),
];
/** Where the player waits, stands once all is done, and goes. */
const STAIR = spot(390, 730, 0.88);
const GATE = spot(546, 602, 0.72);
const LIGHT = spot(546, 586, 0.4, 0);
/** Ms of the walk into the light, and then of all arches to the next seat. */
const STEP = 400;

/** The way of ranks: the player goes through one arch after the other, and all come nearer. */
export class HonourWay extends Box {
  private _level = -1;
  private _goal: Goal = { level: -1, isReady: false, waits: false };
  private _isWalking = false;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.player.getComponent(ModelBox).show(FeatureTool.myModelID);
  }

  /** A rank that was gained meanwhile is walked to once its reward has been seen. */
  show(goal: Goal): void {
    this._goal = goal;
    if (this._isWalking) return;
    if (this._level >= 0 && goal.level > this._level && this.onStage) {
      this._isWalking = true;
      whenSeen(this, () => this._walkIn());
    } else this._stand();
  }

  /** Nobody looks any more. */
  leave(): void {
    for (const node of [this.nodes.player, ...this._arches]) Tween.clearAll(node);
    this._level = -1;
    this._isWalking = false;
  }

  /** The nearest first. */
  private get _arches(): Sprite[] {
    return [...this.nodes.arches.children].reverse();
  }

  private _walkIn(): void {
    // The page may have closed meanwhile.
    if (!this._isWalking) return;
    const { player } = this.nodes;
    Tween.clearAll(player);
    Tween.to(player, LIGHT, STEP, { complete: () => this._approach() });
  }

  private _approach(): void {
    const { level } = this._goal;
    for (const [i, arch] of this._arches.entries()) {
      if (i) this._fill(arch, level + i - 1);
      const { alpha, ...seat } = SEATS[i];
      arch.alpha = alpha;
      const complete = i ? undefined : () => this._arrive();
      Tween.to(arch, seat, STEP, { ease: Ease.backOut, complete });
    }
  }

  private _arrive(): void {
    this._isWalking = false;
    // Others would still take their last step.
    for (const arch of this._arches) Tween.clearAll(arch);
    this._stand();
    Tween.from(this.nodes.player, { alpha: 0 }, STEP / 2);
  }

  private _stand(): void {
    const { isReady, level } = this._goal;
    const { player } = this.nodes;
    const isSame = level === this._level;
    this._level = level;
    for (const [i, arch] of this._arches.entries()) {
      this._fill(arch, level + i);
      Object.assign(arch, SEATS[i + 1]);
    }
    const place = isReady ? GATE : STAIR;
    if (isSame && player.y !== place.y) Tween.to(player, place, STEP, { ease: Ease.cubicOut, coverBefore: true });
    else if (!isSame) {
      Tween.clearAll(player);
      Object.assign(player, place);
    }
  }

  private _fill(arch: Sprite, rank: number): void {
    const { level, waits } = this._goal;
    const tpl = JueweiTpl.of(rank);
    arch.dataSource = tpl && {
      tpl,
      isNext: rank === level + 1,
      isReached: rank <= level,
      waits: waits && rank === level,
    };
  }
}

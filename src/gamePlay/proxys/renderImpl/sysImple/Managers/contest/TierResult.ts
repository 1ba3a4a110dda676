import type { Box, Label, Picture, ProgressBar, Sprite } from '#engine';
import { Tween } from '#engine';
import type { lunjianjieguoUI } from '#views';
import type { Outcome } from './ContestResult';
import { ContestResult } from './ContestResult';

interface Tier {
  readonly id: number;
  readonly name: string;
  /** A picture among the icons. */
  readonly icon: string;
}

/** What a fight has made of somebody's tier. */
interface TierMove {
  readonly old: Tier | null;
  readonly now: Tier | null;
  /** Fills the bar, from 0 to 1: what defeats take before the tier itself, or the way to the next one. */
  readonly share: number;
  /** All points of the season, in words. */
  readonly total: string;
}

/** The fields of a scene that is a `<TierEnd>`. */
type TierView = lunjianjieguoUI & {
  readonly btnConfirm: Sprite;
  readonly boxLev: Box;
  readonly imgLev: Picture;
  readonly labLev: Label;
  readonly prgDownLev: ProgressBar;
  readonly boxUpLev: Box;
  readonly imgLastLev: Picture;
  readonly labLastLev: Label;
  readonly imgNewLev: Picture;
  readonly labNewLev: Label;
  readonly labTotalPoints: Label;
};

const SLIDE = 600;
/** From the left, where the badge of a new tier comes in. */
const FROM = 117;

/** How a fight for a tier ended: with the tier, which may be another one now, and a way out that doesn't lead back to the mode. */
export abstract class TierResult<V extends TierView> extends ContestResult<V> {
  protected override readonly extra = 92;
  private _tier: TierMove | null = null;
  private _leaves = false;

  /** `back` leads to the mode, `leave` doesn't. */
  showTier(tier: TierMove, outcome: Outcome, back: () => void, leave: () => void): void {
    this._tier = tier;
    this._leaves = false;
    this.show(outcome, () => (this._leaves ? leave : back)());
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnConfirm.on('click', this, () => {
      this._leaves = true;
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    if (this._tier) this._renderTier(this._tier);
  }

  private _renderTier({ now, old, share, total }: TierMove): void {
    const { _ui } = this;
    const isSame = old?.id === now?.id;
    _ui.boxLev.visible = isSame;
    _ui.boxUpLev.visible = !isSame;
    if (!now) return;
    const badge = (tier: Tier | null): string => (tier ? `icon/${tier.icon}` : '');
    _ui.labTotalPoints.text = total;
    if (isSame) {
      _ui.imgLev.skin = badge(now);
      _ui.labLev.text = now.name;
      _ui.prgDownLev.value = Math.min(1, share);
      return;
    }
    _ui.imgLastLev.skin = badge(old);
    _ui.imgNewLev.skin = badge(now);
    _ui.labLastLev.text = old?.name ?? '';
    _ui.labNewLev.text = now.name;
    Tween.from(_ui.imgNewLev, { x: FROM }, SLIDE);
  }
}

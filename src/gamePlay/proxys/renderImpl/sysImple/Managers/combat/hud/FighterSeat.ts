/*
 * Turns a fighter's health and fury into two bars. Setting the data source puts both in place at
 * once, while a refresh with a duration moves just the bar whose share has changed since the last
 * call.
 */
import type { ProgressBar } from '#engine';
import { Box, Ease, Tween } from '#engine';
import type { Cret } from '#game';
import { headOf } from '../statistics/headOf';

const FULL_ENERGY = 10_000;
const MOVE = 300;

/** A fighter's head with its life and energy. */
export class FighterSeat extends Box<Cret> {
  private _life = 1;
  private _energy = 0;

  override set dataSource(cret: Cret) {
    super.dataSource = cret;
    this.nodes.ctn.dataSource = headOf(cret.getTplInfo());
    this.refresh(0);
  }

  /** The bars move to what the fighter has now. */
  refresh(duration = MOVE): void {
    const { curFury, curHP, maxHP } = this.dataSource;
    // Without a maximum the share counts as 0, which avoids a division by zero and dims the seat.
    const life = maxHP ? curHP / maxHP : 0;
    const energy = curFury / FULL_ENERGY;
    // A duration of 0 skips the comparison, because the remembered shares may belong to the
    // fighter who sat here before.
    if (!duration || life !== this._life) this._move(this.nodes.progHP, life, duration);
    if (!duration || energy !== this._energy) this._move(this.nodes.progEnergy, energy, duration);
    this._life = life;
    this._energy = energy;
    this.alpha = life > 0 ? 1 : 0.5;
  }

  private _move(bar: ProgressBar, value: number, duration: number): void {
    Tween.to(bar, { value: Math.min(1, value) }, duration, { ease: Ease.quadOut, coverBefore: true });
    if (!duration) bar.value = value;
  }
}

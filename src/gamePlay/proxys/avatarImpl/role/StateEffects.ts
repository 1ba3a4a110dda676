/*
 * Keeps, for each state id, the looping effects that the state put on the figure, so that they can
 * be replaced, hidden or destroyed together. Adding reads the row into ids with motions, plays
 * each one as a child of the figure and records what came of it. Death only hides the effects
 * marked for it, and they show again when the figure is alive.
 */
import type { Sprite, Timer } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { StatusTpl } from '../../logicImpl/types/tpl/StatusTpl';
import { ResGetTools } from '../ResGetTools';

type Look = Pick<StatusTpl, 'id' | 'effID' | 'stackableEff' | 'isFrameEff' | 'coverRole' | 'hideByDeath'>;
interface Shown {
  readonly stackNum: number;
  readonly hideByDeath: boolean;
  readonly effects: readonly Sprite[];
}

const none = (text: string): boolean => !text || text === '0';

/** The effects that states show around a figure. */
export class StateEffects {
  private readonly _shown = new Map<number, Shown>();
  private _dead = false;

  constructor(
    private readonly _role: Sprite,
    private readonly _clock: Timer,
  ) {}

  /** Some effects show on the living alone. */
  set dead(value: boolean) {
    this._dead = value;
    for (const { hideByDeath, effects } of this._shown.values())
      if (hideByDeath) for (const effect of effects) effect.visible = !value;
  }

  add(row: Look, stackNum: number): void {
    // The same state at the same count goes on undisturbed, so telling it again doesn't restart
    // its loop. Another count replaces the effects.
    if (this._shown.get(row.id)?.stackNum === stackNum) return;
    this.remove(row.id);
    const hideByDeath = !!row.hideByDeath;
    const effects = effectsOf(row, stackNum).flatMap(({ id, motion, below }) => {
      const play = row.isFrameEff ? ResGetTools.playEffect : ResGetTools.playSkEffect;
      const effect = play(this._role, id, motion, true, 0, false);
      if (!effect) return [];
      // Effects run on the clock of their figure and so keep pace with it, in battle too.
      effect.timer = this._clock;
      // A state may come when the figure is already dead, after the setter has run.
      effect.visible = !hideByDeath || !this._dead;
      // Index 0 puts it behind all other children, the figure included.
      if (below || !row.coverRole) this._role.addChildAt(effect, 0);
      return [effect];
    });
    // Without any effect nothing is recorded, so the next add tries again.
    if (effects.length) this._shown.set(row.id, { stackNum, hideByDeath, effects });
  }

  remove(id: number): void {
    for (const effect of this._shown.get(id)?.effects ?? []) effect.destroy();
    this._shown.delete(id);
  }
}

/** Ids with their motions; `below` ones lie under the figure. */
function effectsOf(row: Look, stackNum: number): { id: string; motion: string; below: boolean }[] {
  if (!none(row.stackableEff)) {
    const stacks = row.stackableEff.split(',');
    // One entry for each count, the last serving all higher ones: of three entries, count 2 takes
    // index 1 and count 5 takes index 2. Counts below 1 take the first.
    const pairs = StrTools.splitAsPair(stacks[Math.min(Math.max(stackNum, 1), stacks.length) - 1]);
    return pairs.map(([id, motion]) => ({ id, motion, below: false }));
  }
  if (none(row.effID)) return [];
  // "12_1|30" gives 12 below the figure and 30 without that mark, as a missing layer counts as 0.
  return row.effID.split('|').map((entry) => {
    const [id, layer] = entry.split('_');
    return { id, motion: row.isFrameEff ? 'start' : 'texiao', below: !!Number(layer) };
  });
}

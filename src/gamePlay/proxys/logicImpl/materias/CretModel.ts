import type { Sprite } from '#engine';
import type { StatusTpl } from '../types/tpl/StatusTpl';

/** What a creature asks of the figure that shows it. */
export interface CretModel extends Sprite {
  readonly doll: { pause(): void; resume(): void } | null;
  /** Opacity while a state lasts; -1 is none. */
  stayAlpha: number;
  /** One of the fixed tints; 0 is its own colours. */
  dye(type: number): void;
  changeModel(unit: { readonly type: number; readonly model: string | number }): void;
  addStateEff(state: StatusTpl, stackNum?: number): void;
  delStateEff(id: number): void;
}

import type { ItemEntry } from '#game';
import type { OnlineRwdTpl } from './OnlineRwdTpl';

/** A gift for time in the game. */
export interface OnlineRwd extends ItemEntry {
  readonly tpl: OnlineRwdTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

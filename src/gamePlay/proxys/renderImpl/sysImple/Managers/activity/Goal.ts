import type { ActivitySubTpl } from './ActivitySubTpl';

/** Something to reach in an event. */
export interface Goal {
  readonly tpl: ActivitySubTpl;
  readonly count: number;
  readonly need: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { ActivitySubTpl } from './ActivitySubTpl';

/** One of seven days that each bring something. */
export interface GiftDay {
  /** From 1 on. */
  readonly day: number;
  readonly item: ItemRecord;
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

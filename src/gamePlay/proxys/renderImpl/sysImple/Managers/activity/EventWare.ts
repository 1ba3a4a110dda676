import type { Ware } from '../ware/Ware';
import type { ActivitySubTpl } from './ActivitySubTpl';

/** Something on the shelf of an event. */
export interface EventWare extends Ware {
  readonly tpl: ActivitySubTpl;
}

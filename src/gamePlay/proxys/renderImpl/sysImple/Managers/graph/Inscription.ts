import type { ItemRecord } from '#game';
import type { stMingwenInfo } from '#netData';
import type { GraphTpl } from './GraphTpl';

/** One that the player has, or with the id 0 one that is only shown. */
export interface Inscription extends Pick<stMingwenInfo, 'onlyId' | 'baseId'> {
  readonly baseInfo: ItemRecord['baseInfo'];
  readonly tpl: GraphTpl;
}

import type { Ware } from '#game';
import type { JingXuanShopTpl } from './JingXuanShopTpl';

export interface JingXuanGoods extends Ware {
  readonly tpl: JingXuanShopTpl;
}

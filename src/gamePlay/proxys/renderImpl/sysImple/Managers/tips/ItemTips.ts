import { single } from '../../../../../../kelto/framework/single';
import { readItemTemplate } from '../../../../logicImpl/readItemTemplate';
import { TipsWrapper } from './TipsWrapper';

/** Explains an item: so far as much as `TipsWrapper` tells. */
export class ItemTips {
  static getIns(): ItemTips {
    return single(ItemTips);
  }

  openId(dwBaseId: number): void {
    const item = readItemTemplate({ dwBaseId, dwCount: 1 });
    if (item.baseInfo) TipsWrapper.getMe().showTips(item, null);
  }
}

import { ManagerBase, QueryTools, TipsWrapper } from '#game';

/** Sells an item. It has no panel yet: the item's own tip says where to get it. */
export class GoodTips extends ManagerBase {
  openByID(dwBaseId: number): void {
    TipsWrapper.getMe().showTips(QueryTools.readItemTemplate({ i64Id: dwBaseId, dwBaseId, dwCount: 1 }));
  }
}

import { SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { MoreActGoodTip } from './MoreActGoodTip';

const open = () => SysRef.limitManager.jumpToBottomView(2, 64);

export default {
  MoreActGiftPanel: open,
  MoreActGoodTip: async () => {
    open();
    const shelf = SysRef.limitManager.id2Open[2][64];
    await until(() => shelf.isOpen && SysRef.moreActGift.uiLoader?.view?.lisgRwd.array.length);
    MoreActGoodTip.getMe().open(SysRef.moreActGift.uiLoader!.view!.lisgRwd.array[0]);
  },
};

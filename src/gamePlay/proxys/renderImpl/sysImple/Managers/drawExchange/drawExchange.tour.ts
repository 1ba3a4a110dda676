import { SysRef } from '#game';

export default { MoreActGiftPanel: () => SysRef.limitManager.jumpToBottomView(2, 64) };

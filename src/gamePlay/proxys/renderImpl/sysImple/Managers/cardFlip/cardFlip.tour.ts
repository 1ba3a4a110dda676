import { SysRef } from '#game';

export default {
  OptionFanPaiManager: () => {
    SysRef.optionFanPai.jumpToBottomView(37, 89);
    return SysRef.optionFanPai.cards;
  },
};

import { ActivityType, SysRef } from '#game';

export default {
  WeekCardManager: () => {
    SysRef.weekCardFrame.jumpToBottomView(ActivityType.WEEK_CARD_RUNE, 1);
    return SysRef.weekCardFrame.card;
  },
};

import { ActivityType, SysRef } from '#game';
import { JewTargetTip } from './JewTargetTip';

const { LIMIT } = ActivityType;

export default {
  JewTransAct: () => SysRef.limitManager.jumpToBottomView(LIMIT, 46),
  LimitJewTransAct: () => SysRef.limitManager.jumpToBottomView(LIMIT, 66),
  JewTargetTip: () => JewTargetTip.getMe().open({ title: '选择异宝', items: [], select: 0, func: () => {} }),
};

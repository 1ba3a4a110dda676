import { SysRef } from '#game';
import { until } from '#test/walk/waiting';

export default {
  CardArriveManager: () => {
    SysRef.cardArrive.jumpToBottomView(66, 1);
    return SysRef.cardArrive.tasks;
  },
  RecDeliPage: async () => {
    SysRef.recDeliManager.openBySrvDay();
    await until(() => SysRef.recDeliManager.page.isOpen);
    return SysRef.recDeliManager.page;
  },
  // Closed from Monday to Thursday.
  ZhouMoFuLiManager: () => {
    Object.defineProperty(SysRef.weekendWelfare, 'beforeOpen', { value: () => true, configurable: true });
    SysRef.weekendWelfare.openMe();
  },
};

/*
 * Makes the host seem to support reminders, then opens their panel.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

export default {
  SubscribeManager: () => {
    Object.defineProperty(PfApi.getMe(), 'showSub', { value: true, configurable: true });
    SysRef.subscribeManager.openMe();
  },
};

import { EconomySrv, SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { pause } from '#test/walk/waiting';

export default {
  /** With vouchers. */
  RechargeManager: async () => {
    const { moneyTicket, rechargeManager } = SysRef;
    moneyTicket.queryBalance = () => moneyTicket.updateBalance(6800);
    await opened(rechargeManager);
    EconomySrv.rechargeGoods(1);
    await pause(500);
  },
  /** On a day on which the player has paid. */
  RebateManager: async () => {
    Object.assign(SysRef.rebateManager, { _info: { isopen: true, prizelog: 0, rmball: 60, rmbday: 60 } });
    await opened(SysRef.rebateManager);
  },
};

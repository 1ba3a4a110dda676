import { feature } from '#game';
import { GoldManager } from './GoldManager';
import { MoneyTicket } from './MoneyTicket';
import { ReChargeData } from './ReChargeData';
import { TestRechargeManager } from './TestRechargeManager';

declare module '#game' {
  interface LocalNotices {
    /** The player has paid. */
    updateChargeData: null;
  }
}

/** Shops: how purchases are paid, by money, vouchers or test money; also gold for premium currency (点金). */
export default feature({
  managers: {
    goldManager: GoldManager,
    moneyTicket: MoneyTicket,
    reChargeData: ReChargeData,
    testRecharge: TestRechargeManager,
  },
  redDots: ['FREE_GOLD'],
});

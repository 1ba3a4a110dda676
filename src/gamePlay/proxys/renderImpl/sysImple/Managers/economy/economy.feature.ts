import { feature } from '#game';
import { GoldManager } from './GoldManager';
import { MoneyTicket } from './MoneyTicket';
import { ReChargeData } from './ReChargeData';
import { TestRechargeManager } from './TestRechargeManager';

export default feature({
  managers: {
    goldManager: GoldManager,
    moneyTicket: MoneyTicket,
    reChargeData: ReChargeData,
    testRecharge: TestRechargeManager,
  },
});

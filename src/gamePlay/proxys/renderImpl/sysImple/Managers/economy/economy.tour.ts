import { ReChargeTpl, SysRef } from '#game';

export default { TestRechargeManager: () => SysRef.testRecharge.recharge(ReChargeTpl.tiers()[0]) };

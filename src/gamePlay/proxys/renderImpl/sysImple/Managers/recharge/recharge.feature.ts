import type { PageHost } from '#game';
import { feature, SysRef } from '#game';
import { RebateManager } from './RebateManager';
import { RechargeFrameManager } from './RechargeFrameManager';
import { RechargeManager } from './RechargeManager';
import { ResetCharge } from './ResetCharge';
import { SuperCharge } from './SuperCharge';
import { SuperChargeDerive } from './SuperChargeDerive';

declare module '#game' {
  interface PageHosts {
    rechargeFrame: PageHost;
  }
}

/** Shops: premium currency for money (充值), and what payments give back. */
export default feature({
  managers: {
    rechargeFrame: RechargeFrameManager,
    rechargeManager: RechargeManager,
    rebateManager: RebateManager,
    superCharge: SuperCharge,
    superChargeDerive: SuperChargeDerive,
    resetCharge: ResetCharge,
  },
  redDots: ['REBATE'],
  pages: {
    rechargeFrame: [
      { manager: RechargeManager, tab: 0, tag: 'recharge', label: '充值', dot: 304 },
      {
        manager: SuperChargeDerive,
        tab: 6,
        tag: 'superCharge',
        label: '累充',
        dot: 420,
        shows: (): boolean => SysRef.superChargeDerive.activityIsOpen(),
      },
      {
        manager: RebateManager,
        tab: 7,
        tag: 'rebate',
        label: '返利',
        dot: 'REBATE',
        shows: (): boolean => SysRef.rebateManager.isRunning,
      },
    ],
  },
});

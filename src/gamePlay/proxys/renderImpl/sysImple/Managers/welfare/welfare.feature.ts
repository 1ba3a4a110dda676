import type { PageHost } from '#game';
import { feature, SysRef } from '#game';
import { ResRecovery } from './ResRecovery';
import { WelfareManager } from './WelfareManager';

declare module '#game' {
  interface PageHosts {
    welfareManager: PageHost;
  }
}

export default feature({
  managers: { welfareManager: WelfareManager, resRecovery: ResRecovery },
  redDots: ['RECOVERY', 'RECOVERY_FREE', 'RECOVERY_YB'],
  pages: {
    welfareManager: [
      {
        ...{ manager: ResRecovery, tab: 9, tag: 'resrecovery', label: '找回', dot: 'RECOVERY' },
        shows: (): boolean => SysRef.resRecovery.haveRecovery(),
      },
    ],
  },
});

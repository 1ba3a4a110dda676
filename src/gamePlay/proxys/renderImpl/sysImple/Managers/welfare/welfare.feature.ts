import type { PageHost } from '#game';
import { feature, SysRef } from '#game';
import { AddLoginManager } from './AddLoginManager';
import { ForeverCardPanel } from './ForeverCardPanel';
import { HappyWeekManager } from './HappyWeekManager';
import { HeroSellManager } from './HeroSellManager';
import { LevGiftManager } from './LevGiftManager';
import { OnlineRwdManager } from './OnlineRwdManager';
import { OpenActivityManager } from './OpenActivityManager';
import { ResRecovery } from './ResRecovery';
import { SignManager } from './SignManager';
import { WealLeapManager } from './WealLeapManager';
import { WelfareForeverManager } from './WelfareForeverManager';
import { WelfareManager } from './WelfareManager';
import { YongjiuGiftManager } from './YongjiuGiftManager';

declare module '#game' {
  interface PageHosts {
    welfareManager: PageHost;
    welfareForever: PageHost;
  }
}

/** Rewards: the hall of all that is given away (福利厅): sign-in, online time, missed rewards. */
export default feature({
  managers: {
    welfareManager: WelfareManager,
    resRecovery: ResRecovery,
    signManager: SignManager,
    addLoginManager: AddLoginManager,
    onlineRwdManager: OnlineRwdManager,
    levGiftManager: LevGiftManager,
    wealLeapManager: WealLeapManager,
    welfareForever: WelfareForeverManager,
    yongjiuGift: YongjiuGiftManager,
    heroSell: HeroSellManager,
    openActivity: OpenActivityManager,
    foreverCard: ForeverCardPanel,
    happyWeek: HappyWeekManager,
  },
  redDots: [
    ...(['RECOVERY', 'RECOVERY_FREE', 'RECOVERY_YB'] as const),
    ...(['SIGN_IN', 'ADD_LOGIN', 'ONLINE_RWD', 'LEVEL_GIFT', 'RECHARGE_DAYS', 'HERO_SELL'] as const),
    'WELFARE_FOREVER',
  ],
  pages: {
    welfareForever: [
      { manager: YongjiuGiftManager, tab: 0, label: '礼包', funId: 184, dot: 1105 },
      { manager: ForeverCardPanel, tab: 1, label: '永久卡', funId: 185, dot: 430 },
      { manager: HappyWeekManager, tab: 2, label: '周周乐', funId: 186, dot: 431 },
    ],
    welfareManager: [
      { manager: SignManager, tab: 0, tag: 'sign', label: '签到', dot: 'SIGN_IN' },
      { manager: OnlineRwdManager, tab: 2, tag: 'online', label: '在线', dot: 'ONLINE_RWD' },
      {
        manager: LevGiftManager,
        tab: 3,
        tag: 'level',
        label: '升级',
        dot: 'LEVEL_GIFT',
        shows: (): boolean => SysRef.levGiftManager.exists,
      },
      { manager: AddLoginManager, tab: 4, tag: 'login', label: '登录', dot: 'ADD_LOGIN', hasDoor: true },
      { manager: HeroSellManager, tab: 10, tag: 'herosell', label: '翻牌', dot: 'HERO_SELL' },
      {
        manager: OpenActivityManager,
        tab: 11,
        tag: 'activities',
        label: '活动',
        shows: (): boolean => SysRef.openActivity.exists,
      },
      { manager: WealLeapManager, tab: 5, tag: 'leap', label: '连充', dot: 'RECHARGE_DAYS' },
      {
        manager: ResRecovery,
        tab: 9,
        tag: 'resrecovery',
        label: '找回',
        dot: 'RECOVERY',
        shows: (): boolean => SysRef.resRecovery.haveRecovery(),
      },
    ],
  },
});

/*
 * Maps names of panels to functions that bring each one up with sample data and, for the windows,
 * hand back its manager. Some are shown directly with made-up arguments, while the ranking goes
 * through the boss panel first.
 */
import { ActivityType, NyCSBossBuyTip, SysRef, standBattle } from '#game';
import { until } from '#test/walk/waiting';
import { NyCSBossRankManager } from './NyCSBossRankManager';
import { NyCSBossRankRwd } from './NyCSBossRankRwd';
import { NyCSBossTip } from './NyCSBossTip';

const BATTLE = 67_326_101;

const open = async () => {
  SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, 110);
  // The jump doesn't hand over an open panel, so callers get it once isOpen holds.
  await until(() => SysRef.nyCSBoss.isOpen);
  return SysRef.nyCSBoss;
};

export default {
  NyCSBossManager: open,
  NyCSBossField: () => standBattle(BATTLE, SysRef.nyCSBossField),
  NyCSBossRankManager: async () => {
    await open();
    NyCSBossRankManager.getMe().showPanel([], 0);
    return NyCSBossRankManager.getMe();
  },
  NyCSBossRankRwd: () => {
    NyCSBossRankRwd.getMe().showPanel({ rwds: '209102_1', lastLev: 0, rankLev: -1, labRank: '未上榜' });
    return NyCSBossRankRwd.getMe();
  },
  NyCSBossBuyTip: () => NyCSBossBuyTip.getMe().showPanel('50', '再讨伐一次', null, null, 5),
  NyCSBossTip: () => {
    const desc1 = '全队攻击提高{c:2cb48b 15%}';
    const desc2 = '全队攻击提高{c:2cb48b 17%}';
    NyCSBossTip.getMe().open({ name: '吞光蛟', lev: 3, desc1, desc2 });
    return NyCSBossTip.getMe();
  },
};

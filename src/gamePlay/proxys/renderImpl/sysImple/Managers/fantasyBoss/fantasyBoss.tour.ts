import { ActivityType, NewSerType, SysRef, standBattle } from '#game';
import { until } from '#test/walk/waiting';
import { FantasyBossFightPanel } from './FantasyBossFightPanel';
import { FantasyBossTpl } from './FantasyBossTpl';

const BATTLE = 67_390_001;
const open = async () => {
  const { fantasyBossManager: window } = SysRef;
  window.jumpToBottomView(ActivityType.FANTASY_BOSS, NewSerType.FANTASY_BOSS);
  await until(() => window.boss.isOpen);
  return window.boss;
};

export default {
  FantasyBossAct: open,
  FantasyBossField: () => standBattle(BATTLE, SysRef.fantasyBossField),
  FantasyBossFightPanel: () => {
    FantasyBossFightPanel.getMe().open(FantasyBossTpl.all()[2]);
    return FantasyBossFightPanel.getMe();
  },
  FantasyBossShopPanel: async () => {
    await open();
    SysRef.fantasyBossManager.shop.openMe();
    return SysRef.fantasyBossManager.shop;
  },
};

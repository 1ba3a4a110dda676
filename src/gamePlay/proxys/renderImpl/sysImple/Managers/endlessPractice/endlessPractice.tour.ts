import { SysRef, standBattle } from '#game';
import { BuffPanel } from './BuffPanel';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EndlessRankPanel } from './EndlessRankPanel';
import { EndlessSupport } from './EndlessSupport';

const FIRST = 65254001;
const fight = () => standBattle(FIRST, SysRef.endlessField);

export default {
  BuffPanel: () =>
    BuffPanel.getMe().showPanel({ nextIndex: 8, buff: [1103, 1102, 1108].map((itemid) => ({ itemid, itemcount: 1 })) }),
  BuffRwdPanel: async () => {
    BuffRwdPanel.getMe().info = { index: 8, buff: { itemid: 1102, itemcount: 1 } };
    await fight();
  },
  EndlessField: fight,
  EndlessRankPanel: () => EndlessRankPanel.getMe().showPanel([]),
  EndlessSupport: () => EndlessSupport.getMe().openByIndex(0),
  RwdPanel: () => SysRef.endlessManager.showRewards(),
};

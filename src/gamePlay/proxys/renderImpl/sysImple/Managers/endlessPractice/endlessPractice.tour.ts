import { SysRef, standBattle } from '#game';
import type { stRankPlayer } from '#netData';
import { BuffPanel } from './BuffPanel';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EndlessRankPanel } from './EndlessRankPanel';
import { EndlessSupport } from './EndlessSupport';

const FIRST = 65254001;
const fight = () => standBattle(FIRST, SysRef.endlessField);
const climbers = ['守钟人', '阿苇', '半盏灯', '云外书生', '灯下晚棠', '素手掌柜'];
const rankOf = (szName: string, i: number) =>
  ({
    szName,
    rank: i + 1,
    guid: i + 1,
    dwValue: 140 - 12 * i,
    dwValue2: 980_000 - 90_000 * i,
    dwLevel: 92 - i,
    headId: (i % 2) + 1,
  }) as stRankPlayer;

export default {
  BuffPanel: () =>
    BuffPanel.getMe().showPanel({ nextIndex: 8, buff: [1103, 1102, 1108].map((itemid) => ({ itemid, itemcount: 1 })) }),
  BuffRwdPanel: async () => {
    BuffRwdPanel.getMe().info = { index: 8, buff: { itemid: 1102, itemcount: 1 } };
    await fight();
    BuffRwdPanel.getMe().openMe();
  },
  EndlessField: fight,
  EndlessRankPanel: () => EndlessRankPanel.getMe().showPanel(climbers.map(rankOf)),
  EndlessSupport: () => EndlessSupport.getMe().openByIndex(0),
  RwdPanel: () => SysRef.endlessManager.showRewards(),
};

/*
 * Gives each panel of the event a way to be opened with fixed contents, without drawing. The
 * smaller panels first go through `filled`, because they take their data from the main panel and
 * its four slots.
 */
import { SysRef } from '#game';
import type { pbQianChouResult } from '#netData';
import { opened } from '#test/walk/opened';
import { QianChouTiHuan } from './QianChouTiHuan';

const HEROES = [511011, 514010, 513030, 512003];
const REST = [522001, 206070, 523033, 511003, 524006, 206009, 514003, 526007, 207006];
/**
 * One leading hero and the nine of `REST` make ten ids, matched by ten counts of 1.
 */
const ten = (hero: number): pbQianChouResult => ({ item: [hero, ...REST], errItems: [], operItems: Array(10).fill(1) });

const tab = (subType: number) => {
  SysRef.qianchouFrame.jumpToBottomView(73, subType);
  return SysRef.qianchouFrame.id2Open[73][subType];
};
const draws = () => SysRef.qianchouFrame.qianchouManager;

/** All four slots are filled. */
const filled = async () => {
  await opened(tab(194));
  // Comes after the tab has opened, and stands in for the state that the server would send.
  draws().syncData({
    infos: HEROES.map(ten),
    newinfo: null,
    receive: -1,
    count: 4,
    time: 0,
    buygift: false,
  });
  return draws();
};

export default {
  QianChouManager: filled,
  QianChouTaskManager: () => tab(195),
  QianChouBuy: async () => (await filled()).openBuyGift(),
  QianChouSummonRetPanel: async () => (await filled()).openShiLian(ten(HEROES[0]), false),
  QianChouTiHuan: async () => {
    await filled();
    const slots = HEROES.map((_, index) => draws().getDataByIndex(index));
    // Offers a group led by a hero that the third slot also has, beside the four slots as the main
    // panel describes them.
    QianChouTiHuan.getMe().showMe(ten(513030), slots);
  },
};

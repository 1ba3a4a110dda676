/*
 * Opens the dialogs of this folder with sample data, one function under each panel's name. Nothing
 * opens until such a function is called.
 */
import { CostMessageBox } from './CostMessageBox';
import { DCTipPanel } from './DCTipPanel';
import { IntroPanel } from './IntroPanel';
import { IntroPanel2 } from './IntroPanel2';
import { IntroPanel02 } from './IntroPanel02';
import { MessageBoxCostA } from './MessageBoxCostA';
import { MessageBoxTree } from './MessageBoxTree';
import { PublicResetTip } from './PublicResetTip';

/**
 * Six different items with 20 of each, shared by the two panels that list items.
 */
const items = [701001, 701002, 521001, 207005, 206015, 619900].map((dwBaseId) => ({ dwBaseId, dwCount: 20 }));
const desc = '把挽灯人·阿渡退回一星，返还以下材料？';

export default {
  IntroPanel: () =>
    IntroPanel.getMe().showIntro(1103 /* 1. 每位英雄佩戴一页铭文，得到这一页的属性。 2. 上方十二格属性铭文的等级满… */),
  IntroPanel02: () => IntroPanel02.getMe().showIntro([{ yzname: '折柳的浅浅' }, { yzname: '半盏渡舟' }]),
  // The same text as for `IntroPanel`, so the two layouts can be compared.
  IntroPanel2: () =>
    IntroPanel2.getMe().showIntro(
      1103 /* 1. 每位英雄佩戴一页铭文，得到这一页的属性。 2. 上方十二格属性铭文的等级满… */,
      items,
    ),
  DCTipPanel: () => DCTipPanel.getMe().openMe(),
  // No handlers are given, so each answer just closes the box.
  MessageBoxTree: () => MessageBoxTree.getMe().showMe('行会邀请你同去雾泽，去不去？', '现在就去', '晚些再说', '不去'),
  PublicResetTip: () =>
    PublicResetTip.getMe().open({ items, desc, costType: 2, costNum: 100, tips: '升星材料不在其中' }),
  // Without a `type` the tick offers silence for today, not until the restart.
  CostMessageBox: () => CostMessageBox.getMe().open({ desc: '是否花费鸣玉立即完成？', coin: 2, num: 60, isTips: true }),
  // `useBoxCost1` picks the cost box that also shows what the player has.
  MessageBoxCostA: () =>
    MessageBoxCostA.getMe().open({ desc: '是否花费鸣玉立即完成？', costType: 2, costNum: 60, useBoxCost1: true }),
};

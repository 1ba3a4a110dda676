/*
 * Opens each panel of this folder with ready input. Each entry is a function, so nothing opens
 * until it is called. Callbacks given to the panels do nothing, so a choice or confirmation has no
 * effect here.
 */
import { CardTool, ItemTool, OptionPanel, ReturnsPanel } from '#game';
import { CardPanel } from './CardPanel';
import { CardSkillTips } from './CardSkillTips';
import { MonsCardPanel } from './MonsCardPanel';
import { RawCardTip } from './RawCardTip';

/**
 * Looked up at each call, not at import, so the hero list need only be filled once an entry runs.
 * With an empty list, `hero().Star` throws.
 */
const hero = () => CardTool.getCards()[0];

export default {
  CardPanel: () => CardPanel.getMe().openCard(hero()),
  CardSkillTips: () => CardSkillTips.getMe().open({ showSkillCard: hero(), star: hero().Star, sign: hero().Sign }),
  MonsCardPanel: () => MonsCardPanel.getMe().openID(1000001),
  OptionPanel: () => {
    const options = ['守在堤上', '去渡口看看', '回城喝茶'].map((name) => ({ name, words: '' }));
    OptionPanel.getMe().choose('今晚去哪', options, () => {});
  },
  ReturnsPanel: () => {
    const items = ItemTool.splitAsItems('701001_3000|701013_1200');
    ReturnsPanel.getMe().ask({ title: '退还', words: '用过的材料都还给你：', items, act: '退还' }, () => {});
  },
  RawCardTip: () => RawCardTip.getMe().open(hero()),
};

/*
 * Opens the star-up panels one by one on fixed samples, each under its own key, for a walk through
 * the screens. Where a panel belongs on top of the hero panel, that one is opened first and its
 * isOpen awaited. The sample heroes are taken from the player's own cards, so those ids have to be
 * among them.
 */
import { CardPanel, CardStarTask, CardStarTpl, CardTool, SysRef } from '#game';
import { pause, until } from '#test/walk/waiting';
import { AttrTipManager } from './AttrTipManager';
import { CardAttrPanel } from './CardAttrPanel';

const RISES = 100105;
const HAS_TASKS = 201009;
/** Ms until all of the result shows. */
const REVEAL = 4000;
/**
 * The first card found for the id, undefined when there is none.
 */
const hero = (id: number) => CardTool.getCardsById(id)[0];

export default {
  CardStarBag: async () => {
    CardPanel.getMe().openCard(hero(RISES));
    await until(() => CardPanel.getMe().isOpen);
    SysRef.cardStarBag.initData(1);
    SysRef.cardStarBag.showMe({ index: 0, onlyid: hero(RISES).OnlyID, count: 2, star: 5, open: true });
  },
  UpStarSucPanel: async () => {
    SysRef.upStarSucPanel.showPanel({ tpl: CardStarTpl.queryByID(RISES)!, card: hero(RISES) });
    await pause(REVEAL);
  },
  StarTaskPanel: async () => {
    const data = hero(HAS_TASKS);
    CardPanel.getMe().openCard(data);
    // It puts the panel away when it draws itself.
    await until(() => CardPanel.getMe().isOpen);
    // Leaves the hero panel time to draw, which would otherwise put the task panel away.
    await pause(300);
    const { task } = CardStarTpl.queryByID(HAS_TASKS)!;
    // The second task, in step with the index 1 passed below.
    const tpl = CardStarTask.queryByID(task[1])!;
    const { attr, name } = CardPanel.getMe().getDescById(HAS_TASKS);
    SysRef.starTaskPanel.showMe({ index: 1, taskid: tpl.id, com: false, data, tpl, addLev: 5, tip: false }, name, attr);
  },
  CardAttrPanel: () => CardAttrPanel.getMe().open({ card: CardTool.genCard(100110, 90), confer: true }),
  AttrTipManager: () => AttrTipManager.getMe().showAttrTip({ type: 1 }, { x: 375, y: 600 }),
};

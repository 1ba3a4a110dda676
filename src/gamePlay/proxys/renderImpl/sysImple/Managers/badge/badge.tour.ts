/*
 * Opens each badge panel with something to show, under the name of its class. Five of the entries
 * take a badge of kind 140031 from the bag as their example, so at least one must lie there
 * unworn.
 */
import { CardPanel, CardTool, PickPanel, SysRef } from '#game';
import { readBadge } from './Badge';
import { BadgeAwkPanel } from './BadgeAwkPanel';
import { BadgeChangePanel } from './BadgeChangePanel';
import { BadgeTip } from './BadgeTip';
import { BadgeUpLevelPanel } from './BadgeUpLevelPanel';

const badges = () => SysRef.badgeManager.badgeBagArr.filter(({ baseId }) => baseId === 140031);

export default {
  BadgeManager: () => {
    // Sorted on a copy, so the order of the cards themselves stays as it is; the hero with the
    // highest level comes first.
    const [hero] = [...CardTool.getCards()].sort((x, y) => y.Level - x.Level);
    // As it looks with something on.
    for (const type of [1, 2]) {
      const [best] = SysRef.badgeManager.choicesOf(type);
      if (best) SysRef.badgeManager.sendRpcNotice('3.219', { newOnlyId: best.item.onlyId, cardOnlyId: hero.OnlyID });
    }
    CardPanel.getMe().openCard(hero);
    SysRef.badgeManager.openMe();
  },
  BadgeTip: () => BadgeTip.getMe().open({ itemObj: badges(), index: 0 }),
  BadgeChangePanel: () => BadgeChangePanel.getMe().openBadge(1, badges()[0]),
  BadgeUpLevelPanel: () => BadgeUpLevelPanel.getMe().openBadge(badges()[0]),
  BadgeAwkPanel: () => {
    const [badge] = badges();
    // The experience is raised on a copy, which leaves the badge in the bag unchanged.
    BadgeAwkPanel.getMe().open(readBadge({ ...badge, expVal: 99_999 })!);
  },
  PickPanel: () => PickPanel.getMe().choose({ title: '选择纹章', none: '', all: badges(), needed: 2 }, () => {}),
  BadgeSuitPanel: () => SysRef.badgeManager.openSuitPanel(),
};

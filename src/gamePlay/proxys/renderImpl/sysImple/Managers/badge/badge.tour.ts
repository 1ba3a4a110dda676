import { timer } from '#engine';
import { CardPanel, CardTool, SysRef } from '#game';
import { readBadge } from './Badge';
import { BadgeAwkBag } from './BadgeAwkBag';
import { BadgeAwkPanel } from './BadgeAwkPanel';
import { BadgeChangePanel } from './BadgeChangePanel';
import { BadgeTip } from './BadgeTip';
import { BadgeUpLevelPanel } from './BadgeUpLevelPanel';

const badges = () => SysRef.badgeManager.badgeBagArr.filter(({ baseId }) => baseId === 140031);

export default {
  BadgeManager: () => {
    const [hero] = [...CardTool.getCards()].sort((x, y) => y.Level - x.Level);
    CardPanel.getMe().openCard(hero);
    SysRef.badgeManager.openMe();
    // As it looks with something on.
    timer.once(1000, hero, () => {
      for (const type of [1, 2, 3, 4]) {
        const [best] = SysRef.badgeManager.choicesOf(type);
        if (best) BadgeChangePanel.getMe().sendChangeBadge(null, best.item);
      }
    });
  },
  BadgeTip: () => BadgeTip.getMe().open({ itemObj: badges(), index: 0 }),
  BadgeChangePanel: () => BadgeChangePanel.getMe().openBadge(1, badges()[0]),
  BadgeUpLevelPanel: () => BadgeUpLevelPanel.getMe().openBadge(badges()[0]),
  BadgeAwkPanel: () => {
    const [badge] = badges();
    BadgeAwkPanel.getMe().open(readBadge({ ...badge, expVal: 99_999 })!);
  },
  BadgeAwkBag: () => BadgeAwkBag.getMe().openCopies(badges(), badges().slice(0, 1), 2, () => {}),
  BadgeSuitPanel: () => SysRef.badgeManager.openSuitPanel(),
};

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
    CardPanel.getMe().openCard(CardTool.getCards()[0]);
    SysRef.badgeManager.openMe();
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

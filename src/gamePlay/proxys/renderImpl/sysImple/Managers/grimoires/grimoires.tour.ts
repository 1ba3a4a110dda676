/*
 * Brings grimoire views into a state worth looking at, each under its own key: a hero with three
 * supporting books, the tip and the raise panel of a leading book, and the question before a
 * reset.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { readGrimoire } from './Grimoire';
import { askReset, GrimoiresTips } from './GrimoiresTips';
import { GrimoiresUpLevelPanel } from './GrimoiresUpLevelPanel';

const book = () => SysRef.grimoiresManager.bag.find(({ grimoiresTpl }) => grimoiresTpl.type === 1)!;

export default {
  GrimoiresManager: () => {
    const hero = CardTool.getCards().find(({ Star }) => Star >= 10)!;
    // Place 0 belongs to the leading book, so these go to 1, 2 and 3.
    for (const [place, id] of [637643, 637644, 637645].entries()) {
      const { onlyid } = SysRef.grimoiresManager.bag.find(({ itemid }) => itemid === id)!;
      SysRef.grimoiresManager.operate(2, onlyid, { cardonlyid: hero.OnlyID, cardpos: place + 1 });
    }
    CardPanel.getMe().openCard(hero);
    SysRef.grimoiresManager.openMe();
  },
  GrimoiresTips: () => GrimoiresTips.getMe().open(book()),
  GrimoiresUpLevelPanel: () => GrimoiresUpLevelPanel.getMe().open(book()),
  // Level 6 is set on a spread copy; the book in the bag keeps its own.
  askReset: () => askReset(readGrimoire({ ...book(), lev: 6 })!),
};

/*
 * Brings two windows up for a look, each by the steps it needs first.
 */
import { CardTool, SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { CardConvertBag } from './CardConvertBag';
import { CardCovertGift } from './CardCovertGift';

export default {
  CardCovertGift: async () => {
    const { cardConvertManager } = SysRef;
    await opened(cardConvertManager);
    cardConvertManager.uiLoader!.view!.btnGift.emit('click', null as never);
    return CardCovertGift.getMe();
  },
  CardConvertBag: () => {
    const tpl = SysRef.cardConvertManager.rowOf(1)!;
    const picker = CardConvertBag.getMe();
    // Looks for a five-star hero whose form the first place takes; without one, the picker opens
    // with nothing placed from here.
    const hero = CardTool.getCards().find(
      ({ CardID, Star }) => Star === 5 && tpl.spendCard1.some(([form]) => form === CardID),
    );
    if (hero) picker.setConvertCard(tpl.index, 1, hero.OnlyID);
    picker.showPanel(2, tpl, 0);
  },
};

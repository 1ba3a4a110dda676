import { CardTool, SysRef } from '#game';
import { CardConvertBag } from './CardConvertBag';

export default {
  CardConvertBag: () => {
    const tpl = SysRef.cardConvertManager.rowOf(1)!;
    const picker = CardConvertBag.getMe();
    const hero = CardTool.getCards().find(
      ({ CardID, Star }) => Star === 5 && tpl.spendCard1.some(([form]) => form === CardID),
    );
    if (hero) picker.setConvertCard(tpl.index, 1, hero.OnlyID);
    picker.showPanel(2, tpl, 0);
  },
};

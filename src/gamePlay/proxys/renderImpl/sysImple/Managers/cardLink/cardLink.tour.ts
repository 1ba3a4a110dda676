import type { Card } from '#game';
import { CardPanel, CardTool, CardTpl, SysRef } from '#game';
import { CardLinkSuccess } from './CardLinkSuccess';

const hero = () => CardTool.getCards().find((card) => SysRef.cardLinkManager.isOpenFun(false, card))!;
const entry = (card: Card) => ({ dwBaseId: 0, dwCount: 1, card });

export default {
  CardLinkManager: () => {
    CardPanel.getMe().openCard(hero());
    SysRef.cardLinkManager.openMe();
  },
  CardLinkSuccess: () => {
    const [partner] = CardTool.getSortCpCards(true);
    const form = CardTpl.queryBySign(hero().Sign).find(({ star }) => star === partner.Star)!;
    const [old, now, lender] = [hero(), CardTool.getNewCard(form.id), partner].map(entry);
    CardLinkSuccess.getMe().showPanel({ old, now, partner: lender });
  },
};

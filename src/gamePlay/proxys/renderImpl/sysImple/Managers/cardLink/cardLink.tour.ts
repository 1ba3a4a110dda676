/*
 * Opens the link page and its success panel for a walk through the views. The second is filled
 * from the rules directly, so no link is made and the player's heroes stay as they are.
 */
import type { Card } from '#game';
import { CardPanel, CardTool, CardTpl, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { CardLinkSuccess } from './CardLinkSuccess';
import { compare, compareSkills } from './linkRules';

const hero = () => CardTool.getCards().find((card) => SysRef.cardLinkManager.isOpenFun(false, card))!;
const entry = (card: Card) => ({ dwBaseId: 0, dwCount: 1, card });

export default {
  CardLinkManager: async () => {
    CardPanel.getMe().openCard(hero());
    // It closes what was there before it.
    await until(() => CardPanel.getMe().isOpen);
    SysRef.cardLinkManager.openMe();
  },
  CardLinkSuccess: () => {
    const [partner] = CardTool.getSortCpCards(true);
    // The hero's own form at the partner's star, found by Sign; it serves as the linked side of
    // both comparisons.
    const form = CardTpl.queryBySign(hero().Sign).find(({ star }) => star === partner.Star)!;
    const [old, now, lender] = [hero(), CardTool.getNewCard(form.id), partner].map(entry);
    const pairs = [...compare(hero(), hero().Tpl, form), ...compareSkills(hero().Tpl, form)];
    CardLinkSuccess.getMe().showPanel({ names: [hero().Name, partner.Name], pairs, old, now, partner: lender });
  },
};

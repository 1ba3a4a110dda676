import { CardTool, SysRef } from '#game';
import { CardFukushoTips } from './CardFukushoTips';
import { fittingHeroes } from './candidates';

const hero = () => CardTool.getCards().toSorted((a, b) => b.Star - a.Star)[0];
const seat = (): void => {
  const free = fittingHeroes(hero(), 0).find((card) => !card.disOper());
  if (free) SysRef.sendRpcNotice('2.89', { srconlyid: hero().OnlyID, targetonlyid: free.OnlyID, gridindex: 0 });
};

export default {
  CardFukushoManager: () => {
    seat();
    SysRef.cardMain.openCard(hero());
    SysRef.cardFukushoManager.openMe();
  },
  CardFukushoGrid: () => SysRef.cardFukushoGrid.showPlace(hero(), 1),
  CardFukushoTips: () => CardFukushoTips.getMe().showPanel(hero(), 1, CardTool.getCards()[0].OnlyID, 1),
};

/*
 * Opens the pill page and the question about giving back for the hero with the most stars.
 */
import { CardTool, SysRef } from '#game';
import { PelletTip } from './PelletTip';

const hero = () => CardTool.getCards().toSorted((a, b) => b.Star - a.Star)[0];

export default {
  PelletManager: () => {
    SysRef.cardMain.openCard(hero());
    SysRef.pelletManager.openMe();
  },
  PelletTip: () => {
    // Pills are asked for first, so that the question has something to list.
    SysRef.sendRpcNotice('3.142', { cardonlyid: hero().OnlyID, itemid: SysRef.pelletManager.itemID, count: 10 });
    PelletTip.getMe().open(hero());
  },
};

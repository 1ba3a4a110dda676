import { CardPanel, CardTool, MyLogicData, SysRef } from '#game';
import { CardSoulResolveTip } from './CardSoulResolveTip';
import { JewelRedoManager } from './JewelRedoManager';
import type { Treasure } from './Treasure';
import { ownTreasure } from './Treasure';

const hero = () => CardTool.getCards().find((card) => ownTreasure(card))!;
const raised = (yibaolv: number, yibaorank: number): Treasure => {
  Object.assign(hero().Data, { yibaolv, yibaorank });
  return ownTreasure(hero())!;
};

export default {
  JewelManager: () => {
    CardPanel.getMe().openCard(hero());
    SysRef.jewelMan.openMe();
  },
  JewelIntenManager: () => SysRef.jewIntensMan.open(raised(9, 0)),
  JewelUpgradeManager: () => SysRef.jewUpgradeMan.open(raised(20, 9)),
  JewelRedoManager: () => JewelRedoManager.getMe().open(raised(20, 12)),
  CardSoulTip: () => SysRef.cardSoulTip.openTips(MyLogicData.data.bag.getItemByBaseId(210012)!, null, true),
  CardSoulResolveTip: () => CardSoulResolveTip.getMe().open(MyLogicData.data.bag.getItemByBaseId(210012)!),
  JewelTip: () => SysRef.jewelTip.openTips(MyLogicData.data.bag.getItemByBaseId(183900)!),
};

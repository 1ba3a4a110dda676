import { timer } from '#engine';
import { CardTool, ItemTool, SysRef } from '#game';
import { yingxiongchongshen } from './yingxiongchongshen';

/** One that has grown and fights nowhere. */
const hero = () => CardTool.getCards().find((card) => card.Level > 20 && !card.disOper())!;

export default {
  CardReborn: () => {
    const reward = ItemTool.splitAsItems('701013_230000|701001_180000|701012_1800|206006_45');
    SysRef.cardReborn.open({ card: hero(), reward });
  },
  CardResolve: () => SysRef.cardResolve.open(CardTool.getCards().find((card) => SysRef.cardResolve.isResolve(card))!),
  yingxiongchongshen: () => {
    const page = yingxiongchongshen.getMe();
    page.openMe();
    // Its window loads first.
    timer.once(300, page, () => page.isOpen && page.updateListFunction(hero()));
  },
};

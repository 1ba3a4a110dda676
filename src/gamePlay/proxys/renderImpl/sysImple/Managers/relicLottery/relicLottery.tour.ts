/*
 * Gives each panel a function that opens its tab and returns it when called.
 */
import { SysRef } from '#game';

const TYPE = 51;
const tab = (subType: number) => () => {
  SysRef.relicSkinLottery.jumpToBottomView(TYPE, subType);
  return SysRef.relicSkinLottery.id2Open[TYPE][subType];
};

export default { RelicSkinLotteryAct: tab(124), RelicSkinLotteryGift: tab(126), RelicSkinLotteryTask: tab(127) };

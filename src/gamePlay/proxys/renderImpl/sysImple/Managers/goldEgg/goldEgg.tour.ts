/*
 * Gives a function per panel that opens its tab and returns its entry in id2Open.
 */
import { SysRef } from '#game';

const tab = (subType: number) => () => {
  const { goldEggManager: eggs } = SysRef;
  eggs.jumpToBottomView(10, subType);
  return eggs.id2Open[10][subType];
};

export default {
  GoldEgg: tab(30),
  GoldEggDerive: tab(179),
};

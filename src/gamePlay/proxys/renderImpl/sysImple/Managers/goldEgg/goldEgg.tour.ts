import { SysRef } from '#game';
import { GoldEggPrizes } from './GoldEggPrizes';

const tab = (subType: number) => () => {
  const { goldEggManager: eggs } = SysRef;
  eggs.jumpToBottomView(10, subType);
  return eggs.id2Open[10][subType];
};

export default {
  GoldEgg: tab(30),
  GoldEggDerive: tab(179),
  GoldEggPrizes: () => {
    GoldEggPrizes.getMe().show(1);
    return GoldEggPrizes.getMe();
  },
};

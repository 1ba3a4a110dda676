import { SysRef } from '#game';

const TYPE = 54;
const tab = (subType: number) => () => {
  SysRef.zenSpiritWorldManager.jumpToBottomView(TYPE, subType);
  return SysRef.zenSpiritWorldManager.id2Open[TYPE][subType];
};

export default { ZenSpiritWorldImpl: tab(129), ZenSpiritGiftPanel: tab(131), ZenSpiritTaskImpl: tab(132) };

import { SysRef } from '#game';

const tab = (subType: number) => () => {
  const { goldEggNewManager: eggs } = SysRef;
  eggs.jumpToBottomView(74, subType);
  return eggs.id2Open[74][subType];
};

export default { GoldEggNewAct: tab(200), GoldEggNewGift: tab(201), GoldEggNewTaskAct: tab(218) };

/*
 * Gives for each panel a function that opens it and returns it.
 */
import { SysRef } from '#game';
import { PetOptionalBagPanel } from './PetOptionalBagPanel';
import { wishedPets } from './wishedPets';

const TYPE = 56;
/**
 * Returns a function, so nothing opens until the entry is called.
 */
const tab = (subType: number) => () => {
  SysRef.petOptional.jumpToBottomView(TYPE, subType);
  return SysRef.petOptional.id2Open[TYPE][subType];
};

export default {
  PetOptionalAct: () => {
    // Set before the tab opens, so that it opens with a pet wished for.
    SysRef.petOptional.petOptional.card = wishedPets()[2];
    return tab(138)();
  },
  PetOptionalTask: tab(191),
  PetOptionalBaseGift: tab(139),
  YiShouLiBaoManager: tab(196),
  PetOptionalBagPanel: () => {
    PetOptionalBagPanel.getMe().showPanel(wishedPets()[1]);
    return PetOptionalBagPanel.getMe();
  },
};

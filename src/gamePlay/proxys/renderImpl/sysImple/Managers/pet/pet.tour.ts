/*
 * Opens the pet panels with sample data, one function for each entry, keyed by panel name. The
 * samples come from the player's first pet, from two fixed pet signs or from the first row of a
 * table, so those entries need such a pet or row to exist.
 */
import { SysRef, TplTable } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { PetActivationManager } from './PetActivationManager';
import { PetActPanel } from './PetActPanel';
import { PetAttrTips } from './PetAttrTips';
import { PetChange, tradeOf } from './PetChange';
import { PetChangePanel } from './PetChangePanel';
import { PetChangeTpl } from './PetChangeTpl';
import { PetUpStarManager } from './PetUpStarManager';
import { PetUpStarSucPanel } from './PetUpStarSucPanel';
import { petAttrValues } from './petAttrs';

const FOX = 1901;
const HAWK = 1906;
const rows = (sign: number) => SysRef.pet.getPetTpl(sign);

export default {
  PetManager: () => SysRef.pet.openMe(),
  // With no hero given, a pet that is worn gets an empty record here; one that is not worn gets
  // its shares.
  PetAttrTips: () => PetAttrTips.getMe().open(petAttrValues(SysRef.pet.pets[0], null)),
  PetChangeTips: async () => {
    await opened(SysRef.pet);
    SysRef.petChangeTips.open({ type: 0, title: '选择英雄' });
    // The view is reached with non-null assertions below, so it has to be open first.
    await until(() => SysRef.petChangeTips.isOpen);
    SysRef.petChangeTips.uiLoader!.view!.listCard.selectedIndex = 1;
  },
  PetUpStarManager: () => PetUpStarManager.getMe().open(SysRef.pet.pets[0]),
  // Indexes 4 and 5 are neighbouring rows of the same pet, so its table needs at least six.
  PetUpStarSucPanel: () => PetUpStarSucPanel.getMe().showPanel({ tplOld: rows(FOX)[4], tplNew: rows(FOX)[5] }),
  PetActivationManager: () => PetActivationManager.getMe().showMe(rows(HAWK)[1]),
  PetActSuccess: () => SysRef.petActSuccess.present(FOX),
  PetActPanel: () => PetActPanel.getMe().showPanel(SysRef.petRelation.getTpl(9)[0]),
  PetChangePanel: () => PetChangePanel.getMe().openMe(),
  PetChange: () => PetChange.getMe().open(tradeOf(TplTable.getTbl(PetChangeTpl).getAll()[0])),
};

/*
 * Maps the name of each panel to a function that opens it with fixed data, so that it can be shown
 * without playing up to it. Pets, constellations and boxes come from the managers, while some
 * numbers are simply made up. The entries don't depend on one another.
 */
import { SysRef } from '#game';
import { PetConsActPanel } from './PetConsActPanel';
import { PetConstellationAttrLib } from './PetConstellationAttrLib';
import { PetConstellationChange } from './PetConstellationChange';
import { PetConstellationDetails } from './PetConstellationDetails';
import { PetConstellationExcluPanel } from './PetConstellationExcluPanel';
import { PetConstellationLib } from './PetConstellationLib';
import { PetConstellationRefine } from './PetConstellationRefine';
import { PetConstellationTips } from './PetConstellationTips';
import { PetConstellationUpStar } from './PetConstellationUpStar';
import { PetStarMapAttrPanel } from './PetStarMapAttrPanel';
import { PetStarMapEffect } from './PetStarMapEffect';
import { PetStarMapOverview } from './PetStarMapOverview';

const FOX = 1901;
const FIRE = 201;
const DIPPER = 202;
/**
 * Built for use type 3, in which a constellation can't be changed. The sign and star must exist,
 * as a missing result isn't handled.
 */
const cons = (sign: number, lv: number) => SysRef.petConstellationManager.getTplStrucData(sign, lv, 3)!;
/**
 * A function, so the manager is asked when an entry runs and not when the module loads.
 */
const box = () => SysRef.petStarMapManager.boxesOf(FOX)[0];

export default {
  PetStarMapManager: () => SysRef.petStarMapManager.showPanel({ petSign: FOX }),
  PetConstellationManager: () => {
    // The star map opens first, as the page of constellations is opened over it in play too.
    SysRef.petStarMapManager.showPanel({ petSign: FOX });
    SysRef.petConstellationManager.openMe();
  },
  PetStarMapOverview: () => PetStarMapOverview.getMe().open({ petSign: FOX }),
  // The figures are made up and needn't fit any pet.
  PetStarMapAttrPanel: () =>
    PetStarMapAttrPanel.getMe().open({ attr: [{ type: 1, value: 1200 }], petCp: 3000, addCpCons: 60 }),
  PetStarMapEffect: () => PetStarMapEffect.getMe().openMe(),
  PetConsActPanel: () => PetConsActPanel.getMe().showPanel(cons(FIRE, 1)),
  PetConstellationTips: () => PetConstellationTips.getMe().openTips({ constell: cons(FIRE, 1), useType: 3 }),
  PetConstellationUpStar: () => PetConstellationUpStar.getMe().open({ signId: FIRE }),
  PetConstellationRefine: () => PetConstellationRefine.getMe().open({ signId: FIRE }),
  PetConstellationChange: () => PetConstellationChange.getMe().open({ constell: cons(FIRE, 1), box: box() }),
  // One wearer is claimed without putting the constellation on a pet, and `constell: null` stands
  // for an empty box.
  PetConstellationDetails: () =>
    PetConstellationDetails.getMe().open({ data: { tpl: cons(FIRE, 1), constell: null, currWear: 1, box: box() } }),
  PetConstellationLib: () => PetConstellationLib.getMe().openMe(),
  PetConstellationAttrLib: () => PetConstellationAttrLib.getMe().open({ signId: DIPPER }),
  PetConstellationExcluPanel: () => PetConstellationExcluPanel.getMe().openBySign(FIRE),
};

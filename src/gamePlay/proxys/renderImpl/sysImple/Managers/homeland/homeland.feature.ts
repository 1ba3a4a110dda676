/*
 * Registers the homeland's managers, its page and its red dots under the names by which the rest
 * of the game finds them. The tests and the tour reach these managers as SysRef.homeland,
 * SysRef.petEgg and so on, so a renamed key breaks those calls. The page's two entries name their
 * managers directly and carry tab numbers 0 and 3, which are not positions in the list.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { HomeLandHelp } from './HomeLandHelp';
import { HomeLandManager } from './HomeLandManager';
import { HomeLandPetEgg } from './HomeLandPetEgg';
import { HomeLandPrivilege } from './HomeLandPrivilege';
import { HomeLandSelectCard } from './HomeLandSelectCard';
import { HomeLandSpeedTip } from './HomeLandSpeedTip';
import { HomeLandTips } from './HomeLandTips';
import { HomeLandUpgrade } from './HomeLandUpgrade';
import { HomeLandUpgradeSpeed } from './HomeLandUpgradeSpeed';
import { ManHuangZhiDiManager } from './ManHuangZhiDiManager';
import { StargazingTowerManager } from './StargazingTowerManager';

/**
 * Merged into the game's own interface, for types only: it adds the key under which the page is
 * listed below.
 */
declare module '#game' {
  interface PageHosts {
    manHuangZhiDiManager: PageHost;
  }
}

/** Home: the homeland, a yard with buildings that heroes work in and guild mates help with. */
export default feature({
  managers: {
    homeland: HomeLandManager,
    homeLandHelp: HomeLandHelp,
    homeLandPrivilege: HomeLandPrivilege,
    homeLandSelectCard: HomeLandSelectCard,
    homeLandSpeedTip: HomeLandSpeedTip,
    homeLandTips: HomeLandTips,
    homelandUpgrade: HomeLandUpgrade,
    homeLandUpgradeSpeed: HomeLandUpgradeSpeed,
    manHuangZhiDiManager: ManHuangZhiDiManager,
    petEgg: HomeLandPetEgg,
    stargazingTower: StargazingTowerManager,
  },
  pages: {
    manHuangZhiDiManager: [
      { manager: HomeLandManager, tab: 0, label: '家园', funId: 215, dot: 449 },
      { manager: StargazingTowerManager, tab: 3, label: '观星楼', funId: 216, dot: 'PET_GUANXINGLOU_TIP' },
    ],
  },
  redDots: [
    'HOMELAND_BUILDTIP0',
    'HOMELAND_BUILDTIP1',
    'HOMELAND_BUILDTIP2',
    'HOMELAND_BUILDTIP3',
    'HOMELAND_BUILDTIP4',
    'HOMELAND_BUILDTIP5',
    'HOMELAND_BUILDTIP6',
    'HOMELAND_FRIENDTIP',
    'HOME_LAND_DANGHUN_1',
    'HOME_LAND_DANGHUN_2',
    'PET_GUANXINGLOU_TIP',
  ],
});

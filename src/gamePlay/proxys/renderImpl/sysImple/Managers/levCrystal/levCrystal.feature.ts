/*
 * Registers the four managers of the crystal and sets three of them as tabs into the page of the
 * fourth. The declarations add the notice and the page host to the types of the game, so other
 * code can use both by name.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { CrystalBuff } from './CrystalBuff';
import { CrystalLevel } from './CrystalLevel';
import { LevelShareMaster } from './LevelShareMaster';
import { LevState } from './LevState';

declare module '#game' {
  interface LocalNotices {
    /**
     * Carries nothing: whoever hears it reads the new state off the crystal.
     */
    crystalChanged: null;
  }
  interface PageHosts {
    levelShareMaster: PageHost;
  }
}

/** Heroes: the level crystal, which lends weaker heroes the level of the strongest five. */
export default feature({
  managers: {
    crystalBuff: CrystalBuff,
    crystalLevel: CrystalLevel,
    levelShareMaster: LevelShareMaster,
    levState: LevState,
  },
  pages: {
    levelShareMaster: [
      { manager: CrystalLevel, tab: 0, label: '水晶等级', dot: 'LC_CAN_LEVUP_SHARELEV' },
      { manager: CrystalBuff, tab: 1, label: '水晶祝福', dot: 'LC_STUFF_TIP' },
      { manager: LevState, tab: 2, label: '境界共鸣', funId: 141 },
    ],
  },
  redDots: ['LC_STUFF_TIP'],
});

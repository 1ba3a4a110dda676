/** The place of a ranking event, and what is counted there: it lies beside each of the first three. */
export interface RaceLook {
  readonly ground: string;
  /** How high that picture is, if not 900. */
  readonly high?: number;
  /** What turns behind the first, if not a gold hoop. */
  readonly ring?: string;
  readonly beside: readonly [string, string, string];
}

export const gems: RaceLook = {
  ground: 'ui/race/raceGems.webp',
  beside: ['ui/race/raceGem0.png', 'ui/race/raceGem1.png', 'ui/race/raceGem2.png'],
};
export const pets: RaceLook = {
  ground: 'ui/race/raceStars.webp',
  ring: 'ui/race/raceSphere.webp',
  beside: ['ui/race/stand_fox_1901_1.png', 'ui/race/stand_crane_12_1.png', 'ui/race/stand_deer_7_1.png'],
};
export const jewels: RaceLook = {
  ground: 'ui/kiln/kilnYard.webp',
  high: 800,
  beside: ['ui/race/raceJewel0.png', 'ui/race/raceJewel1.png', 'ui/race/raceJewel2.png'],
};
export const nests: RaceLook = {
  ground: 'ui/common/dungeonGate.webp',
  high: 1334,
  beside: ['ui/race/stand_tiger_4_1.png', 'ui/race/stand_crane_5_1.png', 'ui/race/stand_fox_9_1.png'],
};
export const runes: RaceLook = {
  ground: 'ui/mini/stoneCourt.webp',
  high: 1334,
  beside: ['ui/race/raceRune0.png', 'ui/race/raceRune1.png', 'ui/race/raceRune2.png'],
};
export const scrolls: RaceLook = {
  ground: 'ui/modes/swordHill.webp',
  high: 1334,
  beside: ['ui/race/raceScroll0.png', 'ui/race/raceScroll1.png', 'ui/race/raceScroll2.png'],
};
export const ingots: RaceLook = {
  ground: 'ui/common/market.webp',
  high: 1334,
  beside: ['ui/race/raceIngot0.png', 'ui/race/raceIngot1.png', 'ui/race/raceIngot2.png'],
};
/** Where several servers meet. */
export const meres: RaceLook = {
  ground: 'ui/hefu/joinedMeres.webp',
  beside: ['ui/race/raceIngot2.png', 'ui/race/raceGem1.png', 'ui/race/raceIngot0.png'],
};
export const relics: RaceLook = {
  ground: 'ui/gumu/tomb.webp',
  high: 1334,
  beside: ['ui/race/raceRelic0.png', 'ui/race/raceRelic1.png', 'ui/race/raceRelic2.png'],
};
export const clouds: RaceLook = {
  ground: 'ui/common/skyBridge.webp',
  high: 1334,
  beside: ['ui/race/raceRelic2.png', 'ui/race/raceGem0.png', 'ui/race/raceJewel1.png'],
};

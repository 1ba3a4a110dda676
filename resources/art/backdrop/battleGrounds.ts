/*
 * Collects the battle painters and gives each the same tall picture. A painter works in stage
 * coordinates, and the shift by 146 leaves 146 units above the stage and 145 below it.
 */
import { place } from '../svg';
import { bambooRain } from './battle/bambooRain';
import { burningMarket } from './battle/burningMarket';
import { crystalCave } from './battle/crystalCave';
import { festivalStreet } from './battle/festivalStreet';
import { floodedTemple } from './battle/floodedTemple';
import { dock, landing, wharf } from './battle/landing';
import { skyIsles } from './battle/skyIsles';
import { snowPass } from './battle/snowPass';
import { towerInside } from './battle/towerInside';
import type { Painter } from './parts';

/** Drawn for a stage of 750 x 1334, they go on above and below it, as tall phones need. */
const field = (paint: Painter): readonly [readonly [number, number], Painter] => [
  [750, 1625],
  (w) => place('translate(0 146)', paint(w)),
];

/**
 * A painter listed here has to cover y -146 to 1479, or the ends of the picture stay bare. Each
 * entry pairs the size with the shifted painter.
 */
export const battleGrounds = {
  battleSnowPass: field(snowPass),
  battleCrystalCave: field(crystalCave),
  battleSkyIsles: field(skyIsles),
  battleFestivalStreet: field(festivalStreet),
  battleFloodedTemple: field(floodedTemple),
  battleBambooRain: field(bambooRain),
  battleTowerInside: field(towerInside),
  battleBurningMarket: field(burningMarket),
  battleLanding: field(landing),
  battleWharf: field(wharf),
  battleDock: field(dock),
} as const;

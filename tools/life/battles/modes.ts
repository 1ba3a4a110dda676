import type { Keeper } from '../Keeper';
import { Arena } from './Arena';
import { CampTowers } from './CampTowers';
import { Convoys } from './Convoys';
import { Corridor } from './Corridor';
import { EndlessTrial } from './EndlessTrial';
import { Errands } from './Errands';
import { GemBounty } from './GemBounty';
import { GodRealm } from './GodRealm';
import { Guild } from './Guild';
import { March } from './March';
import { Nests } from './Nests';
import { PeachGarden } from './PeachGarden';
import { Purgatory } from './Purgatory';
import { SwordTomb } from './SwordTomb';
import { Trials } from './Trials';
import { Voyage } from './Voyage';

export interface Mode {
  /** All that today allows. */
  play(): void;
}

/** What is played each day beside the campaign and the trial tower. */
export const modes: readonly (new (keeper: Keeper) => Mode)[] = [
  Guild,
  Trials,
  Arena,
  EndlessTrial,
  March,
  CampTowers,
  Nests,
  PeachGarden,
  SwordTomb,
  Corridor,
  Voyage,
  Errands,
  Convoys,
  GemBounty,
  Purgatory,
  GodRealm,
];

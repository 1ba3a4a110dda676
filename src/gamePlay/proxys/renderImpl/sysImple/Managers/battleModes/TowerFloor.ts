import type { ShownFloor } from './ChallengePanel';

/** A floor in the list of a tower. */
export interface TowerFloor extends ShownFloor {
  /** It opens on the day after this one of the server. */
  readonly openDay: number;
  /** The player stands there: on the one that comes next, or at the top. */
  readonly isHere: boolean;
  readonly tower: Tower;
}

/** What a floor's buttons ask of its tower. */
export interface Tower {
  /** The first part of the names of its pictures. */
  readonly look: 'pagoda' | 'purgatory';
  /** Opens the challenge of a floor; `ob` only shows it. */
  openFloor(floor: TowerFloor, ob?: boolean): void;
  sweep(floor: TowerFloor): void;
}

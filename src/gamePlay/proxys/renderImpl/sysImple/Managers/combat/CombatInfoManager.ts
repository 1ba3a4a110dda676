import { ManagerBase } from '#game';

/** The bar that lies over battles. It has no panel yet. */
export class CombatInfoManager extends ManagerBase {
  /** Battles run this many times faster, except for the hunt. */
  speedRate = 1;
}

/*
 * Ties the general door cell to the data of tower doors.
 */
import { ModeDoor } from '#game';
import type { TowerDoor } from './RaceMainPanel';

export class TowerDoorCell extends ModeDoor<TowerDoor> {}

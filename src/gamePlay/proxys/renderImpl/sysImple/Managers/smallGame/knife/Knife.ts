import type { Character } from './Character';
import { Collider } from './Collider';

const RADIUS = 24;

/** A knife on its way around somebody. */
export class Knife {
  /** From the middle of its holder; degrees. */
  x = 0;
  y = 0;
  rotation = 0;
  /** Its place on the ring. */
  index = 0;
  readonly collider: Collider<Knife>;

  constructor(public helder: Character | null) {
    this.collider = new Collider<Knife>('knife', this, RADIUS);
  }

  /** Rings of many knives touch as a whole. */
  set isEnableColl(on: boolean) {
    this.collider.radius = on ? RADIUS : 0;
  }
}

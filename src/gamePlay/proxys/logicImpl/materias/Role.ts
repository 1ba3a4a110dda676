import { getLocalText } from '../../../../game/orv/render/sysTools/utils/localText';
import type { Behave } from '../types/BehaveType';
import { Cret } from './Cret';
import { Equipment } from './Equipment';

/** Steers a role on the map. */
export interface RoleControl {
  readonly autoHunting: boolean;
  /** Without one it stops. */
  changeBehave(behave: Behave | null): void;
}

/** A unit of the player's own side. */
export class Role extends Cret {
  readonly equipment = new Equipment();
  ai: RoleControl | null = null;

  constructor(fellowID = 0, pet = false) {
    super(fellowID, pet);
    this.sv('skills', {});
  }

  /** Nameless ones go by what they are. */
  override get name(): string {
    return this.v('name') ?? getLocalText(524);
  }
}

import type { Sprite } from '#engine';
import type { Drop } from '../../../gamePlay/proxys/avatarImpl/effect/DropItem';
import type { MapChange } from '../../../gamePlay/proxys/logicImpl/cmd/MapChangeCus';

/** Runs the actors on the map. */
export interface IAvatarProxy {
  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void;
  update(): void;
  /** The player's role stands elsewhere. */
  mapChange(body: MapChange): void;
  addDropItem(drop: Drop): void;
  getDropItem(id: number): Sprite | null;
  removeDropItem(body: { readonly id: number }): void;
  /** By the id that it has on this map. */
  getRole(id: number): Sprite | null;
}

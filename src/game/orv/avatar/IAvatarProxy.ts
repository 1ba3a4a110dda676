import type { Sprite } from '#engine';
import type { Drop } from '../../../gamePlay/proxys/avatarImpl/effect/DropItem';

/** Runs the actors on the map. */
export interface IAvatarProxy {
  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void;
  update(): void;
  addDropItem(drop: Drop): void;
  getDropItem(id: number): Sprite | null;
  removeDropItem(body: { readonly id: number }): void;
  /** By the id that it has on this map. */
  getRole(id: number): Sprite | null;
}

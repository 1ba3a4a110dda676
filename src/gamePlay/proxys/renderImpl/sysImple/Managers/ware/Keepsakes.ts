import { single } from '#src/kelto/framework/single';

type Owns = (item: number) => boolean;

/** Items of which one is enough, such as skins. The features that keep them say which the player has. */
export class Keepsakes {
  private readonly _owners: Owns[] = [];

  static bind(owns: Owns): void {
    single(Keepsakes)._owners.push(owns);
  }

  static has(item: number): boolean {
    return single(Keepsakes)._owners.some((owns) => owns(item));
  }
}

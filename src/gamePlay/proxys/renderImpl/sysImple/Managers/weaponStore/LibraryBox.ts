/*
 * Fills the icon as its parent does, then writes the name, or nothing for null or an unknown id.
 */
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import type { ShownWeapon } from './WeaponStoreIconBox';
import { WeaponStoreIconBox } from './WeaponStoreIconBox';

/** A weapon of the collection, with its name. */
export class LibraryBox extends WeaponStoreIconBox {
  /**
   * A class that overrides only the setter would read undefined.
   */
  override get dataSource(): ShownWeapon | null {
    return super.dataSource;
  }
  override set dataSource(weapon: ShownWeapon | null) {
    super.dataSource = weapon;
    this.nodes.labName.text = (weapon && WeaponStoreBasicsTpl.queryByID(weapon.id)?.name) ?? '';
  }
}

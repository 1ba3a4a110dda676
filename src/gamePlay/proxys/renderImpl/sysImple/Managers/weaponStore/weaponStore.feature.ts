import { feature } from '#game';
import { WeaponStoreManager } from './WeaponStoreManager';
import { WeaponStorePiecesTips } from './WeaponStorePiecesTips';

export default feature({
  managers: { weaponStoreMan: WeaponStoreManager, weaponStorePiecesTips: WeaponStorePiecesTips },
  redDots: ['WEAPON_STORE', 'WEAPON_STORE_TAB_2'],
});

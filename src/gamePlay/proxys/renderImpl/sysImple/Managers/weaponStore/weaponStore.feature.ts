import { feature } from '#game';
import { WeaponStoreManager } from './WeaponStoreManager';
import { WeaponStorePiecesTips } from './WeaponStorePiecesTips';
import { WeaponStoreReward } from './WeaponStoreReward';

/** Character: the hall of divine weapons, all of which strengthen every hero. */
export default feature({
  managers: {
    weaponStoreMan: WeaponStoreManager,
    weaponStorePiecesTips: WeaponStorePiecesTips,
    weaponStoreReward: WeaponStoreReward,
  },
  redDots: ['WEAPON_STORE', 'WEAPON_STORE_TAB_2'],
});

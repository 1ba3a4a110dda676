import type { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';

/** A weapon as the lists show it, owned or not. */
export interface WeaponEntry {
  readonly id: number;
  readonly qual: number;
  readonly maxLv: number;
  readonly maxStar: number;
  awake: number;
  /** 0: the player lacks it. */
  lvl: number;
  star: number;
  task: number;
  /** Held of it. */
  pieces: number;
  /** There are enough to make it. */
  alive: boolean;
  /** It can be made or raised. */
  hot: boolean;
  /** Shows how it looks when it is awakened. */
  show: boolean;
}

export const entriesOf = (weapons: readonly WeaponStoreBasicsTpl[]): WeaponEntry[] =>
  weapons.map(({ id, quality: qual }) => {
    const { maxLev: maxLv = 0, maxStar = 0 } = WeaponStoreUplvlTpl.queryByID(id) ?? {};
    const fresh = { awake: 0, lvl: 0, star: 1, task: 0, pieces: 0, alive: false, hot: false, show: false };
    return { id, qual, maxLv, maxStar, ...fresh };
  });

const rankOf = ({ alive, lvl }: WeaponEntry): number => (alive ? 1 : lvl ? 0 : -1);

/** What can be made now, then what the player has, then the rest. */
export const inOrder = (a: WeaponEntry, b: WeaponEntry): number =>
  rankOf(b) - rankOf(a) || b.qual - a.qual || b.lvl - a.lvl;

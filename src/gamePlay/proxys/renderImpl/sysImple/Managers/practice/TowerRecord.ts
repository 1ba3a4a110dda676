import type { pbTowerRecord } from '#netData';

/** A battle for a floor that can be watched: the fastest (0), that of the lowest power (1), or the own one (2). */
export type TowerRecord =
  { readonly rectype: number; readonly noOne: true } | (Readonly<pbTowerRecord> & { readonly noOne: false });

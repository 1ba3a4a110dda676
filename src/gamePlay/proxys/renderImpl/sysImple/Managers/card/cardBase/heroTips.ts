import { single } from '#src/kelto/framework/single';

/** Heroes that the player can do something for, as their panel found out last. */
class HeroTips extends Set<number> {}

export function setTip(onlyId: number, on: boolean): void {
  if (on) single(HeroTips).add(onlyId);
  else single(HeroTips).delete(onlyId);
}

export const hasTip = (onlyId: number): boolean => single(HeroTips).has(onlyId);

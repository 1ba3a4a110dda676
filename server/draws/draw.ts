import type { Chance } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/odds/chances';

/** Clients show the same odds. */
export type { Chance } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/odds/chances';
export { chancesIn, unpacked } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/odds/chances';

/** One of the chances; `random` is from 0 up to 1. */
export function draw(chances: readonly Chance[], random: number): Chance {
  let rest = random * chances.reduce((sum, { weight }) => sum + weight, 0);
  for (const chance of chances) {
    rest -= chance.weight;
    if (rest < 0) return chance;
  }
  return chances[chances.length - 1];
}

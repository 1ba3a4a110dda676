import { TplTable } from '#game';
import type { HomeLandBuildTpl } from './HomeLandBuildTpl';
import type { EggChance } from './HomeLandPetEggOutputBox';
import { HomeLandPetEggTpl } from './HomeLandPetEggTpl';
import { HomeLandTools } from './HomeLandTools';
import { findChances } from './homeRules';

const WHOLE = 10_000;

/** What the nest lays in an hour, with those who help there and without them. */
export function eggChancesOf({ specialOutput, type }: HomeLandBuildTpl): EggChance[] {
  const now = findChances(specialOutput, HomeLandTools.getFindRate(type));
  const shareOf = (pool: readonly (readonly number[])[], egg: number): number =>
    (pool.find(([item]) => item === egg)?.[2] ?? 0) / WHOLE;
  return TplTable.getTbl(HomeLandPetEggTpl)
    .getAll()
    .map(({ id, quality }) => {
      const [realRate, baseRate] = [now, specialOutput].map((pool) => shareOf(pool, id));
      return { quality, isUnlock: baseRate > 0, realRate, baseRate, gapRate: realRate - baseRate };
    });
}

import { ThreeRealmsQiBing } from './ThreeRealmsQiBing';
import { ThreeRealmsSeason } from './ThreeRealmsSeason';
import { ThreeRealmsSeasonParms as Param } from './ThreeRealmsSeasonParms';

/** The season that runs, and its parameters as whole numbers. */
export interface SeasonRules {
  /** Of `ThreeRealmsSeason`. */
  readonly feature: number;
  /** The first number of a parameter, 0 without one. */
  param(id: number): number;
}

/** What heroes of the camps that a week favours gain in attack, in ten-thousandths. */
export const FAVOUR = 1500;

const WHOLE = 10_000;
const { SEASON_1, SEASON_2, SEASON_3, SEASON_5 } = ThreeRealmsSeason;
const { TRFPID_CHIHOU, TRFPID_SISHI, TRFPID_ZHONGJUN } = ThreeRealmsQiBing;

/** Map pixels a second; `gained` is what the guild marches faster, in ten-thousandths. */
export function speedIn({ feature, param }: SeasonRules, speed: number, option = 0, gained = 0): number {
  const isFast = feature === SEASON_2 || (feature === SEASON_5 && option === TRFPID_CHIHOU);
  return speed * (1 + (gained + (isFast ? param(Param.TRFPID_SpeedUp) : 0)) / WHOLE);
}

export function staminaIn({ feature, param }: SeasonRules, cost: number, option = 0): number {
  const isLight = feature === SEASON_2 || (feature === SEASON_5 && option === TRFPID_CHIHOU);
  return Math.max(0, cost - (isLight ? param(Param.TRFPID_ReduceStaminaCost) : 0));
}

/** The full life of a fort. */
export const fortLifeIn = ({ feature, param }: SeasonRules, life: number, isHome: boolean): number =>
  life + (feature === SEASON_1 && isHome ? param(Param.TRFPID_HomelandHP) : 0);

/** Whether the season itself protects a fort. */
export const protectsIn = ({ feature }: SeasonRules, isHome: boolean): boolean => feature === SEASON_1 && isHome;

/** Lamps scatter mist, mist hides swords, swords cut lamps down. */
export const beats = (option: number, other: number): boolean => option > 0 && other === (option % 3) + 1;

/** What a team's banner gives it, in ten-thousandths. */
export function bannerIn({ feature, param }: SeasonRules, option: number): { attack: number; life: number } {
  if (feature !== SEASON_5) return { attack: 0, life: 0 };
  return {
    attack: option === TRFPID_SISHI ? param(Param.TRFPID_SwordBuff) : 0,
    life: option === TRFPID_ZHONGJUN ? param(Param.TRFPID_StationHP) : 0,
  };
}

/** A team of the main camp mends walls like two. */
export const mendersIn = ({ feature }: Pick<SeasonRules, 'feature'>, option: number): number =>
  feature === SEASON_5 && option === TRFPID_ZHONGJUN ? 2 : 1;

/** Who has sworn to win or fall doesn't come back. */
export const returnsIn = ({ feature }: Pick<SeasonRules, 'feature'>, option: number): boolean =>
  feature !== SEASON_5 || option !== TRFPID_SISHI;

/** Whether players choose something for their teams before these go out. */
export const asksForOption = (feature: number): boolean => feature === SEASON_3 || feature === SEASON_5;

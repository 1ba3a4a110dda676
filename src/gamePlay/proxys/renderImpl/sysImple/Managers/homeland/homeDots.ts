import { RDType } from '#game';

/** Red dot of a building that has risen, and was not looked at since. */
export const buildTipOf = (type: number): number => Number(RDType[`HOMELAND_BUILDTIP${type}` as keyof typeof RDType]);

/** That of the homeland, and that of the city's way to it. */
export const HOME_DOT = 449;
export const CITY_DOT = 408;

import { RDType } from '#game';

/** Red dot of a building that has risen, and was not looked at since. */
export const buildTipOf = (type: number): number => Number(RDType[`HOMELAND_BUILDTIP${type}` as keyof typeof RDType]);

/** Red dot of the homeland. */
export const HOME_DOT = 449;
/** Red dot of the city's way to it. */
export const CITY_DOT = 408;

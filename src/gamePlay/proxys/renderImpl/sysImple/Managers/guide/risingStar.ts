import { Card, SysRef } from '#game';

/** The hero has all that its next star takes. */
export const canRiseByStar = (entry: unknown): boolean => entry instanceof Card && SysRef.cardMain.checkUpStar(entry);

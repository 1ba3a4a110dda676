import { CardLevTpl } from '#game';

/** The highest level for a star. */
export const levelCapOf = (star: number): number => CardLevTpl.queryByStar(star).at(-1)?.id ?? 0;

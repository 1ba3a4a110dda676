/** What "2.162" asks for. */
export const TombAsk = { FIGHT: 1, DAY: 2, CHAPTER: 3 } as const;

/** Stars of a stage. */
export const STAR = 3;
/** Stages of a chapter. */
export const STAGES = 10;
export const FULL = STAR * STAGES;

/** What opens a chapter; null is nothing. */
export interface Gate {
  readonly level: number;
  readonly stars: number;
  /** It opens on the day after this one of the server. */
  readonly day: number;
}

/** "1_level|2_stars|3_day" */
export function gateOf(unlock: string): Gate | null {
  if (!unlock.includes('|')) return null;
  const [level = 0, stars = 0, day = 0] = unlock.split('|').map((piece) => Number(piece.split('_')[1]));
  return { level, stars, day };
}

/** Whether a row of stages ended with all stars that a chapter asks for. */
interface Reached {
  readonly level: number;
  readonly day: number;
  /** Of the chapter before. */
  readonly stars: number;
  readonly cleared: number;
}

export const opens = (gate: Gate | null, { cleared, day, level, stars }: Reached): boolean =>
  !gate || (stars > 0 && stars >= gate.stars && level >= gate.level && day > gate.day && cleared === STAGES);

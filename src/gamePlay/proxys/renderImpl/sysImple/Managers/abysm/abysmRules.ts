export const ABYSM_FUNCTION = 194;
export const DAY = 86_400;
/** Kinds of stages. */
export const StageKind = { LEFT: 1, RIGHT: 2, BOSS: 3 } as const;
/** Their line-ups. */
export const teams: Readonly<Record<number, number>> = {
  [StageKind.LEFT]: 28,
  [StageKind.RIGHT]: 27,
  [StageKind.BOSS]: 34,
};

/** Seconds until a stage opens; 0 when it is open. Times are server seconds. */
export function waitsFor(unlockDay: number, start: number, now: number): number {
  const elapsed = now - start;
  return Math.ceil(elapsed / DAY) <= unlockDay ? DAY * unlockDay - elapsed : 0;
}

export const isMet = (con: readonly number[], cleared: ReadonlySet<number>): boolean =>
  con.some((id) => id === 0 || cleared.has(id));

interface Level {
  readonly level: number;
  readonly isbossclear: boolean;
}

/** The floor where the player stands: the first whose boss is alive, else the last one. */
export const fightFloor = (levels: readonly Level[]): number =>
  (levels.find(({ isbossclear }) => !isbossclear) ?? levels.at(-1))?.level ?? 1;

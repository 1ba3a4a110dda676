/** Something that runs for some days of each cycle. */
export interface Turn {
  readonly key: string;
  readonly length: number;
  /** The day of the cycle on which it has to begin; the others take what is free. */
  readonly begin?: number;
}

/** On which day of the cycle each begins, so that as few as possible run at a time and nearly each day brings a new one. */
export function spread(turns: readonly Turn[], cycle: number): ReadonlyMap<string, number> {
  const begins = new Map<string, number>();
  const running = new Array<number>(cycle).fill(0);
  const daysOf = (begin: number, length: number): number[] =>
    Array.from({ length: Math.min(length, cycle) }, (_, i) => (begin + i) % cycle);
  const place = ({ key, length }: Turn, begin: number): void => {
    begins.set(key, begin);
    for (const day of daysOf(begin, length)) running[day]++;
  };
  for (const turn of turns) if (turn.begin !== undefined) place(turn, turn.begin % cycle);
  for (const turn of turns) {
    if (turn.begin !== undefined) continue;
    const taken = new Set(begins.values());
    const costs = running.map((_, begin) => {
      const beside = daysOf(begin, turn.length).map((day) => running[day]);
      return Math.max(...beside) * cycle + beside.reduce((sum, each) => sum + each, 0) + Number(taken.has(begin));
    });
    place(turn, costs.indexOf(Math.min(...costs)));
  }
  return begins;
}

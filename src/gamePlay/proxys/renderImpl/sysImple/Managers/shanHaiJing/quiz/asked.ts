/** A quiz as the server keeps it. */
export interface Asked {
  readonly question: number;
  answer: number;
  /** Others were asked. */
  helped: boolean;
  /** How many of them take each option. */
  readonly picks: Map<number, number>;
  readonly helpers: Set<string>;
}

export const newQuestion = (question: number): Asked => ({
  question,
  answer: 0,
  helped: false,
  picks: new Map(),
  helpers: new Set(),
});

/** Adds what somebody would say; once each. */
export function pick(asked: Asked, who: string, answer: number): boolean {
  if (asked.helpers.has(who)) return false;
  asked.helpers.add(who);
  asked.picks.set(answer, (asked.picks.get(answer) ?? 0) + 1);
  return true;
}

export const countsOf = ({ picks }: Asked) => Array.from(picks, ([key, val]) => ({ key, val }));

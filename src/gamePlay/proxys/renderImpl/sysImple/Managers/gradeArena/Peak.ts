import type { Briefing, Contestant } from '#sample';
import { isGone, isPlayer, seedsOf } from '#sample';
import { PEAK_ROUNDS } from './gradeRules';

/** Two who meet in a round. */
export interface Pairing {
  readonly stage: number;
  readonly round: number;
  /** Its place within the round, from 0. */
  readonly cell: number;
  readonly left: Contestant;
  readonly right: Contestant;
  /** Null until they have fought. */
  result: {
    readonly leftWins: boolean;
    readonly fights: readonly number[];
    readonly briefs: readonly Briefing[];
    readonly time: number;
  } | null;
}

type Decide = (left: Contestant, right: Contestant, round: number) => NonNullable<Pairing['result']>;

const SIZE = 128;

/** The knockout of the best, round by round. The strongest meet last. */
export class Peak {
  readonly rounds: (readonly Pairing[])[] = [];
  readonly entrants: readonly Contestant[];
  /** The pairing of each round on which all bet. */
  private readonly _shown = new Map<number, Pairing>();

  /** All who want to be there, at least as many as it takes, the best first. */
  constructor(list: readonly Contestant[]) {
    this.entrants = list.slice(0, SIZE);
    this._pair(seedsOf(SIZE).map((seed) => this.entrants[seed]));
  }

  /** Fights until so many rounds are decided. */
  playTo(rounds: number, decide: Decide): void {
    for (let i = 0; i < rounds; i++) {
      const pairings = this.rounds[i];
      if (pairings[0].result) continue;
      for (const pairing of pairings) pairing.result = decide(pairing.left, pairing.right, i);
      if (pairings.length > 1) this._pair(pairings.map(winnerOf));
    }
  }

  /** Who won it, who lost the last fight, and the better of those who lost before. */
  get topThree(): readonly Contestant[] {
    const final = this.rounds.at(-1)?.[0];
    if (!final?.result || this.rounds.length < PEAK_ROUNDS.length) return [];
    const losers = this.rounds[PEAK_ROUNDS.length - 2].map(loserOf);
    const [third] = losers.sort((a, b) => this.entrants.indexOf(a) - this.entrants.indexOf(b));
    return [winnerOf(final), loserOf(final), third].filter(({ person }) => !isGone(person));
  }

  /** The place that somebody has reached: 1, 2, 4 and so on; 0 for who wasn't there. */
  placeOf(who: Contestant['person']): number {
    const lost = this.rounds.findIndex((round) => round.some((each) => each.result && loserOf(each).person === who));
    if (lost >= 0) return SIZE >> lost;
    return this.entrants.some(({ person }) => person === who) ? 1 : 0;
  }

  /** Somebody's pairing of a round. */
  pairingOf(who: Contestant['person'], round: number): Pairing | undefined {
    return this.rounds[round]?.find(({ left, right }) => left.person === who || right.person === who);
  }

  /** The closest pairing of a round, without players if there is one. It stays the same, however strong somebody becomes meanwhile. */
  shownIn(round: number): Pairing | undefined {
    const shown = this._shown.get(round) ?? (this.rounds[round] ?? []).toSorted((a, b) => distance(a) - distance(b))[0];
    if (shown) this._shown.set(round, shown);
    return shown;
  }

  private _pair(fighters: readonly Contestant[]): void {
    const { round, stage } = PEAK_ROUNDS[this.rounds.length];
    const pairs = Array.from({ length: fighters.length / 2 }, (_, cell): Pairing => {
      const [left, right] = fighters.slice(2 * cell, 2 * cell + 2);
      return { stage, round, cell, left, right, result: null };
    });
    this.rounds.push(pairs);
  }
}

const winnerOf = ({ left, result, right }: Pairing): Contestant => (result?.leftWins ? left : right);
const loserOf = ({ left, result, right }: Pairing): Contestant => (result?.leftWins ? right : left);
const distance = ({ left, right }: Pairing): number =>
  Math.abs(Math.log(left.person.power / right.person.power)) +
  (isPlayer(left.person) || isPlayer(right.person) ? 100 : 0);

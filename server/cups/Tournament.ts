import type { Person } from '../Player';
import { Table } from './Table';
import { winnerOf } from './winnerOf';

/** Two who meet in a round. */
export interface Match {
  /** From 0, over all stages. */
  readonly round: number;
  /** Its place within the round, from 0. */
  readonly cell: number;
  readonly left: Person;
  readonly right: Person;
  /** Null until they have fought. */
  result: MatchResult | null;
}

export interface MatchResult {
  readonly leftWins: boolean;
  /** By which `storedFight` finds it; 0 when nobody can watch it. */
  readonly fight: number;
}

/** So many of like strength fight among themselves: a wider circle sorts better, in a smaller one beginners have a chance. */
const CIRCLE = 36;

/**
 * Rounds of matches: first those in which nobody is out, and the winners of as many fights meet; then a knockout of the best, in
 * which the strongest meet last.
 */
export class Tournament {
  readonly rounds: (readonly Match[])[] = [];
  private readonly _knockout: number;
  /** Whom each has met. */
  private readonly _met = new Map<Person, Person[]>();
  /** How all stand now. */
  private readonly _table: Table;
  /** How they stood after so many rounds. */
  private readonly _earlier = new Map<number, Table>();

  /** All who take part, the strongest first; the number of rounds in each stage, the one without a knockout first. */
  constructor(
    readonly entrants: readonly Person[],
    readonly stages: readonly number[],
  ) {
    this._knockout = stages.slice(1).reduce((sum, rounds) => sum + rounds, 0);
    this._table = new Table(entrants, stages[0]);
    this._pairNext();
  }

  get length(): number {
    return this.stages[0] + this._knockout;
  }

  /** So many rounds are decided. */
  get played(): number {
    return this._table.rounds;
  }

  /** Fights the next round. */
  play(decide: (match: Match) => MatchResult): void {
    const matches = this.rounds.at(-1)!;
    for (const match of matches) match.result = decide(match);
    this._table.add(matches);
    if (this.rounds.length < this.length) this._pairNext();
  }

  winsOf(person: Person): number {
    return this._table.wins.get(person) ?? 0;
  }

  pointsOf(person: Person): number {
    return this._table.points.get(person) ?? 0;
  }

  /** The best first. */
  get standing(): readonly Person[] {
    return this._table.standing;
  }

  /** How all stood after so many rounds. */
  tableAfter(rounds: number): Table {
    const known = this._earlier.get(rounds);
    if (known) return known;
    const table = new Table(this.entrants, this.stages[0]);
    for (const matches of this.rounds.slice(0, rounds)) table.add(matches);
    this._earlier.set(rounds, table);
    return table;
  }

  matchOf(person: Person, round: number): Match | undefined {
    return this.rounds[round]?.find(({ left, right }) => left === person || right === person);
  }

  private _pairNext(): void {
    const round = this.rounds.length;
    const pairs = round < this.stages[0] ? this._alike() : this._survivors();
    this.rounds.push(pairs.map(([left, right], cell) => ({ round, cell, left, right, result: null })));
    for (const [left, right] of pairs) {
      this._opponentsOf(left).push(right);
      this._opponentsOf(right).push(left);
    }
  }

  /**
   * Those who have won as often are split by their strength. In each part the strongest meets the weakest, and so on to two in the
   * middle who are alike: on them all can bet. Nobody meets the same one again if others are left.
   */
  private _alike(): [Person, Person][] {
    const queue = [...this.standing];
    const pairs: [Person, Person][] = [];
    let alike = 0;
    while (queue.length > 1) {
      if (alike < 2)
        alike = Math.min(CIRCLE, queue.filter((other) => this.winsOf(other) === this.winsOf(queue[0])).length);
      const first = queue.shift()!;
      const last = queue.findLastIndex((other, i) => i < alike - 1 && !this._haveMet(first, other));
      const next = last < 0 ? queue.findIndex((other) => !this._haveMet(first, other)) : last;
      const [second] = queue.splice(Math.max(0, next), 1);
      pairs.push([first, second]);
      alike -= 2;
    }
    for (const pair of pairs) if (this._haveMet(...pair)) this._swap(pair, pairs);
    return pairs;
  }

  /** Two who are left over and know each other change opponents with others. */
  private _swap(pair: [Person, Person], pairs: readonly [Person, Person][]): void {
    const other = pairs.findLast(
      ([first, second]) => first !== pair[0] && !this._haveMet(first, pair[1]) && !this._haveMet(pair[0], second),
    );
    if (other) [pair[1], other[1]] = [other[1], pair[1]];
  }

  private _survivors(): [Person, Person][] {
    const last = this.rounds.at(-1);
    const isFirst = this.rounds.length === this.stages[0];
    const { standing } = this;
    const people = isFirst ? seedsOf(2 ** this._knockout).map((seed) => standing[seed]) : last!.map(winnerOf);
    return Array.from({ length: people.length / 2 }, (_, i) => [people[2 * i], people[2 * i + 1]]);
  }

  private _opponentsOf(person: Person): Person[] {
    const known = this._met.get(person) ?? [];
    this._met.set(person, known);
    return known;
  }

  private _haveMet(one: Person, other: Person): boolean {
    return this._opponentsOf(one).includes(other);
  }
}

/** Places of a bracket, from 0: the first meets the last, and the second only in the end. */
export function seedsOf(size: number): number[] {
  if (size === 1) return [0];
  return seedsOf(size / 2).flatMap((seed) => [seed, size - 1 - seed]);
}

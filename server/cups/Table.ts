import type { Person } from '../Player';
import type { Match } from './Tournament';
import { winnerOf } from './winnerOf';

/** How all stand after some rounds. */
export class Table {
  /** So many are counted. */
  rounds = 0;
  readonly wins = new Map<Person, number>();
  /** A victory counts one, and one in the knockout more than the whole selection. */
  readonly points = new Map<Person, number>();
  /** How far each has come in the knockout. */
  private readonly _reached = new Map<Person, number>();
  private _standing: readonly Person[] | null;

  /** All who take part, the strongest first, and the number of rounds before the knockout. */
  constructor(
    private readonly _entrants: readonly Person[],
    private readonly _selection: number,
  ) {
    this._standing = _entrants;
  }

  /** The best first: who has come further in the knockout, has won more, or was stronger. */
  get standing(): readonly Person[] {
    const reached = (person: Person): number => this._reached.get(person) ?? 0;
    const wins = (person: Person): number => this.wins.get(person) ?? 0;
    this._standing ??= [...this._entrants].sort((a, b) => reached(b) - reached(a) || wins(b) - wins(a));
    return this._standing;
  }

  /** One more round. */
  add(matches: readonly Match[]): void {
    for (const match of matches) {
      const winner = winnerOf(match);
      const stage = match.round - this._selection + 1;
      this.wins.set(winner, (this.wins.get(winner) ?? 0) + 1);
      this.points.set(winner, (this.points.get(winner) ?? 0) + (stage > 0 ? this._selection + 1 : 1));
      if (stage > 0)
        for (const who of [match.left, match.right]) this._reached.set(who, stage + Number(who === winner));
    }
    this.rounds++;
    this._standing = null;
  }
}

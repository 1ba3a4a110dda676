import type { Match, Person } from '#sample';
import { isGone, Tournament } from '#sample';
import { Stage } from './tournamentRules';

/** A game of a fight. */
export interface Section {
  readonly leftWins: boolean;
  /** By which the battle is found again; 0 when nobody can watch it. */
  readonly record: number;
}

/** Two who meet in a stage, best of three. */
export interface GodFight {
  readonly id: number;
  readonly period: number;
  /** From 1 within its stage. */
  readonly round: number;
  /** The heaven list is 0, the earth list 1. */
  readonly list: number;
  readonly group: number;
  readonly pos: number;
  readonly finalPos: number;
  readonly left: Person;
  readonly right: Person;
  sections: readonly Section[];
}

/** Players who leave the selection. */
const SURVIVORS = 64;
/** Fights of a group in the first stage after it. */
const GROUP = 8;
const LISTS = [0, 1];
const wins = ({ sections }: GodFight): number => sections.filter(({ leftWins }) => leftWins).length;
export const leftWon = (fight: GodFight): boolean => wins(fight) >= 2;
const winnerOf = (fight: GodFight): Person => (leftWon(fight) ? fight.left : fight.right);
const loserOf = (fight: GodFight): Person => (leftWon(fight) ? fight.right : fight.left);

/** The tournament of one battlefield group: a selection, two lists that fall apart, and the last fight between their winners. */
export class GodField {
  /** By round, over all stages. */
  readonly rounds: GodFight[][] = [];
  private readonly _selection: Tournament;

  constructor(
    people: readonly Person[],
    /** Rounds of each stage. */
    private readonly _stages: readonly number[],
    /** Ids of its fights begin after it. */
    private readonly _first: number,
    private readonly _decide: (fight: GodFight) => readonly Section[],
  ) {
    this._selection = new Tournament(people, [_stages[0], Math.log2(SURVIVORS)]);
  }

  get fights(): readonly GodFight[] {
    return this.rounds.flat();
  }
  get fought(): number {
    return this.rounds.filter(([fight]) => fight.sections.length).length;
  }

  /** Brings it on: so many rounds have begun, and so many are fought. */
  turn(drawn: number, fought: number): void {
    while (this.rounds.length < drawn || this.fought < fought) {
      if (this.fought === this.rounds.length) this._draw();
      if (this.fought < fought) this._fight();
      else if (this.rounds.length >= drawn) return;
    }
  }

  matchOf(person: Person, round = this.rounds.length - 1): GodFight | undefined {
    return this.rounds[round]?.find(({ left, right }) => left === person || right === person);
  }

  /** What somebody has reached when all is over: a list, and a place in it; null for who didn't leave the selection. */
  placeOf(person: Person): { readonly list: number; readonly place: number } | null {
    const final = this.rounds.length - 2;
    const last = this.rounds.findLastIndex((_, round) => round <= final && this.matchOf(person, round));
    const fight = this.matchOf(person, last);
    if (!fight || last <= this._stages[0]) return null;
    return { list: fight.list, place: winnerOf(fight) === person ? 1 : 2 ** (final - last + 1) };
  }

  /** Who has won the last fight of all, once it is fought. Should they be gone, the other one stands there. */
  get supreme(): Person | null {
    const [fight] = this.rounds.at(-1) ?? [];
    if (fight?.period !== Stage.SUPREME || !fight.sections.length) return null;
    return [winnerOf(fight), loserOf(fight)].find((person) => !isGone(person)) ?? null;
  }

  private _draw(): void {
    const first = this.rounds.reduce((sum, fights) => sum + fights.length, this._first);
    const fights = this._pairs(this.rounds.length).map(
      (pair, i): GodFight => ({ ...pair, id: first + i + 1, sections: [] }),
    );
    this.rounds.push(fights);
  }

  private _pairs(round: number): Omit<GodFight, 'id' | 'sections'>[] {
    const [selection] = this._stages;
    if (round <= selection) {
      const isSelection = round < selection;
      return this._selection.rounds[round].map(({ cell, left, right }) => ({
        left,
        right,
        list: 0,
        pos: 0,
        finalPos: 0,
        group: isSelection ? 0 : Math.floor(cell / GROUP),
        period: isSelection ? Stage.SELECTION : Stage.GROUPS,
        round: isSelection ? round + 1 : 1,
      }));
    }
    const before = this.rounds[round - 1];
    // Who wins in the groups goes on in the first list, who loses in the second.
    const people = LISTS.map((list) =>
      round === selection + 1
        ? before.map(list === 0 ? winnerOf : loserOf)
        : before.filter((fight) => fight.list === list).map(winnerOf),
    );
    const step = round - selection - 1;
    if (people[0].length === 1) {
      const [[left], [right]] = people;
      return [{ left, right, list: 0, group: 0, pos: 0, finalPos: 0, period: Stage.SUPREME, round: 1 }];
    }
    return LISTS.flatMap((list) =>
      Array.from({ length: people[list].length / 2 }, (_, i) => {
        const two = { left: people[list][2 * i], right: people[list][2 * i + 1], list };
        if (step >= 3)
          return { ...two, group: 0, pos: 0, finalPos: step === 3 ? i : 2, period: Stage.FINALS, round: step - 2 };
        const size = 4 >> step;
        const pos = [0, 4, 6][step] + (i % size);
        return { ...two, group: Math.floor(i / size), pos, finalPos: 0, period: Stage.BRACKETS, round: step + 1 };
      }),
    );
  }

  private _fight(): void {
    const round = this.fought;
    const fights = this.rounds[round];
    // Whoever decides may ask for `fought`: a round counts once all of its fights are decided.
    const sections = fights.map((fight) => this._decide(fight));
    for (const [i, fight] of fights.entries()) fight.sections = sections[i];
    if (round >= this._stages[0]) return;
    const byLeft = new Map(fights.map((fight) => [fight.left, fight]));
    this._selection.play(({ left }: Match) => ({ leftWins: leftWon(byLeft.get(left)!), fight: 0 }));
  }
}

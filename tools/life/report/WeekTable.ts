import type { LivedDay } from '../LivedDay';
import type { LivedLife } from '../LivedLife';

const WEEK = 7;
const WIDTH = 16;

/** A column for each life: a line for each week, then what it was like. */
export class WeekTable {
  constructor(
    private readonly _seeds: readonly number[],
    private readonly _lastDay: number,
    /** Of the campaign. */
    private readonly _lastStage: number,
    private readonly _nameOf: (item: number) => string,
  ) {}

  begin(): void {
    this._print(
      'stage, power',
      this._seeds.map((luck) => `luck ${luck}`),
    );
  }

  show(lived: readonly LivedDay[]): void {
    const [{ day }] = lived;
    if (day % WEEK && day !== this._lastDay) return;
    this._print(
      `day ${day}`,
      lived.map(({ power, stage }) => `${stage}  ${Math.round(power / 1000)}k`),
    );
  }

  end(lives: readonly LivedLife[]): void {
    this._print(
      'last boss',
      lives.map(({ days }) => this._endOf(days)),
    );
    this._print(
      'longest stand',
      lives.map(({ days }) => this._standOf(days)),
    );
    this._print(
      'waits for level',
      lives.map(({ days }) => `${days.filter(({ waits }) => waits).length} days`),
    );
    this._print(
      'fullest bag',
      lives.map(({ days }) => `${Math.max(...days.map(({ bagPlaces }) => bagPlaces))} places`),
    );
    console.log('\nStill piles up, with the weeks that it took to gather:');
    for (const item of new Set(lives.flatMap(({ piles }) => piles.map((pile) => pile.item)))) {
      const weeks = lives.flatMap(({ piles }) => piles.find((pile) => pile.item === item)?.weeks.toFixed(1) ?? []);
      // What only one of them has came by chance.
      if (weeks.length === lives.length) this._print(this._nameOf(item), weeks);
    }
  }

  private _endOf(days: readonly LivedDay[]): string {
    const last = days.find(({ stage }) => stage > this._lastStage);
    return last ? `day ${last.day}` : '';
  }

  /** The most days in a row that end at the same boss. */
  private _standOf(days: readonly LivedDay[]): string {
    let longest = { count: 0, stage: 0 };
    let count = 0;
    for (const [i, { stage }] of days.entries()) {
      count = stage === days[i - 1]?.stage ? count + 1 : 1;
      if (stage <= this._lastStage && count > longest.count) longest = { count, stage };
    }
    return `${longest.count} at ${longest.stage}`;
  }

  private _print(what: string, cells: readonly string[]): void {
    // Chinese letters are twice as wide.
    const width = [...what].reduce((sum, letter) => sum + (letter > '⺀' ? 2 : 1), 0);
    console.log(what + ' '.repeat(Math.max(1, WIDTH - width)) + cells.map((cell) => cell.padEnd(WIDTH)).join(''));
  }
}

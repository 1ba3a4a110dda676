/** A grade of a ladder, as somebody climbs it. */
export interface Grade {
  /** All points of a season up to its top, and those from its bottom to there. */
  readonly top: number;
  readonly span: number;
  /** What defeats take first. */
  readonly buffer: number;
  /** Victories of the series that leads on, and its fights. */
  readonly series: readonly [wins: number, fights: number];
}

/** What a lost series takes of the grade. */
const FALL = 0.2;

/** Where somebody stands on a ladder of grades, and how a fight moves that. */
export class Climb {
  points = 0;
  /** From 1. */
  grade = 1;
  buffer: number;
  /** Results of the series for the next grade. */
  series: readonly boolean[] = [];

  constructor(private readonly _grades: readonly Grade[]) {
    this.buffer = this._own.buffer;
  }

  /** At the top of a grade only a series leads on. */
  get isInSeries(): boolean {
    return this.points >= this._own.top && this._hasNext;
  }

  fight(win: boolean, stake: number): void {
    if (this.isInSeries) this._fightOn(win);
    else if (!win) this._lose(stake);
    else this.points = Math.min(this._hasNext ? this._own.top : Number.POSITIVE_INFINITY, this.points + stake);
  }

  /** A new season begins a few grades lower. */
  sink(grades: number): void {
    this._enter(Math.max(1, this.grade - grades));
    this.points = this._bottom;
  }

  private get _own(): Grade {
    return this._grades[this.grade - 1];
  }
  private get _hasNext(): boolean {
    return this.grade < this._grades.length;
  }
  private get _bottom(): number {
    return this._grades[this.grade - 2]?.top ?? 0;
  }

  private _fightOn(win: boolean): void {
    const [needed, most] = this._own.series;
    this.series = [...this.series, win];
    const wins = this.series.filter(Boolean).length;
    if (wins >= needed) this._enter(this.grade + 1);
    else if (wins + most - this.series.length < needed) {
      this.points -= Math.round(this._own.span * FALL);
      this.series = [];
    }
  }

  private _lose(loss: number): void {
    const spared = Math.min(this.buffer, loss);
    this.buffer -= spared;
    this.points = Math.max(0, this.points - (loss - spared));
    if (this.points < this._bottom) this._enter(this.grade - 1);
  }

  private _enter(grade: number): void {
    this.grade = grade;
    this.buffer = this._own.buffer;
    this.series = [];
  }
}

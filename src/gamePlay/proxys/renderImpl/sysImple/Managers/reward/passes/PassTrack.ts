import type { Answer } from '#game';
import type { Event, Player, Pledge, Row } from '#sample';
import { Investment, postOf } from '#sample';

type PassRow = Row<'mydb_ZhanLing_tbl'>;

/** Here the player chooses the round. */
const CHOICES = [9, 19];
/** Items that stand for the currencies that are scores. */
const currencies: Readonly<Record<number, number>> = {
  1: 701019,
  2: 701020,
  3: 701124,
  4: 646640,
  5: 701134,
  6: 701135,
  7: 646641,
  8: 646642,
  9: 646643,
  19: 701176,
};
const bits = (orders: ReadonlySet<number>): number => [...orders].reduce((sum, order) => sum + 2 ** order, 0);

/** When a pass runs, if that isn't always. */
export type PassRun = Pick<Event, 'begintime' | 'endtime' | 'id'>;

/** One reward pass of a player, as the local server keeps it. */
export class PassTrack {
  readonly isChoice: boolean;
  /** The item that stands for its score, if there is one. */
  readonly currency: number | undefined;
  /** 0 until the player has chosen one, where that is so. */
  round: number;
  isPaid = false;
  /** The score where it is no currency. */
  points = 0;
  private readonly _free = new Set<number>();
  private readonly _rmb = new Set<number>();
  private readonly _days: number;
  /** The day after its last. */
  private _end: number;
  /** When the event's run began; 0 while it rests. */
  private _run: number;

  constructor(
    private readonly _player: Player,
    readonly kind: number,
    private readonly _all: readonly PassRow[],
    /** Its runs are the rounds of the pass. */
    private readonly _event: PassRun | null = null,
  ) {
    this.isChoice = CHOICES.includes(kind);
    this.currency = currencies[kind];
    this.round = this.isChoice ? 0 : 1;
    this._days = _all[0]['计时天数|d'];
    this._end = _player.today + this._days;
    this._run = this._runOfEvent;
  }

  /** False while its event rests. */
  get isRunning(): boolean {
    return !this._event || this._event.id > 0;
  }

  /** What its paid side brings by now. A pass that lets players choose first has nothing to sell before that. */
  get offer(): Pledge | false {
    if (!this.isRunning || this.isPaid || !this.round) return false;
    const reached = this.rows.filter((row) => this.score >= row['领取条件值|d']).map((row) => row['付费奖励|s']);
    const items = [this.rows[0]['战令激活奖励|s'], ...reached].filter(Boolean).join('|');
    return { until: this.state.ntime || Number.POSITIVE_INFINITY, items: new Investment(this._player).sumOf(items) };
  }

  private get _runOfEvent(): number {
    return this._event?.id ? this._event.begintime : 0;
  }

  get rows(): readonly PassRow[] {
    return this._all.filter((row) => row['轮数|d'] === this.round);
  }

  hasRound(round: number): boolean {
    return this._all.some((row) => row['轮数|d'] === round);
  }

  isSoldBy(recharge: number): boolean {
    return this._all.some((row) => row['充值类型id|d'] === recharge);
  }

  get score(): number {
    return this.currency ? this._player.count(this.currency) : this.points;
  }

  get state(): NonNullable<Answer<'13.39'>['info']>[number] {
    return {
      type: this.kind,
      step: this.round,
      npay: this.isPaid,
      score: this.score,
      nawardfreelog: bits(this._free),
      nawardlog: bits(this._rmb),
      ntime: this._event?.endtime ?? (this._days && this._player.beginOf(this._end)),
    };
  }

  /** What the player gets for these rows now. */
  claim(orders: readonly number[]): string {
    const items: string[] = [];
    for (const row of this.rows) {
      const order = row['奖励排序|d'];
      if (!orders.includes(order) || this.score < row['领取条件值|d']) continue;
      if (!this._free.has(order)) items.push(row['免费奖励|s']);
      this._free.add(order);
      if (!this.isPaid || this._rmb.has(order)) continue;
      items.push(row['付费奖励|s']);
      this._rmb.add(order);
    }
    return items.filter(Boolean).join('|');
  }

  /**
   * The next round begins when this one is over. What was reached and not claimed comes by mail: for whoever has never chosen, the
   * free side of the first choice.
   */
  turn(): void {
    if (!this._isOver()) return;
    // They have had nothing yet for what they paid: it counts for the next round.
    const isOwed = this.isPaid && !this.round;
    if (isOwed) this.isPaid = false;
    this.round ||= 1;
    const left = this.claim(this.rows.map((row) => row['奖励排序|d']));
    if (left) this._mail(left);
    if (this.currency && this.score) this._player.pay(`${this.currency}_${this.score}`, true);
    this._free.clear();
    this._rmb.clear();
    Object.assign(this, { isPaid: isOwed, points: 0 });
    if (this.isChoice) this.round = 0;
    else this.round = this.hasRound(this.round + 1) ? this.round + 1 : 1;
  }

  private _mail(left: string): void {
    const [{ '战令名称|s': title }] = this.rows;
    postOf(this._player).gatherUnclaimed(this._player, title, new Investment(this._player).sumOf(left));
  }

  private _isOver(): boolean {
    if (this._event) {
      const before = this._run;
      this._run = this._runOfEvent;
      return before > 0 && before !== this._run;
    }
    const { today } = this._player;
    if (!this._days || today < this._end) return false;
    // The server may have slept for days.
    while (this._end <= today) this._end += this._days;
    return true;
  }
}

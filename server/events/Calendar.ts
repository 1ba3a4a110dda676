import type { Row } from '../Player';
import { newYearOf } from './newYearOf';
import type { Turn } from './spread';
import { spread } from './spread';

export type EventRow = Row<'mydb_huodongzhu_tbl_utf8'>;

/** Days by their numbers: the last one is over when `end` begins. */
export interface Run {
  readonly begin: number;
  readonly end: number;
}

/** Windows whose events come and go one by one. In all others, what belongs together runs together. */
const HUBS = [2, 4];
/** Windows for newcomers: their events begin with the role, and come once. */
const WELCOMES = [1, 4, 61];
/** Events in windows that are no events: each keeps its own time. */
const ALONE = 0;
const WEEK = 7;
/** An event of a hub rests twice as long as it runs. */
const HUB_SHARE = 3;
/** Days from one run of a window to the next: each has an icon in the city, and there are many. */
const WINDOW_CYCLE = 56;
/** Four passes of four weeks each follow one another without a pause. */
const PASSES = 4;
/** Windows that belong to the New Year: so many days after it they begin. */
const AT_NEW_YEAR: ReadonlyMap<number, number> = new Map([
  [47, -3],
  [48, -3],
  [49, -1],
  [75, 7],
]);
/** Who joins with so many days left still has enough of a long event. */
const ENOUGH = 14;
/** The window of realms that have become one. Who has come less than a week before knows of no other. */
const MERGED = 3;
/** The second festival comes when the first is long over: they share their board, their dice and their tokens. */
const FESTIVALS = ['11', '45'];
/** Runs on the same days for all servers: their players compete in it. */
const SHARED = '59';
/** A ranking that counts the draws of another event runs with it: else nobody could score. */
const COUNTS = { ranking: 41, window: 2, draws: 72 } as const;
/** Days from one event's beginning to that of the next in its hub. */
const STEP = 5;
/** The second pass of logins follows the first, which begins with the role: each login counts for one of them. */
const SECOND_PASS = 15;

/** When events run: again and again, several at a time, and nearly each day brings a new one. */
export class Calendar {
  private readonly _groups = new Map<string, EventRow[]>();
  private readonly _places = new Map<string, number>();
  /** Windows begin on this day of their cycle. */
  private readonly _begins: ReadonlyMap<string, number>;
  private readonly _counted: EventRow | undefined;
  /** Events of the newcomers' hub, by sub type. */
  private readonly _welcomes = new Map<number, readonly EventRow[]>();

  /** With `all` they never rest. `opened` is the server's first day. */
  constructor(
    rows: readonly EventRow[],
    private readonly _all = false,
    private readonly _opened = 0,
  ) {
    const sizes = new Map<string, number>();
    for (const row of rows) {
      const group = groupOf(row);
      if (!this._groups.has(group)) {
        const window = HUBS.includes(row['活动类型|d']) ? `${row['活动类型|d']}` : '';
        this._places.set(group, sizes.get(window) ?? 0);
        sizes.set(window, (sizes.get(window) ?? 0) + 1);
      }
      this._groups.set(group, [...(this._groups.get(group) ?? []), row]);
      const kind = row['nActivityType|d'];
      if (isWelcomeOfHub(row)) this._welcomes.set(kind, [...(this._welcomes.get(kind) ?? []), row]);
    }
    const { draws, window } = COUNTS;
    this._counted = rows.find((row) => row['活动类型|d'] === window && row['nActivityType|d'] === draws);
    this._begins = spread([...this._turns()], WINDOW_CYCLE);
  }

  private *_turns(): Generator<Turn> {
    for (const [key, group] of this._groups) {
      const { '活动类型|d': type, '距离开始时间间隔|d': wait } = group[0];
      if ([...HUBS, ...WELCOMES, ALONE, COUNTS.ranking].includes(type) || AT_NEW_YEAR.has(type)) continue;
      const festival = FESTIVALS.indexOf(key);
      let begin: number | undefined;
      if (wait) begin = this._opened + wait;
      else if (key === SHARED) begin = 0;
      else if (festival >= 0) begin = (festival * WINDOW_CYCLE) / FESTIVALS.length;
      yield { key, length: lengthOf(group), begin };
    }
  }

  /** The run that a day falls into, or null, for a player who began on the day `joined`; for the server itself without one. */
  runOf(row: EventRow, day: number, joined?: number): Run | null {
    const since = joined ?? this._opened;
    if (row['活动类型|d'] === COUNTS.ranking && this._counted) return this.runOf(this._counted, day, joined);
    if (this._all) return this._runForAll(row, day, this._opened);
    if (WELCOMES.includes(row['活动类型|d'])) {
      const welcome = welcomeOf(row, since);
      return welcome.begin <= day && day < welcome.end ? welcome : null;
    }
    const isOwn = row['活动类型|d'] === ALONE && row['nActivityType|d'] === SECOND_PASS;
    const run = this._runForAll(row, day, isOwn ? since : this._opened);
    if (run && AT_NEW_YEAR.has(row['活动类型|d'])) return run;
    if (!run || (!this._isPromised(row, run) && this._isHadAsWelcome(row, run, since))) return null;
    // Newcomers don't find a dozen events half over, and their first day is full: they see each that begins after it.
    const first = joined === undefined ? since : since + restOf(row);
    return run.begin >= first || run.end - since >= ENOUGH ? run : null;
  }

  /** Its first run, which everybody was told of. */
  private _isPromised({ '距离开始时间间隔|d': wait }: EventRow, { begin }: Run): boolean {
    return wait > 0 && begin === this._opened + wait;
  }

  /** Newcomers have the same event in a window of their own: one at a time is enough, and none that would have to give way or to begin late. */
  private _isHadAsWelcome(row: EventRow, run: Run, joined: number): boolean {
    const twins = [...HUBS, ALONE].includes(row['活动类型|d'])
      ? (this._welcomes.get(row['nActivityType|d']) ?? [])
      : [];
    return twins.map((twin) => welcomeOf(twin, joined)).some(({ begin, end }) => begin < run.end && run.begin < end);
  }

  private _runForAll(row: EventRow, day: number, opened: number): Run | null {
    const season = AT_NEW_YEAR.get(row['活动类型|d']);
    if (season !== undefined && !this._all) {
      const begin = newYearOf(day) + season;
      const end = begin + (row['持续天数|d'] || WEEK);
      return begin <= day && day < end ? { begin, end } : null;
    }
    const first = opened + row['距离开始时间间隔|d'];
    // Its first run is announced, and the others follow from that.
    const isAnnounced = first > opened && !this._all;
    if (isAnnounced && day < first) return null;
    const isAlike = (each: EventRow): boolean => each['nActivityType|d'] === row['nActivityType|d'];
    const all = this._groups.get(groupOf(row)) ?? [row];
    const group = row['活动类型|d'] === ALONE ? all.filter(isAlike) : all;
    const length = lengthOf(group);
    const isInHub = HUBS.includes(row['活动类型|d']);
    const rests = isInHub ? length * HUB_SHARE : Math.max(length * PASSES, WINDOW_CYCLE);
    const cycle = this._all ? length : rests;
    const key = groupOf(row);
    const begins = this._begins.get(key);
    const fromCycle = day + (begins === undefined ? (this._places.get(key) ?? 0) * STEP : WINDOW_CYCLE - begins);
    const passed = isAnnounced ? day - first : fromCycle;
    const begin = day - (passed % cycle);
    // Several of one kind take turns.
    const turns = group.filter(isAlike);
    if (Math.floor(passed / cycle) % turns.length !== turns.indexOf(row)) return null;
    const days = row['持续天数|d'] || length;
    // One that is shorter than the others of its group begins again, or rests.
    const from = this._all ? day - ((day - begin) % days) : begin;
    return day < from + days ? { begin: from, end: from + days } : null;
  }
}

/** Days after somebody's first one until events may begin for them. */
function restOf({ '活动类型|d': type }: EventRow): number {
  if (type === ALONE) return 0;
  return type === MERGED ? WEEK : 1;
}

const lengthOf = (group: readonly EventRow[]): number => Math.max(...group.map((each) => each['持续天数|d'])) || WEEK;

const isWelcomeOfHub = ({ '活动类型|d': type }: EventRow): boolean => HUBS.includes(type) && WELCOMES.includes(type);

/** Some wait for the second week: all at once would be too many, and later there would be none. */
function welcomeOf(row: EventRow, joined: number): Run {
  const begin = joined + (row['距离开始时间间隔|d'] || 0);
  return { begin, end: begin + (row['持续天数|d'] || WEEK) };
}

/** The mirror game's pass runs with its stages. */
const partOf: Readonly<Record<number, number>> = { 43: 42 };

function groupOf(row: EventRow): string {
  const type = partOf[row['活动类型|d']] ?? row['活动类型|d'];
  return HUBS.includes(type) ? `${type}_${row['组位置|d'] || `alone${row['nActivityType|d']}`}` : `${type}`;
}

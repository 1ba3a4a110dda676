import type { Answer } from '#game';
import type { Deed, Event, EventItem, Player, Row } from '#sample';
import { event, JADE, sample, Welcome } from '#sample';

const DAILY = 1;
const WEEKLY = 2;
/** The main id of each pass's tasks, its event, its kind among the reward passes, and its points. */
const passes = [
  { mainId: 10, type: 8, kind: 4, currency: 646640 },
  { mainId: 50, type: 31, kind: 7, currency: 646641 },
] as const;
/** The tasks of those who have come back. */
const RETURNED = 78;
const POINTS = 28;
const WEEK = 7;

/** Tasks of one pass: each counts anew with its day or week. */
class Tasks {
  private readonly _counts = { [DAILY]: new Map<string, number>(), [WEEKLY]: new Map<string, number>() };
  /** Done, and not claimed yet. */
  private readonly _done = new Set<Row<'mydb_xianshizhanlingrenwu_tbl'>>();
  /** The one that is counted; the server may sleep when the next begins. */
  private _week: number | null = null;
  private readonly _got = { [DAILY]: new Set<number>(), [WEEKLY]: new Set<number>() };

  constructor(
    private readonly _player: Player,
    private readonly _mainId: number,
    private readonly _event: Pick<Event, 'day' | 'id'>,
  ) {}

  private get _weekNow(): number {
    return Math.ceil(this._event.day / WEEK);
  }

  private _rows(type: number) {
    const all = this._player
      .table('mydb_xianshizhanlingrenwu_tbl')
      .filter((row) => row['活动mainid|d'] === this._mainId);
    const rounds = all.filter((row) => row['任务分类|d'] === type);
    const last = Math.max(...rounds.map((row) => row['任务轮数|d']));
    const past = Math.max(0, this._event.day - 1);
    const round = 1 + ((type === DAILY ? past : Math.floor(past / WEEK)) % last);
    return { round, rows: rounds.filter((row) => row['任务轮数|d'] === round) };
  }

  get groups(): NonNullable<Answer<'13.52'>['info']> {
    if (!this._event.id) return [];
    return ([DAILY, WEEKLY] as const).map((type) => ({
      type,
      round: this._rows(type).round,
      got: [...this._got[type]],
      info: [...this._counts[type]].map(([trigger, num]) => ({ trigger, num })),
    }));
  }

  /** Points of finished tasks are never lost. */
  dayEnds(): void {
    for (const row of this._done) {
      this._got[row['任务分类|d'] === DAILY ? DAILY : WEEKLY].add(row['任务子id|d']);
      this._player.gain(row['积分奖励|s']);
    }
    this._done.clear();
  }

  newDay(): void {
    // What is over leaves nothing to the next time.
    const isNewWeek = !this._event.id || this._event.day === 1 || this._weekNow !== (this._week ?? this._weekNow);
    this._week = this._event.id ? this._weekNow : null;
    for (const type of isNewWeek ? ([DAILY, WEEKLY] as const) : ([DAILY] as const)) {
      this._counts[type].clear();
      this._got[type].clear();
    }
  }

  /** True when a task has gone on. */
  did(what: Deed, count: number): boolean {
    if (!this._event.id) return false;
    this._week ??= this._weekNow;
    const tasks = ([DAILY, WEEKLY] as const).flatMap((type) => {
      const rows = this._rows(type).rows.filter((row) => row['枚举值|s'] === what);
      return rows.length ? [{ type, rows }] : [];
    });
    for (const { rows, type } of tasks) {
      const done = (this._counts[type].get(what) ?? 0) + count;
      this._counts[type].set(what, done);
      for (const row of rows)
        if (done >= row['关键值|d'] && !this._got[type].has(row['任务子id|d'])) this._done.add(row);
    }
    return tasks.length > 0;
  }

  claim(type: number, order: number): void {
    if (type !== DAILY && type !== WEEKLY) return;
    const row = this._event.id ? this._rows(type).rows.find((each) => each['任务子id|d'] === order) : undefined;
    if (!row || this._got[type].has(order)) return;
    if ((this._counts[type].get(row['枚举值|s']) ?? 0) < row['关键值|d']) return;
    this._got[type].add(order);
    this._done.delete(row);
    this._player.gain(row['积分奖励|s']);
  }
}

/** Tasks of the time-limited passes, and the points that they sell. */
export default sample((player) => {
  /** More points would bring something. */
  const hasMore = (kind: number, currency: number): boolean => {
    const ladder = player.table('mydb_ZhanLing_tbl').filter((row) => row['战令类型|d'] === kind);
    return ladder.some((row) => row['领取条件值|d'] > player.count(currency));
  };
  const [first, second] = passes.map(({ currency, kind, mainId, type }) => {
    const price = (item: EventItem) => `${JADE}_${item['关键字1|d']}`;
    return new Tasks(player, mainId, event(player, type, POINTS, { price, allows: () => hasMore(kind, currency) }));
  });
  const third = new Tasks(player, RETURNED, Welcome.of(player));
  const all = [first, second, third];
  const tell = (cmd: '13.52' | '13.53') =>
    player.send(cmd, { info: first.groups, info2: second.groups, info3: third.groups });
  return {
    login: () => tell('13.52'),
    dayEnds: () => {
      for (const tasks of all) tasks.dayEnds();
    },
    newDay: () => {
      for (const tasks of all) tasks.newDay();
      tell('13.52');
    },
    did: (what, count) => {
      const goesOn = all.map((tasks) => tasks.did(what, count));
      // Of these the points come by themselves.
      if (what === 'returned' || what === 'login') tell('13.52');
      else if (goesOn.includes(true)) tell('13.53');
    },
    '13.51': ({ fromType, order, type }) => {
      const tasks = fromType === RETURNED ? third : all[passes.findIndex(({ mainId }) => mainId === fromType)];
      tasks?.claim(type, order);
      tell('13.53');
    },
  };
});

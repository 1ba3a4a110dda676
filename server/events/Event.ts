import type { Answer } from '#game';
import { GoalState } from '../GoalState';
import { mondayOf } from '../game/calendar';
import { multiplied } from '../lists';
import type { Deed, Player, Row } from '../Player';
import { postOf } from '../players/Post';
import type { EventRow, Run } from './Calendar';
import { hasFreePack } from './hasFreePack';
import { levelOf } from './levelOf';

/** Something to claim, buy or reach in an event. */
export type EventItem = Row<'mydb_huodongzi_tbl'>;

/** What an event does in its own way. All else follows from its rows. */
export interface EventRules {
  /** How far the player has come towards an item; else how often its deed (`关键字4描述`) was done. */
  count?(item: EventItem): number;
  /** How far they must come; else its first keyword. */
  need?(item: EventItem): number;
  /** What one costs: "701002_60"; else what the item needs. */
  price?(item: EventItem): string;
  /** Something waits that isn't claimed, such as a free draw. */
  waits?(): boolean;
  /** There is only something to do, such as a draw that the player holds a token for, or else a free pack: its dot is a quiet one. */
  invites?(): boolean;
  /** Who has claimed all begins again: each round asks for as much as its last item. */
  readonly rounds?: boolean;
  /** Its items are no tasks of a day or a week, whatever their rows say: they last as long as the event. */
  readonly lasts?: boolean;
  /** What letters call it; else its own name. */
  readonly title?: string;
  /** It has come already: others of its window may have to wait. */
  isOpen?(): boolean;
  /** Whether the player may have an item at all. */
  allows?(item: EventItem): boolean;
  /** The player has something of their own in it, such as tokens or points: it stays open to them below its level. */
  isBegun?(): boolean;
  /** The place in its ranking; -1 for none. */
  rank?(): number;
  /** It ends, and its items have not been settled yet: what was done and not claimed may still count for them. */
  closes?(): void;
  /** It ends, and what was counted is still there. */
  over?(): void;
}

export const Claim = {
  EC_SUCC: 0,
  EC_FAIL_2: 2, // claimed already
  EC_LABLEERROR: 3, // no room in the bag
  EC_INDEXERROR: 4,
  EC_NOTIME: 5, // sold out
  EC_GOLD: 7,
  EC_OPEN: 9, // not open
  EC_CONDITION: 16, // too few materials
  EC_NOYB: 18,
  EC_VAL: 21, // not reached yet
} as const;
/** What a buyer lacks, by the item that is paid with. */
const shortages: Readonly<Record<number, number>> = { 701001: Claim.EC_GOLD, 701002: Claim.EC_NOYB };
/** Tasks that begin anew each day. */
const DAILY = 2;
/** Tasks that begin anew each week; all else does with the event. */
const WEEKLY = 3;
/** The same, as changes of tasks say it. */
const changes = [0, 98, 99];
const DAY = 86_400;
/** Others have texts there. */
const isDeed = (text: string): boolean => /^[a-z]\w*$/i.test(text);

/** One event of a player: it counts what they do, and gives what they claim. */
export class Event {
  rules: EventRules = {};
  private _row: EventRow | null = null;
  private _run: Run | null = null;
  private _items: readonly EventItem[] = [];
  private readonly _counts = new Map<number, number>();
  private readonly _claims = new Map<number, number>();
  /** Rounds that are done. */
  private _round = 0;
  /** The day on which this run began for the player. */
  private _since = 0;

  constructor(
    private readonly _player: Player,
    readonly type: number,
  ) {}

  /** Its row; 0 while it doesn't run. */
  get id(): number {
    return this._row?.['主条目|d'] ?? 0;
  }
  get name(): string {
    return this._row?.['活动名称|s'] ?? '';
  }
  get items(): readonly EventItem[] {
    return this._items;
  }
  /** Days since it began: 1 on the first. */
  get day(): number {
    return this._run ? this._player.today - this._run.begin + 1 : 0;
  }
  /** Server seconds; 0 while it doesn't run. */
  get begintime(): number {
    return this._run ? this._player.beginOf(this._run.begin) : 0;
  }
  get endtime(): number {
    return this._run ? this._player.beginOf(this._run.end) : 0;
  }

  /** Tells later whether this run still goes on: a battle may be settled when the event has ended, or come again. */
  watch(): () => boolean {
    const begin = this._run?.begin;
    return () => begin !== undefined && begin === this._run?.begin;
  }

  /** Another run begins with nothing done. The same one may have new rows. */
  enter(row: EventRow | null, run: Run | null): void {
    const isNew = (row?.['主条目|d'] ?? 0) !== this.id || run?.begin !== this._run?.begin;
    if (isNew && this._row) {
      this.rules.closes?.();
      this._mail(this._items);
      this.rules.over?.();
    }
    this._row = row;
    this._run = run;
    this._items = itemsOf(this._player).get(this.id) ?? [];
    if (!isNew) return;
    this._counts.clear();
    this._claims.clear();
    this._round = 0;
    this._since = this._player.today;
  }

  newDay(isNewWeek: boolean): void {
    // Rules may still count what was done yesterday: that was before a run that begins today.
    if (this.rules.lasts || this._since === this._player.today) return;
    const kinds = isNewWeek ? [DAILY, WEEKLY] : [DAILY];
    const items = this._items.filter((item) => kinds.includes(item['内部区分ID|d']));
    this._mail(items);
    for (const { '索引|d': id } of items) {
      this._counts.delete(id);
      this._claims.delete(id);
    }
  }

  did(what: Deed, count: number, day = this._player.today): void {
    for (const item of this._items)
      if (item['关键字4描述|s'] === what && day >= this._beginOf(item)) this.add(item, count);
  }

  /** The day from which on something counts for it. */
  private _beginOf(item: EventItem): number {
    const { today } = this._player;
    const { begin } = this._run!;
    const kind = this.rules.lasts ? 0 : item['内部区分ID|d'];
    if (kind === DAILY) return today;
    return kind === WEEKLY ? Math.max(begin, mondayOf(today)) : begin;
  }

  /** Its last moment has passed, and it hasn't been settled yet. */
  get isEnding(): boolean {
    return this.isSeen && this.endtime <= this._player.now;
  }

  /** How much more was asked for by its goals that have ended with the day, all or those for a deed, and what they bring. */
  lacks(what?: Deed): { readonly count: number; readonly items: string }[] {
    const { today } = this._player;
    return (this.isSeen ? this._items : [])
      .filter((item) => this.isEnding || this._beginOf(item) === today)
      .filter((item) => (!what || item['关键字4描述|s'] === what) && !this._priceOf(item))
      .flatMap((item) =>
        Array.from({ length: mostOf(item) - this.claimed(item) }, (_, i) => ({
          count: this._needOf(item) * (this.claimed(item) + i + 1) - this.countOf(item),
          items: item['奖励物品（战）|s'],
        })),
      )
      .filter(({ count }) => count > 0);
  }

  /** Pays for finished tasks that nobody has claimed: with the day they begin anew. */
  payTasks(): void {
    for (const item of this._items) {
      if (!isTask(item) || this._stateOf(item) !== GoalState.REACHED) continue;
      this._claims.set(item['索引|d'], this.claimed(item) + 1);
      this._player.gain(item['奖励物品（战）|s']);
      this._tell(item);
    }
  }

  /** The player has come further towards an item. */
  add(item: EventItem, count: number): void {
    this._counts.set(item['索引|d'], this.countOf(item) + this._past + count);
    if (this._stateOf(item) !== GoalState.CLAIMED) this._tell(item);
  }

  /** The most that was counted for any of its items; nothing as long as the player doesn't know of the event. */
  get count(): number {
    if (!this.isKnown) return 0;
    return Math.max(0, ...this._items.map((item) => this.countOf(item)));
  }

  /** In the present round. */
  countOf(item: EventItem): number {
    const count = this.rules.count?.(item) ?? this._counts.get(item['索引|d']) ?? 0;
    return this._round ? count - this._past : count;
  }

  /** How often it was claimed or bought. */
  claimed(item: EventItem): number {
    return this._claims.get(item['索引|d']) ?? 0;
  }

  /** Answers with one of `Claim`. */
  claim(subid: number, times: number): number {
    const item = this._items.find((each) => each['子条目|d'] === subid);
    if (item && !(this.isSeen && (this.rules.allows?.(item) ?? true))) return Claim.EC_VAL;
    if (!item?.['奖励物品（战）|s'] || !Number.isInteger(times) || times < 1) return Claim.EC_INDEXERROR;
    const count = this.claimed(item) + times;
    const price = this._priceOf(item);
    if (count > mostOf(item)) return price ? Claim.EC_NOTIME : Claim.EC_FAIL_2;
    if (!price && !this._isReached(item, count)) return Claim.EC_VAL;
    const goods = multiplied(item['奖励物品（战）|s'], times);
    if (!this._player.hasRoomFor(goods)) return Claim.EC_LABLEERROR;
    if (price && !this._player.pay(multiplied(price, times)))
      return shortages[Number.parseInt(price, 10)] ?? Claim.EC_CONDITION;
    this._claims.set(item['索引|d'], count);
    this._player.award(goods);
    this._tell(item);
    this._turnRound();
    return Claim.EC_SUCC;
  }

  /** What was counted for the rounds before. */
  private get _past(): number {
    return this._round && this._round * this._needOf(this._items.at(-1)!);
  }

  /** The next round begins when all of this one was claimed. */
  private _turnRound(): boolean {
    const { _items, rules } = this;
    if (!rules.rounds || !_items.length || _items.some((item) => this._stateOf(item) !== GoalState.CLAIMED))
      return false;
    this._round++;
    this._claims.clear();
    return true;
  }

  get isOpen(): boolean {
    return this.rules.isOpen?.() ?? true;
  }

  /** It runs, and the player's level is high enough for it, or was. */
  get isKnown(): boolean {
    if (!this._row) return false;
    return this._player.level >= levelOf(this._player, this._row) || !!this.rules.isBegun?.();
  }
  /** The same, and its day has come. */
  get isSeen(): boolean {
    return this.isKnown && this.isOpen;
  }

  /** Something waits to be claimed, and the player sees the event. */
  get hasDot(): boolean {
    if (!this.isSeen) return false;
    return !!this.rules.waits?.() || this._items.some((item) => this._stateOf(item) === GoalState.REACHED);
  }

  /** 1 while something waits to be claimed, 2 while there is only something to do or a small gift. */
  get dot(): number {
    if (this.hasDot) return 1;
    const invites = this.rules.invites ?? (() => !this.rules.waits && hasFreePack(this._player, this.id));
    return this.isSeen && invites() ? 2 : 0;
  }

  get detail(): Answer<'28.22'> {
    const bits = (state: number): number =>
      this._items.reduce((sum, item) => sum | (this._stateOf(item) === state ? 1 << (item['子条目|d'] - 1) : 0), 0);
    const rank = this.rules.rank?.() ?? 0;
    return {
      subid: this.id,
      begintime: this.begintime,
      duretime: (this.endtime - this.begintime) / DAY,
      rank,
      canAwardBit: bits(GoalState.REACHED),
      awardedBit: bits(GoalState.CLAIMED),
      loopVal: this._round,
      infos: this._items.map((item) => ({
        subid: item['子条目|d'],
        status: this._stateOf(item),
        nAwardedTime: this.claimed(item),
        oavalue: this.countOf(item),
      })),
    };
  }

  /** What was reached and not claimed isn't lost. */
  private _mail(items: readonly EventItem[]): void {
    if (!this.isKnown) return;
    const rest: string[] = [];
    do
      for (const item of items)
        for (; this._stateOf(item) === GoalState.REACHED; this._claims.set(item['索引|d'], this.claimed(item) + 1))
          rest.push(item['奖励物品（战）|s']);
    while (this._turnRound());
    const gifts = rest.filter(Boolean).join('|');
    postOf(this._player).gatherUnclaimed(this._player, this.rules.title ?? this.name, gifts);
  }

  private _priceOf(item: EventItem): string {
    return this.rules.price?.(item) ?? item['所需物品|s'];
  }

  /** One that can be claimed again asks for the same again, each of so many `times`. */
  private _isReached(item: EventItem, times = this.claimed(item) + 1): boolean {
    if (!this.rules.count && !isDeed(item['关键字4描述|s'])) return false;
    return this.countOf(item) >= this._needOf(item) * times;
  }

  /** A gift for who logs in asks for no number, but for somebody who does. */
  private _needOf(item: EventItem): number {
    return this.rules.need?.(item) ?? Math.max(item['关键字1|d'], Number(isDeed(item['关键字4描述|s'])));
  }

  private _stateOf(item: EventItem): number {
    if (this._priceOf(item)) return GoalState.OPEN;
    if (this.claimed(item) >= mostOf(item)) return GoalState.CLAIMED;
    return this._isReached(item) ? GoalState.REACHED : GoalState.OPEN;
  }

  private _tell(item: EventItem): void {
    const task = { subid: item['子条目|d'], status: changes[this._stateOf(item)], nowval: this.countOf(item) };
    this._player.send('28.202', { mainid: this.id, tasks: [task] });
  }
}

/** All items by their events. */
function itemsOf(player: Player): ReadonlyMap<number, readonly EventItem[]> {
  return player.shared('event items', () => {
    const items = new Map<number, EventItem[]>();
    for (const item of player.table('mydb_huodongzi_tbl')) {
      const event = item['主条目|d'];
      const known = items.get(event);
      if (known) known.push(item);
      else items.set(event, [item]);
    }
    return items;
  });
}

const isTask = (item: EventItem): boolean => [DAILY, WEEKLY].includes(item['内部区分ID|d']);

const mostOf = (item: EventItem): number => item['次数限制|d'] || 1;

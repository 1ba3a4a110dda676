import type { Answer } from '#game';
import type { Contestant, Person, Player } from '#sample';
import {
  Climb,
  Contest,
  firstSeason,
  giveLooks,
  isPlayer,
  lookOfPerson,
  postOf,
  robotOf,
  toBytes,
  zoneOf,
} from '#sample';
import { emDuanweiRet, FUNCTION } from '../krRules';

/** Days of a season, as long as the war god's tournament. */
const DAYS = 28;
/** Tiers that a new season begins lower. */
const SINK = 3;
export const BEST = 6;
/** Those whose fights everybody can look at. */
const MASTERS = 20;

export interface Fight {
  readonly dwTime: number;
  readonly fightId: number;
  readonly left: Side;
  readonly right: Side;
  /** Who has fought, and how both stood then: by place. */
  readonly people: readonly [Person, Person];
  readonly shown: readonly [Shown, Shown];
}

type Shown = NonNullable<NonNullable<Answer<'31.79'>['formationDetail']>['left']>;

export interface Side {
  readonly dwId: number;
  readonly rank: number;
  readonly lev: number;
  readonly headId: number;
  readonly nHeadFarmeId?: number;
  readonly win: boolean;
  readonly szName: Uint8Array;
  readonly zoneid: number;
}

interface Deeds {
  PlayCount: number;
  winCount: number;
  winsCount: number;
  maxWins: number;
  maxDwId: number;
  maxDwVal: number;
  maxDamage: number;
  dstScoreVal: number;
  dstName: Uint8Array;
  dstLev: number;
  dstHeadId: number;
  /** Where they stand, or stood at the end. */
  nRank: number;
  DwId: number;
  dwVal: number;
}

/** By season; 0 is all of them. */
type Career = Map<number, Deeds>;

export const noDeeds = (): Deeds => ({
  PlayCount: 0,
  winCount: 0,
  winsCount: 0,
  maxWins: 0,
  maxDwId: 0,
  maxDwVal: 0,
  maxDamage: 0,
  dstScoreVal: 0,
  dstName: new Uint8Array(),
  dstLev: 0,
  dstHeadId: 0,
  nRank: 0,
  DwId: 0,
  dwVal: 0,
});

/** Where a player stands on the ladder, in this season and in those before. */
export class LadderStand {
  private readonly _rows = this._player.table('mydb_duanwei_tbl');
  private readonly _prices = this._player.table('mydb_duanweixiaohao_tbl');
  private readonly _robots = this._player.known('robots of the road ladder', () =>
    this._player.table('mydb_duanweijiqiren_tbl_utf8').map((row) => {
      const who = { name: row['名字|s'], level: row['等级|d'], power: row['阵容1战力|d'], team: row['阵容1|s'] };
      return { row, person: robotOf({ ...who, id: -row['机器人ID|d'] }) };
    }),
  );
  readonly contest = Contest.of<Fight>(this._player, 'ladder', {
    isBetweenServers: true,
    days: DAYS,
    robots: this._robots.map(({ person }) => person),
    begin: (_, { id }) => this._robots.find(({ person }) => person.id === id)?.row['积分|d'] ?? 0,
  });
  /** The best of seasons that have ended, by their number. */
  readonly tops = this._player.everywhere.shared('ladder tops', () => new Map<number, readonly Contestant[]>());
  private readonly _first = this._player.everywhere.shared('ladder first', () =>
    Math.max(this.contest.season.number, firstSeason(this._player, FUNCTION, DAYS)),
  );
  readonly careers = this._player.everywhere.shared('ladder careers', () => new Map<string, Career>());
  private readonly _tiers = this._rows.map((row) => {
    const [wins, fights] = row['升段赛胜利场数|s'].split('_').map(Number);
    return {
      top: row['需要积分|d'],
      span: row['段位积分|d'],
      buffer: row['缓冲积分|d'],
      series: [wins, fights] as const,
    };
  });
  readonly climb = new Climb(this._tiers);
  private _season = this.contest.season.number;
  /** The highest tier of the season before. */
  private _lastTier = 0;
  /** Fights of today, and those that were bought. */
  matched = 0;
  bought = 0;
  /** The last tier whose first reward was claimed. */
  private _firstPrize = 0;
  /** Who was found for the next fight. */
  rival: Contestant | null = null;
  readonly career: Career = new Map([[0, noDeeds()]]);

  constructor(private readonly _player: Player) {}

  get number(): number {
    return this._season - this._first + 1;
  }

  /** Those of the season that runs. */
  get deeds(): Deeds {
    const { grade, points } = this.climb;
    const begun = { DwId: grade, dwVal: points, maxDwId: grade, maxDwVal: points };
    const known = this.career.get(this.number) ?? { ...noDeeds(), ...begun };
    this.career.set(this.number, known);
    return known;
  }

  get masters(): readonly Contestant[] {
    return this.contest.list.slice(0, MASTERS);
  }

  /** Players climb by series: their points alone don't tell. */
  tierOf({ person, points }: Contestant, asked = this.number): number {
    return this.careers.get(`${person.id}`)?.get(asked)?.DwId || Math.min(this._tierAt(points), this._rows.length);
  }

  startDay(): void {
    this.matched = this.bought = 0;
    this.settle();
    this.tell();
  }

  /** A new season: what the last one has brought comes by mail. */
  settle(): void {
    const player = this._player;
    if (this.contest.season.number === this._season) return;
    if (!this.tops.has(this.number)) this.tops.set(this.number, this.contest.ended.slice(0, BEST));
    const last = this.deeds;
    const isNext = this.contest.season.number === this._season + 1;
    this._season = this.contest.season.number;
    this._lastTier = 0;
    if (last.PlayCount) {
      if (isNext) this._lastTier = last.maxDwId;
      last.nRank = this.contest.takeDue(player);
      giveLooks(player, last.nRank, { [`title${last.nRank}`]: 3, frame8: 10 });
      const row = this._rows[this.climb.grade - 1];
      const text = `你在${row['段位名称|s']}守到了季末。山道重铺，新一季开始了。`;
      postOf(player).send(player, { title: '巅峰云梯季末奖励', text, items: row['赛季奖励|s'] });
      // The new season begins below tiers whose first reward still waits.
      const due = this._rows.filter(
        (each) => each['段位ID|d'] > this._firstPrize && each['段位ID|d'] <= this.climb.grade,
      );
      postOf(player).sendUnclaimed(player, '巅峰云梯晋升奖励', this._giftsOf(due));
      this._firstPrize = Math.max(this._firstPrize, this.climb.grade);
      this.climb.sink(SINK);
    }
    this.rival = null;
  }

  buy() {
    // By the time of the next season they would be gone.
    if (!this.contest.season.isOpen) return this.refuse(emDuanweiRet.EC_TIME);
    const row = this._prices[this.bought];
    if (!row) return this.refuse(emDuanweiRet.EC_NORE_BUY);
    if (row['需要vip等级|d'] > this._player.vip.level) return this.refuse(emDuanweiRet.EC_BUY_VIP);
    if (!this._player.pay(row['消耗资源|s'])) return this.refuse(emDuanweiRet.EC_RES);
    this.bought++;
    this._player.result('31.72', emDuanweiRet.EC_BUY_SUCC, { parm1: this.bought });
  }

  claim() {
    const row = this._rows.find((each) => each['段位ID|d'] > this._firstPrize && each['首达奖励|s']);
    if (!row || row['段位ID|d'] > this.climb.grade || !this.deeds.PlayCount) return this.refuse(emDuanweiRet.EC_FIRST);
    this._firstPrize = row['段位ID|d'];
    this._player.send('31.76', {
      ullOnlyId: this._player.id,
      firstPrize: this._firstPrize,
      prizes: this._player.gain(row['首达奖励|s']),
    });
  }

  tell(): void {
    const { begin, end } = this.contest.season;
    const state = { dwVal: this.climb.points, dwTmpVal: this.climb.buffer, dwIndex: this.climb.grade };
    const series = { nGradePlayNum: this.climb.series.length, nGradeWins: this.climb.series.filter(Boolean).length };
    this._player.send('31.72', {
      seasonIndex: this.number,
      ullOnlyId: this._player.id,
      seasonBeginTime: begin,
      seasonEndTime: end,
      ...state,
      ...series,
      nMatchVal: this.matched,
      nBuyVal: this.bought,
      firstPrize: this._firstPrize,
      nOldMaxId: this._lastTier,
      nMyRank: this.contest.placeOf(this._player),
      bHadplay: this.deeds.PlayCount > 0,
      groupIndex: 0,
    });
  }

  refuse(code: number): void {
    this._player.result('31.72', code);
  }

  lookOf(person: Person): number {
    return lookOfPerson(person) || this._robots.find((robot) => robot.person === person)?.row['形象ID|d'] || 1;
  }

  /** Robots have no server. */
  whoIs(person: Person) {
    return {
      szName: toBytes(person.name),
      zoneid: isPlayer(person) ? zoneOf(person) : 0,
    };
  }

  private _tierAt(points: number): number {
    return Math.max(1, this._tiers.filter(({ top }) => top <= points).length + 1);
  }

  private _giftsOf(due: typeof this._rows): string {
    return due
      .map((row) => row['首达奖励|s'])
      .filter(Boolean)
      .join('|');
  }
}

/*
 * Holds what the server knows of one player in the ring: place, targets, daily counts, boxes,
 * thumbs and rewards. The contest and the thumbs are shared among players, while `today`,
 * `fought`, `best` and `targets` belong to this one. `open` settles a finished season first, then
 * picks targets if there are none, then tells the client everything. `RingFights` reads and
 * changes these fields directly, so their meaning must stay the same in both classes.
 */
import type { Answer } from '#game';
import type { Contestant, Person, Player } from '#sample';
import { Contest, fillTeams, giveLooks, isPlayer, pick as pickSome, postOf, robotOf, simpleInfo } from '#sample';
import { ATTACK, DEFENCE, THUMBS } from '../ringRules';

const SIZES = [2, 4, 6];
const TARGETS = 3;
/** They are among so many whose places are next to the player's. */
const NEAR = 12;
/** Points of who comes to the ring. */
const BEGIN = 1000;
type Report = NonNullable<NonNullable<Answer<'31.11'>['newrec']>['recs']>[number];

/** Where a player stands in the ring, and whom they can meet. */
export class RingStand {
  private readonly _rows = this._player.table('mydb_kflt_jiqiren_tbl_utf8');
  readonly contest = Contest.of<Report>(this._player, 'ring', {
    isBetweenServers: true,
    robots: this._rows.map((row) =>
      robotOf({
        id: row['机器人id|d'],
        name: row['名字_su8|s'],
        level: row['等级|d'],
        power: row['总战力|d'],
        team: row['阵容1|s'],
      }),
    ),
    // Robots begin with the points of their row, everybody else with 1000.
    begin: (_, person) => this.rowOf(person)?.['积分|d'] ?? BEGIN,
    // All three of their line-ups count.
    strengthOf: (person) =>
      isPlayer(person) ? ATTACK.reduce((sum, type) => sum + Number(person.teams[type].fightscore), 0) : person.power,
  });
  /**
   * Total thumbs by id as text, shared by all players; unlike `today` they are not cleared with
   * the day.
   */
  private readonly _thumbs = this._player.everywhere.shared('ring thumbs', () => new Map<string, number>());
  private readonly _rewards = this._player.table('mydb_kflt_jiangli_tbl');
  private readonly _boxes = this._player.table('mydb_kflt_baoxiang_tbl');
  /** Fights, boxes that were claimed and thumbs of today, as the client has them. */
  readonly today = { fighttime: 0, dayboxstate: 0, daythumtime: 0 };
  /**
   * The season this player was last settled for; `settle` compares it with the current one.
   */
  private _season = this.contest.season.number;
  /**
   * Series of this season. `today.fighttime` counts those of the day.
   */
  fought = 0;
  /** The best place of the player so far. */
  best = -1;
  targets: readonly Contestant[] = [];

  constructor(private readonly _player: Player) {}

  open(): void {
    fillTeams(this._player, ATTACK, SIZES);
    fillTeams(this._player, DEFENCE, SIZES);
    // Must come before the targets are looked at, since a new season empties them.
    this.settle();
    if (!this.targets.length) this.choose();
    this._tell();
  }

  /** Some whose places are next to the player's. */
  choose() {
    const { list } = this.contest;
    // The range is written as two places counted from 1: "5_20" cuts from index 4 up to 20 and
    // gives the places 5 to 20.
    const [first, last] = (this._rewardAt(this.standing)?.['对手区间|s'] ?? '').split('_').map(Number);
    // Who has no place yet meets those of about their strength.
    const inRange = first ? list.slice(first - 1, last).filter(({ person }) => person !== this._player) : [];
    const own = list.findIndex(({ person }) => person === this._player);
    const awayFrom = (rival: Contestant): number => Math.abs(list.indexOf(rival) - own);
    // Sorting in place is fine here, as `inRange` is a new array and not the list of the contest.
    const near = inRange.sort((a, b) => awayFrom(a) - awayFrom(b)).slice(0, NEAR);
    // Three are picked by chance from the nearest twelve; if fewer than three are near, the
    // contest finds rivals instead.
    this.targets = near.length < TARGETS ? this.contest.rivalsOf(this._player, TARGETS) : pickSome(near, TARGETS);
  }

  renewTargets(): void {
    this.choose();
    this.tellTargets();
  }

  settle() {
    // Does nothing within the same season, so it can be called as often as one likes.
    if (this.contest.season.number === this._season) return;
    // Noted before anything is given, so the rewards of a season go out once.
    this._season = this.contest.season.number;
    this.fought = 0;
    // Their places and points are those of the season before.
    this.targets = [];
    const place = this.contest.takeDue(this._player);
    giveLooks(this._player, place, { [`title${place}`]: 3 });
    // Its last day ends with it.
    this.reward(place, '每日奖励|s');
    this.reward(place, '赛季奖励|s');
  }

  reward(place: number, column: '每日奖励|s' | '赛季奖励|s') {
    // No place, or one behind the last row, gets no mail.
    const items = this._rewardAt(place)?.[column];
    if (!items) return;
    const isDaily = column === '每日奖励|s';
    postOf(this._player).send(this._player, {
      title: isDaily ? '跨泽擂台每日奖励' : '跨泽擂台赛季奖励',
      text: isDaily ? `昨夜收擂时，你站在第${place}名。` : `这一季你停在第${place}名。台子重新铺过，新一季开始了。`,
      items,
    });
  }

  /**
   * Refusals: 1 for an unknown id, 2 for somebody who is no player among the first three, 4 for
   * oneself, 3 when the thumbs of the day are used up. Success carries no code but the new total.
   */
  honour(id: Person['id']): Answer<'31.19'> {
    const top = this.contest.list.slice(0, 3).find(({ person }) => `${person.id}` === `${id}`);
    if (!top || !isPlayer(top.person)) return { thecode: this.contest.find(id) ? 2 : 1 };
    if (top.person === this._player) return { thecode: 4 };
    if (this.today.daythumtime >= this._player.setting(THUMBS)) return { thecode: 3 };
    this.today.daythumtime++;
    const thumtime = (this._thumbs.get(`${id}`) ?? 0) + 1;
    this._thumbs.set(`${id}`, thumtime);
    return { targetonlyid: id, thumtime };
  }

  /**
   * Refusals: 3 for no such box, 2 for already claimed, 1 for too few fights today.
   */
  claim(id: number): number {
    const row = this._boxes.find((each) => each['宝箱索引|d'] === id);
    if (!row) return 3;
    if (this._hasBox(id)) return 2;
    if (this.today.fighttime < row['次数|d']) return 1;
    // Each box has the bit of its id: boxes 1 and 3 together give 2 + 8 = 10.
    this.today.dayboxstate |= 1 << id;
    this._player.award(row['奖励|s']);
    return 0;
  }

  /**
   * Mails the boxes that were earned but not claimed. It sets no bits, so `today` has to be
   * cleared right after it, and not before.
   */
  giveDueBoxes() {
    const due = this._boxes.filter((row) => this.today.fighttime >= row['次数|d'] && !this._hasBox(row['宝箱索引|d']));
    postOf(this._player).gatherUnclaimed(this._player, '跨泽擂台宝箱', due.map((row) => row['奖励|s']).join('|'));
  }

  tellTargets(): void {
    this._player.send('31.6', { targets: this.targets.map((each) => this._targetOf(each)) });
  }

  tellRanks() {
    // The first fifty; `rank` counts from 0 here, while `standing` counts from 1.
    const infos = this.contest.list.slice(0, 50).map(({ person, points: point }, rank) => ({
      rank,
      point,
      thumnum: this._thumbs.get(`${person.id}`) ?? 0,
      ...(isPlayer(person) ? { sinfo: simpleInfo(person) } : { botid: Number(person.id) }),
    }));
    this._player.send('31.17', { infos, histroyrank: this.best });
  }

  get standing(): number {
    return this.contest.placeOf(this._player);
  }

  /**
   * Finds the table row of a robot; whoever is not in that table gives undefined.
   */
  rowOf({ id }: Pick<Person, 'id'>) {
    return this._rows.find((row) => row['机器人id|d'] === Number(id));
  }

  rec() {
    return {
      onlyid: this._player.id,
      recs: [...this.contest.recordsOf(this._player)],
      toprec: this.best,
      rank: this.standing,
    };
  }

  private _tell() {
    const { isOpen, left } = this.contest.season;
    this._player.send('31.16', this.today);
    this._player.send('31.4', {
      open: isOpen,
      myrank: this.standing,
      mypoint: this.contest.find(this._player.id)?.points ?? BEGIN,
      daybox: this.today.dayboxstate,
      endtime: isOpen ? left : 0,
      starttime: isOpen ? 0 : left,
      myfighttime: this.fought,
      rec: this.rec(),
      targets: this.targets.map((each) => this._targetOf(each)),
    });
  }

  private _rewardAt(place: number) {
    // Each row holds for places up to its own, in rising order: with rows 3 and 10, place 7 gets
    // row 10. Without a place there is none.
    return this._rewards.find((row) => place > 0 && row['排名索引|d'] >= place);
  }

  private _targetOf({ person, points: point }: Contestant) {
    return {
      rank: this.contest.placeOf(person),
      point,
      ...(isPlayer(person) ? { target: simpleInfo(person) } : { botid: Number(person.id) }),
    };
  }

  private _hasBox(id: number): boolean {
    // With state 10, box 3 gives 10 >> 3 = 1 and is claimed; box 2 gives 2, whose lowest bit is 0.
    return ((this.today.dayboxstate >> id) & 1) === 1;
  }
}

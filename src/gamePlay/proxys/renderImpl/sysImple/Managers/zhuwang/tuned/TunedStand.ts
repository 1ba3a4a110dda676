/*
 * Keeps a player's standing in the arena: points, today's counts, the rival found and the highest
 * tier rewarded. The points decide the tier, and the tier decides how many teams are filled.
 * Contest, armies and setups come from shared objects, so a rival's setup can be read from here as
 * well. `settle` has to run before the points are used, since it is what notices a new season, and
 * `tell` sends the whole state after a change.
 */
import type { Answer } from '#game';
import type { Contestant, Person, Player } from '#sample';
import { Contest, isPlayer, lookOf, postOf } from '#sample';
import type { Setup } from '../TunedArmies';
import { TunedArmies } from '../TunedArmies';
import { tierAt, ZhuwangRet } from '../zhuwangRules';

/** A new season begins so many tiers lower. */
const SINK = 2;
export type Record = NonNullable<Answer<'65.6'>['infos']>[number];

/** Where a player stands in the arena, and what the tier brings. */
export class TunedStand {
  private readonly _tiers = this._player.table('mydb_zhuwang_tbl');
  private readonly _bottoms = this._tiers.map((row) => row['段位积分|d']);
  private readonly _rows = this._player.table('mydb_zhuwangjiqiren_tbl_utf8');
  private readonly _tasks = this._player.table('mydb_zhuwangrenwu_tbl');
  private readonly _rewards = this._player.table('mydb_zhuwangpaiming_tbl');
  readonly armies = this._player.shared('tuned armies', () => new TunedArmies(this._player));
  private readonly _setups = this._player.shared('tuned setups', () => new Map<string, Setup>());
  /**
   * Robots get the negative of their row index as id, which `_rowOf` and `infoOf` turn back.
   */
  readonly contest = Contest.of<Record>(this._player, 'tuned', {
    robots: this._rows.map((row) => ({
      id: -row['索引|d'],
      name: row['名字|s'],
      level: row['等级|d'],
      power: 1,
      fighters: [],
    })),
    begin: (_, person) => {
      const row = this._rowOf(person);
      if (!row) return 0;
      const at = row['段位ID|d'] - 1;
      // The last tier has no next bottom and counts as 200 wide. In a tier from 100 to 200, row
      // index 8 starts at 100 + 100 * 2 / 6, rounded to 133.
      const [from, to = from + 200] = this._bottoms.slice(at);
      return Math.round(from + ((to - from) * (row['索引|d'] % 6)) / 6);
    },
  });
  readonly today = { wins: 0, fights: 0, got: new Set<number>() };
  private _season = this.contest.season.number;
  points = 0;
  /** The highest tier whose first prize was given. */
  private _reached = 0;
  /** Who was found for the next fight. */
  foe: Contestant | null = null;

  constructor(private readonly _player: Player) {}

  startDay() {
    // Read before the counts are cleared, or finished tasks that nobody claimed would be lost.
    const due = this._dueTasks.map((row) => row['奖励|s']);
    postOf(this._player).gatherUnclaimed(this._player, '同律台今日任务', due.join('|'));
    Object.assign(this.today, { wins: 0, fights: 0, got: new Set() });
    this.settle();
    this.tell();
  }

  /** A new season: what the last one has brought comes by mail. */
  settle(): void {
    // Calls within the same season do nothing, so this may run ahead of each request.
    if (this.contest.season.number === this._season) return;
    this._season = this.contest.season.number;
    this.foe = null;
    const place = this.contest.takeDue(this._player);
    // Takes the first row whose rank is at least the place, so the rows must ascend: with ranks 1,
    // 3 and 10, place 2 gets the row of 3. A place past the last row gets no mail.
    const reward = this._rewards.find((row) => place > 0 && row['排名|d'] >= place);
    if (reward)
      postOf(this._player).send(this._player, {
        title: '同律台季末奖励',
        items: reward['奖励内容|s'],
        text: `上一季你停在第${place}名。钟重新调过音，台子又空了出来。`,
      });
    // Who was away keeps their tier.
    if (place) this.points = this._bottoms[Math.max(0, tierAt(this._bottoms, this.points) - SINK)];
  }

  /** What tiers give that were never reached before. */
  welcome() {
    const now = tierAt(this._bottoms, this.points) + 1;
    // With 2 reached and the fourth tier now, this takes the third and the fourth. After a fall
    // `now` is below `_reached` and the slice is empty, so climbing back doesn't pay again.
    const fresh = this._tiers.slice(this._reached, now);
    this._reached = Math.max(this._reached, now);
    return fresh.length
      ? { first: now, firstPrizes: this._player.gain(fresh.map((row) => row['首达奖励|s']).join('|')) }
      : { first: 0 };
  }

  claim(id: number) {
    const row = this._dueTasks.find((each) => each['索引|d'] === id);
    if (!row) return this.refuse(ZhuwangRet.NOT_DONE);
    // A claimed task drops out of `_dueTasks`, so a second claim is refused.
    this.today.got.add(id);
    this._player.award(row['奖励|s']);
    this.tell();
  }

  tell(): void {
    const player = this._player;
    const { isOpen, left } = this.contest.season;
    const setup = this.setupOf(player);
    player.send('65.2', {
      val: this.points,
      dailyWin: this.today.wins,
      playtimes: this.today.fights,
      rank: this.contest.placeOf(player),
      reached: this._reached,
      got: [...this.today.got],
      left,
      open: isOpen,
      arts: [...setup.arts],
      teams: this.armies.told(player, setup, this.tierOf(this.points)),
    });
  }

  setupOf(person: Person): Setup {
    const row = this._rowOf(person);
    if (row) return this.armies.ofRobot(row);
    // A player without a setup gets a starting one, which is kept under their id from then on.
    const setup = this._setups.get(`${person.id}`) ?? this.armies.begin(person as Player);
    this._setups.set(`${person.id}`, setup);
    // Filled for the tier of this stand's player, also when the person is a rival.
    return this.armies.filled(setup, this.tierOf(this.points)['队伍数量|d']);
  }

  tierOf(at: number) {
    return this._tiers[tierAt(this._bottoms, at)];
  }

  /**
   * A robot has `onlyId` 0 and its row index in `robot`, so id -7 gives 7. A player has their id
   * in `onlyId` and 0 in `robot`.
   */
  infoOf({ person, points: playVal }: Contestant) {
    return {
      szName: person.name,
      lev: person.level,
      playVal,
      onlyId: isPlayer(person) ? person.id : 0,
      headId: isPlayer(person) ? lookOf(this._player, person) : 0,
      headFrameId: person.frame,
      robot: isPlayer(person) ? 0 : -Number(person.id),
    };
  }

  refuse(code: number) {
    return this._player.result('65.1', code);
  }

  private get _dueTasks() {
    return this._tasks.filter((row) => {
      // A task type other than 0 counts wins, and 0 counts fights.
      const done = row['任务类型|d'] ? this.today.wins : this.today.fights;
      return done >= row['任务条件|d'] && !this.today.got.has(row['索引|d']);
    });
  }

  private _rowOf({ id }: Pick<Person, 'id'>) {
    return this._rows.find((row) => -row['索引|d'] === Number(id));
  }
}

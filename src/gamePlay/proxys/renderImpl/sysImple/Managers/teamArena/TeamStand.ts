/*
 * Keeps a player's fights, points and boxes for the current season and tells the client about
 * them. Points and places live in the shared contest, while fights, matches played and claimed
 * boxes are counted here. Time is worked out on demand: recover must run before fights is read,
 * and settle closes a season once the contest has moved on to another.
 */
import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { Contest, countDuel, isPlayer, postOf, robotOf, simpleInfo } from '#sample';
import { powerOf } from './lineUps';
import { Teams } from './Teams';
import { MOST_FIGHTS, Phase, RECOVERY, ROBOT } from './teamRules';

const HOUR = 3600;
/** The hour of a day at which teams form. */
const FORM = 0;
/** The hour at which they begin to fight. */
const FIGHT = 8;
/** The hour at which they begin to rest. */
const REST = 22;
/** Codes of "31.140". */
export const Refusal = {
  CLOSED: 1,
  BUSY: 2,
  NOBODY: 3,
  TIRED: 4,
  NO_BOX: 5,
  ASKED: 6,
  GONE: 7,
  EXPIRED: 12,
  AVOIDED: 13,
} as const;
type Member = NonNullable<Answer<'31.141'>['myInfo']>;
type Detail = NonNullable<Answer<'31.145'>['infos']>[number];

interface Report {
  readonly id: number;
  readonly record: NonNullable<Answer<'31.144'>['infos']>[number];
  readonly details: readonly Detail[];
}

/** Where a player stands in the arena of teams: fights, points and boxes of the season. */
export class TeamStand {
  private readonly _rows = this._player.table('mydb_zuduijiqiren_tbl_utf8');
  /**
   * Fields are set from top to bottom: _robots needs _rows, contest needs _robots, and _season
   * needs contest.
   */
  private readonly _robots = this._rows.map((row) =>
    robotOf({
      id: row['机器人id|d'],
      name: row['名字_su8|s'],
      level: row['等级|d'],
      power: row['阵容战力|d'],
      team: row['阵容|s'],
    }),
  );
  readonly contest = Contest.of<Report>(this._player, 'team', {
    isBetweenServers: true,
    robots: this._robots,
    isStill: true,
    // Robots start with the points of their table row; an id without a row starts at 0.
    begin: (_, { id }) => this._pointsOf(id),
  });
  readonly teams = Teams.of(this._player);
  private readonly _tiers = this._player.table('mydb_zuduiduanwei_tbl');
  private readonly _boxes = this._player.table('mydb_zuduicishujiangli_tbl');
  private readonly _rewards = this._player.table('mydb_zuduipaihangjl_tbl_utf8');
  /**
   * The season that the counts below belong to; settle compares it with the contest's.
   */
  private _season = this.contest.season.number;
  private _played = 0;
  /** Boxes that were claimed: a bit each. */
  private _claimed = 0;
  /** Fights that are left, and since when the next one comes back. */
  fights = MOST_FIGHTS;
  private _since = this._player.now;

  constructor(private readonly _player: Player) {}

  /** Those who can be met now. */
  get robots(): readonly Person[] {
    return this._robots.filter((robot) => this._player.everywhere.hasCome(robot));
  }

  get mate(): Person | undefined {
    return this.teams.mateOf(this._player);
  }

  get invited(): readonly Player[] {
    return this.teams.hostsOf(this._player);
  }

  /** Teams form, fight or rest, as the hour says. */
  get phase() {
    const player = this._player;
    const midnight = player.beginOf(player.today);
    const hour = (player.now - midnight) / HOUR;
    // The hour keeps its fraction. At 21:30 it is 21.5, so the phase is FIGHT until 22 and lSec is
    // 1800.
    const [rType, until] =
      hour >= REST ? [Phase.REST, 24] : hour >= FIGHT ? [Phase.FIGHT, REST] : [Phase.FORM, FORM + FIGHT];
    return { rType, lSec: midnight + until * HOUR - player.now };
  }

  recover() {
    const gained = Math.floor((this._player.now - this._since) / RECOVERY);
    this.fights = Math.min(MOST_FIGHTS, this.fights + gained);
    // The start moves on by whole periods, so a begun one is not lost: after 2.5 periods two
    // fights return and half a period stays counted. At the maximum it moves to now, because
    // waiting with all fights at hand saves nothing up.
    this._since = this.fights === MOST_FIGHTS ? this._player.now : this._since + gained * RECOVERY;
  }

  settle() {
    const player = this._player;
    if (this.contest.season.number === this._season) return;
    // Unclaimed boxes are worked out from _played and _claimed, so they must be sent before both
    // are reset.
    postOf(player).sendUnclaimed(player, '组队论剑宝箱', this._giftsOf(this._dueBoxes));
    this._season = this.contest.season.number;
    this._played = this._claimed = 0;
    const place = this.contest.takeDue(player);
    // The first row that reaches the place counts, as the panel shows it; place 0 gets nothing.
    const items = this._rewards.find((row) => place > 0 && row['排名|d'] >= place)?.['奖励|s'];
    const text = `这一季你停在第${place}名。新一季开始了，同伴还在。`;
    if (items) postOf(player).send(player, { title: '组队论剑赛季奖励', text, items });
  }

  /** A match has ended: gives what the player's points have changed by. */
  score(win: boolean, isSafe = false): number {
    const entry = this.contest.join(this._player);
    // The last row whose threshold is reached is the tier, so rows must ascend by points; below
    // the first threshold the first row applies. The tier is chosen before the points change.
    const tier = this._tiers.findLast((row) => entry.points >= row['段位积分|d']) ?? this._tiers[0];
    const before = entry.points;
    if (win) entry.points += tier['胜利增加积分|d'];
    else if (!isSafe) entry.points = Math.max(0, before - tier['失败减少积分|d']);
    this._played++;
    countDuel(this._player, win);
    // The real change is returned: whoever has 10 points and would lose 15 ends at 0 and gets -10.
    // A safe defeat gives 0 but still counts as played.
    return entry.points - before;
  }

  claim(): number {
    // Kept in a variable because the getter works it out anew: once the bits are set, it would no
    // longer find these boxes.
    const due = this._dueBoxes;
    if (!due.length) return Refusal.NO_BOX;
    // Box 3 sets the bit worth 8. Shifts wrap at 32, so box numbers must stay below that to keep
    // separate bits.
    for (const row of due) this._claimed |= 1 << row['编号|d'];
    this._player.award(this._giftsOf(due));
    return 0;
  }

  tell() {
    this.recover();
    const other = this.mate;
    this._player.send('31.141', {
      ...this.phase,
      limitVal: this.fights,
      playTimes: this._played,
      playLog: this._claimed,
      downSec: this.fights < MOST_FIGHTS ? this._since + RECOVERY - this._player.now : 0,
      invs: this.invited.length,
      myInfo: this.memberOf(this._player),
      otherInfo: other && this.memberOf(other),
    });
  }

  tellRanks() {
    const best = this.contest.list.slice(0, 50).map(({ person }) => person);
    // Runs parallel to the first three of rankInfo; the client joins the two by index.
    const bodyid = best.slice(0, 3).map((person) => {
      if (isPlayer(person)) return person.body;
      return this._rows.find((each) => each['机器人id|d'] === Number(person.id))?.['形象id|d'] ?? 0;
    });
    this._player.send('31.143', { rankInfo: best.map((each) => this.memberOf(each)) });
    this._player.send('31.142', { rankInfo: best.slice(0, 3).map((each) => this.memberOf(each)), bodyid });
  }

  memberOf(person: Person, hide = false): Member {
    // Robots have neither picture here, so their headId is 0. A player without a head picture is
    // shown by the body's.
    const { bodyId = 0, headId = 0 } = isPlayer(person) ? simpleInfo(person) : {};
    return {
      onlyId: person.id,
      svrPlantId: isPlayer(person) ? 1 : ROBOT,
      szName: person.name,
      lev: person.level,
      hide,
      headId: headId || bodyId,
      headFrameId: person.frame,
      playVal: this.contest.find(person.id)?.points ?? 0,
      scoreVal: powerOf(person),
      rank: this.contest.placeOf(person),
      power: this.teams.isLeader(person),
    };
  }

  private _pointsOf(id: Person['id']) {
    return this._rows.find((row) => row['机器人id|d'] === Number(id))?.['积分|d'] ?? 0;
  }

  private get _dueBoxes() {
    // A box is due once enough matches were played and its bit is still 0. The bits are shifted
    // down by the box number so that its own comes last.
    return this._boxes.filter((row) => this._played >= row['次数|d'] && !((this._claimed >> row['编号|d']) & 1));
  }

  private _giftsOf(due: typeof this._boxes): string {
    return due.map((row) => row['奖励|s']).join('|');
  }
}

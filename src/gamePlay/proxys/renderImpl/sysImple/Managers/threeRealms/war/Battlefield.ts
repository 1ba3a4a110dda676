import type { Answer } from '#game';
import type { Player, Row } from '#sample';
import { isGone, isPlayer, pick } from '#sample';
import { QueueType } from '../forts/QueueType';
import { TeamStatus } from '../forts/TeamStatus';
import { ThreeRealmsFortType } from '../forts/ThreeRealmsFortType';
import { worthOf } from '../races/raceRules';
import type { SeasonRules } from '../seasons/seasonRules';
import { fortLifeIn, protectsIn, speedIn, staminaIn } from '../seasons/seasonRules';
import { ThreeRealmsSeasonParms as Param } from '../seasons/ThreeRealmsSeasonParms';
import { commandRobots } from './commandRobots';
import { Fort } from './Fort';
import type { Member, Sect } from './Sect';
import { besiege } from './siege';
import type { Line, Spot } from './Team';
import { Team } from './Team';
import { entryOf, fortInfo, resultOf, statusOf, teamInfo } from './tellings';

export type RaceRow = Row<'mydb_sanjiebase_tbl'>;

/** A fight that somebody may want to see again. */
export interface Report {
  readonly id: number;
  readonly time: number;
  /** 0 the left side, 1 the right one, 2 neither. */
  readonly winside: number;
  readonly both: readonly [left: Team, right: Team];
}

/** Nobody lives in a free fort: its walls have suffered. */
const FREE_LIFE = 0.3;
/** Who was away for longer sees how things stand, not what has happened. */
const NEWS = 20;
const REPORTS = 200;

/** How a race has ended for those who weren't there. */
export const missedResults = (player: Player): Map<Player['id'], Answer<'5.14'>> =>
  player.everywhere.shared('missed map wars', () => new Map<Player['id'], Answer<'5.14'>>());

/** One race: forts, and teams that march between them. All that happens follows from the clock, whoever looks. */
export class Battlefield {
  readonly forts: ReadonlyMap<number, Fort>;
  /** Players who have the map open. */
  readonly watchers = new Set<Player>();
  /** The latest first. */
  reports: readonly Report[] = [];
  isOver = false;
  /** Up to which second all has happened. */
  now: number;
  private _isQuiet = false;

  constructor(
    readonly race: RaceRow,
    readonly sects: readonly Sect[],
    /** Server seconds. */
    readonly begin: number,
    readonly season: SeasonRules,
    private readonly _anyone: Player,
    /** Camps that the week favours. */
    private readonly _favoured: readonly number[] = [],
  ) {
    this.now = begin;
    const rows = _anyone.table('mydb_sanjiejudian_tbl');
    this.forts = new Map(
      rows.map((row) => {
        const full = fortLifeIn(season, row['据点生命|d'], row['是否初始据点|s'] === '1');
        const isFree = row['据点类型|d'] !== ThreeRealmsFortType.FORT_TYPE_5;
        return [row['据点编号|d'], new Fort(row, full, Math.round(isFree ? full * FREE_LIFE : full))];
      }),
    );
    const homes = [...this.forts.values()].filter(({ isHome }) => isHome);
    // They draw lots: of fewer guilds than homes, some have more room around them.
    for (const [i, sect] of pick(sects, sects.length).entries()) {
      const home = homes[Math.floor((i * homes.length) / sects.length)];
      sect.birth = home.id;
      home.holder = sect;
      home.life = home.full;
      if (protectsIn(season, true)) home.protectedUntil = this.opens + season.param(Param.TRFPID_HomelandProtection);
    }
  }

  /** When teams may march. */
  get opens(): number {
    return this.begin + this.race['准备时间|d'];
  }
  get ends(): number {
    return this.begin + this.race['时长|d'];
  }
  get teams(): Team[] {
    return this.sects.flatMap(({ members }) => [...members.values()].flatMap(({ teams }) => teams));
  }

  /** Who changes guilds during a race goes on for the one that their teams stand for. */
  sectOf({ id }: Pick<Player, 'id'>): Sect | undefined {
    return this.sects.find(({ members }) => members.has(`${id}`)) ?? this.sects.find(({ guild }) => guild?.member(id));
  }

  /** Nobody brings fresh teams to a guild whose race is under way. */
  isLate({ guild }: Sect, { id }: Pick<Player, 'id'>): boolean {
    return (guild?.member(id)?.joined ?? 0) > this.begin;
  }

  fortsOf(sect: Sect): Fort[] {
    return [...this.forts.values()].filter(({ holder }) => holder === sect);
  }

  /** The best first. Of equals, those who came stand before those who stayed away, then the better of the season. */
  get ranking(): Sect[] {
    const worth = new Map(
      this.sects.map((sect) => [sect, worthOf(this.fortsOf(sect).map(({ row }) => ({ life: row['据点生命|d'] })))]),
    );
    return this.sects.toSorted(
      (a, b) =>
        worth.get(b)! - worth.get(a)! || b.sum('kills') - a.sum('kills') || Number(b.hasTeams) - Number(a.hasTeams),
    );
  }

  /** All who have set teams, the best first. */
  get members(): Member[] {
    return this.sects
      .flatMap(({ members }) => [...members.values()])
      .filter(({ person, teams }) => teams.length && !isGone(person))
      .sort((a, b) => b.score - a.score);
  }

  // --- Time
  goOn(time: number): void {
    const until = Math.min(time, this.ends);
    // Nobody changes them meanwhile.
    const { teams } = this;
    this._isQuiet = until - this.now > NEWS;
    while (this.now < until) {
      this.now++;
      this._second(teams);
    }
    if (this._isQuiet) {
      this._isQuiet = false;
      if (time < this.ends) for (const watcher of this.watchers) this.show(watcher);
    }
    if (time >= this.ends) this._end();
  }

  private _second(teams: readonly Team[]): void {
    const { now } = this;
    const every = this.race['体力恢复间隔|d'];
    const isMeal = (now - this.begin) % every === 0;
    for (const team of teams) {
      if (team.isMoving && now >= team.arrives) this._arrive(team);
      if (isMeal && !team.isDead) this.refresh(team, this.race['体力恢复数量|d']);
    }
    for (const sect of this.sects) if (now === sect.hasteUntil) this.paceChanged(sect);
    if (now < this.opens) return;
    for (const fort of this.forts.values()) if (fort.teams.length) besiege(this, fort);
    commandRobots(this, teams);
  }

  private _end(): void {
    if (this.isOver) return;
    this.isOver = true;
    const { ranking } = this;
    for (const sect of this.sects)
      for (const member of sect.members.values()) {
        if (!isPlayer(member.person)) continue;
        const result = resultOf(this, member, ranking.indexOf(sect) + 1);
        // The line of who seems to be there may be dead.
        missedResults(member.person).set(member.person.id, result);
        if (member.person.isOnline) member.person.send('5.14', result);
      }
    this.watchers.clear();
  }

  // --- Teams
  /** They wait in the fort where their guild begins. */
  muster(member: Member, lines: readonly Line[]): void {
    member.teams = lines.map((line, i) => new Team(member, i, line, this.race['初始体力|d']));
    member.shownManned = member.manned;
    for (const team of member.teams) this._station(team, member.sect.birth);
  }

  speedOf({ option, sect }: Member): number {
    return speedIn(this.season, this.race['移动速度|d'], option, this.hasteOf(sect));
  }

  /** In ten-thousandths. */
  hasteOf(sect: Sect): number {
    const hasMine = this.fortsOf(sect).some(({ row }) => row['据点类型|d'] === ThreeRealmsFortType.FORT_TYPE_4);
    return (this.now < sect.hasteUntil ? sect.haste : 0) + (hasMine ? this.season.param(Param.TRFPID_TunnelPower) : 0);
  }

  costOf({ option }: Member): number {
    return staminaIn(this.season, this.race['移动消耗体力|d'], option);
  }

  /** Own forts, and those beside them, unless they are protected. */
  isInReach(sect: Sect, fort: Fort): boolean {
    const isShut = this.now < fort.protectedUntil;
    if (fort.holder === sect) return !isShut || !protectsIn(this.season, fort.isHome);
    return !isShut && fort.neighbours.some((id) => this.forts.get(id)?.holder === sect);
  }

  /** A held fort, no home, without a neighbour of its guild. */
  isAlone({ holder, id, neighbours }: Fort): boolean {
    return !!holder && holder.birth !== id && !neighbours.some((each) => this.forts.get(each)?.holder === holder);
  }

  march(team: Team, fort: Fort): void {
    const here = this.forts.get(team.fort)!;
    const from = this.spotOf(team);
    this._leave(team);
    const way = Math.hypot(fort.spot.x - from.x, fort.spot.y - from.y);
    Object.assign(team, {
      status: TeamStatus.TS_MOVING,
      queue: QueueType.QT_DESTINATION,
      fort: fort.id,
      left: here.id,
      from,
      departed: this.now,
      arrives: this.now + way / this.speedOf(team.owner),
      stamina: Math.max(0, team.stamina - this.costOf(team.owner)),
    });
    this.tellStatus(team, from.x, from.y, here.id);
    this.tellTeams(team.owner);
  }

  spotOf(team: Team): Spot {
    return team.spotAt(this.now, this.forts.get(team.fort)?.spot ?? team.from);
  }

  /** It is gone until somebody lights its lamp again. */
  fall(team: Team): void {
    this._leave(team);
    team.status = TeamStatus.TS_DEAD;
    team.owner.deaths++;
    team.combo = 0;
    team.rests = this.now + this.race['体力恢复间隔|d'];
  }

  /** Heroes of a player have gone, or are back. */
  follow(member: Member): void {
    const { manned } = member;
    if (manned === member.shownManned) return;
    member.shownManned = manned;
    for (const team of member.teams) this._scatter(team);
    this.tellTeams(member);
  }

  /** A team falls when none of its heroes is left. One that marches or fights does so at the end. */
  private _scatter(team: Team): void {
    if (team.isDead || team.isMoving || team.isFighting || team.life > 0) return;
    this.fall(team);
    this.tellStatus(team);
    this.tellGone(team);
  }

  /** Back at the fort where its guild begins. */
  revive(team: Team): void {
    const { sect } = team.owner;
    const left = this.race['复活编队生命百分比|d'] / 100;
    team.lives = new Map(team.line.fighters.map(({ postype }) => [postype, left]));
    team.status = TeamStatus.TS_IDLE;
    team.stamina = Math.max(team.stamina, this.race['复活编队体力|d']);
    team.owner.revives++;
    this._station(team, sect.birth);
    this.tellTeams(team.owner);
  }

  refresh(team: Team, stamina: number): void {
    const full = this.race['初始体力|d'];
    if (team.stamina >= full) return;
    team.stamina = Math.min(full, team.stamina + stamina);
    this.tellTeams(team.owner);
  }

  private _station(team: Team, fort: number): void {
    const place = this.forts.get(fort);
    if (!place) return;
    team.fort = fort;
    team.queue = QueueType.QT_DEFENDER;
    place.teams = [...place.teams, team];
    this.tell('5.18', { teams: [teamInfo(this, team)] });
  }

  private _leave(team: Team): void {
    const fort = this.forts.get(team.fort);
    if (!fort || team.isMoving) return;
    fort.teams = fort.teams.filter((other) => other !== team);
  }

  private _arrive(team: Team): void {
    const fort = this.forts.get(team.fort)!;
    fort.teams = [...fort.teams, team];
    team.status = TeamStatus.TS_IDLE;
    team.queue = fort.holder === team.owner.sect ? QueueType.QT_DEFENDER : QueueType.QT_ATTACKER;
    this.tellStatus(team);
    this._scatter(team);
  }

  isFavoured(cardid: number): boolean {
    return this._favoured.includes(this._anyone.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? -1);
  }

  /** How many of its heroes the week favours, 0 to 1. */
  favourOf({ line: { fighters } }: Team): number {
    return fighters.filter(({ cardid }) => this.isFavoured(cardid)).length / Math.max(1, fighters.length);
  }

  // --- Forts
  /** Its guild has changed: who fought for it holds it now. */
  take(fort: Fort, sect: Sect): void {
    const loser = fort.holder;
    Object.assign(fort, { holder: sect, life: Math.round(fort.full / 2), fight: null });
    fort.protectedUntil = this.now + this.race['保护时间|d'];
    for (const team of fort.teams) {
      team.queue = team.owner.sect === sect ? QueueType.QT_DEFENDER : QueueType.QT_ATTACKER;
      team.status = TeamStatus.TS_IDLE;
      this.tellStatus(team);
    }
    this.tellFort(fort);
    const isMine = fort.row['据点类型|d'] === ThreeRealmsFortType.FORT_TYPE_4;
    for (const each of [loser, sect]) {
      if (!each) continue;
      this._moveBirth(each);
      if (isMine) this.paceChanged(each);
    }
  }

  /** Whoever loses the fort where they began goes on from another one. */
  private _moveBirth(sect: Sect): void {
    const forts = this.fortsOf(sect);
    if (forts.some(({ id }) => id === sect.birth)) return;
    sect.birth = forts[0]?.id ?? 0;
    // Those who were set while the guild had no fort have waited for one.
    for (const team of [...sect.members.values()].flatMap(({ teams }) => teams))
      if (sect.birth && !team.fort && !team.isDead) this._station(team, sect.birth);
    this.tell('5.27', { sectID: sect.id, strongholdID: sect.birth });
  }

  // --- News
  /** How everything stands, and who is where. */
  show(watcher: Player): void {
    const teams = this.teams.filter(({ isDead }) => !isDead).map((team) => teamInfo(this, team));
    watcher.send('5.17', entryOf(this, watcher));
    watcher.send('5.18', { teams });
    for (const sect of this.sects)
      if (this.hasteOf(sect)) watcher.send('5.34', { sectID: sect.id, speed: this.hasteOf(sect) });
  }

  note(report: Report): void {
    this.reports = [report, ...this.reports].slice(0, REPORTS);
  }

  tell<K extends '5.7' | '5.10' | '5.11' | '5.16' | '5.18' | '5.19' | '5.27' | '5.32' | '5.34'>(
    cmd: K,
    body: Answer<K>,
    to: (watcher: Player) => boolean = () => true,
  ): void {
    if (this._isQuiet) return;
    for (const watcher of this.watchers) if (watcher.isOnline && to(watcher)) watcher.send(cmd, body);
  }

  tellFort(fort: Fort): void {
    this.tell('5.7', { strongholds: [fortInfo(fort)] });
  }

  tellStatus(team: Team, param1 = 0, param2 = 0, param3: number | string = 0): void {
    this.tell('5.16', { ...statusOf(team), param1, param2, param3 });
  }

  /** It has left the fort where it fell. */
  tellGone({ fort: strongholdID, index: teamID, owner, queue }: Team): void {
    this.tell('5.19', { teams: [{ roleID: owner.person.id, teamID, strongholdID, queue }] });
  }

  /** Stamina and wounds: only their player sees them. */
  tellTeams({ person, teams }: Member): void {
    if (!isPlayer(person) || this._isQuiet || !this.watchers.has(person)) return;
    person.send('5.8', { myTeams: teams.map((team) => teamInfo(this, team)) });
  }

  /** A guild marches faster or slower from now on, also those who are on their way. */
  paceChanged(sect: Sect): void {
    for (const team of this.teams) {
      if (team.owner.sect !== sect || !team.isMoving) continue;
      const { spot } = this.forts.get(team.fort)!;
      const from = this.spotOf(team);
      const way = Math.hypot(spot.x - from.x, spot.y - from.y);
      Object.assign(team, { from, departed: this.now, arrives: this.now + way / this.speedOf(team.owner) });
    }
    this.tell('5.34', { sectID: sect.id, speed: this.hasteOf(sect) });
    for (const member of sect.members.values())
      if (member.teams.some(({ isMoving }) => isMoving)) this.tellTeams(member);
  }
}

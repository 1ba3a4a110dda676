import type { Asked } from '#game';
import type { Person, Player } from '#sample';
import { contestField, fillTeams, isPlayer, JADE, lookOf, oneOf, plain, postOf, standOf } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { CountryBuy, CountryRecType as Rec, CountryRet as Ret } from '../CountryOperType';
import { CityType } from '../countryRules';
import { TEAM } from './Guard';
import type { Town } from './War';
import type { WarNews } from './WarNews';
import type { WarOrders } from './WarOrders';
import { Deed } from './WarOrders';
import type { WarStand } from './WarStand';

const ACT = MapActType.COUNTRY_WAR;
const HOUR = 3600;
/** Seconds between two robots who come for the city where a player stands. */
const VISIT = 3 * HOUR;
/** Visits that are made up for after the player was away. */
const MOST_VISITS = 4;
const RIVALS = 6;

/** What a player does in the war. */
export class Campaign {
  /** How everybody's map is told anew, by id. */
  readonly maps = this._player.shared('nation war maps', () => new Map<Person['id'], () => void>());
  /** They have come into a city, and not looked around yet. */
  private _arrives = false;
  /** When robots last came for their city. */
  private _visited = this._player.now;

  constructor(
    private readonly _player: Player,
    private readonly _orders: WarOrders,
    private readonly _stand: WarStand,
    private readonly _news: WarNews,
  ) {}

  /** Whoever looks at the map has watched their last fight. */
  look(): void {
    this._stand.looks = true;
    this._search();
    this._news.tellFlags();
    this._news.tell();
  }

  move(goal: Town) {
    const stand = this._stand;
    const war = stand.war();
    if (!war.areFriends(goal.camp, stand.camp)) return this._refuse(Ret.ENEMY);
    if (!war.borderOf(stand.here).includes(goal.row['城池ID|d'])) return this._refuse(Ret.FAR);
    if (this._isFull(goal)) return this._refuse(Ret.FULL);
    if (stand.left(CountryBuy.MOVES) <= 0) return this._offer(CountryBuy.MOVES);
    stand.moves++;
    war.station(this._player, goal);
    stand.pos = goal.row['城池ID|d'];
    this._arrives = true;
    this._search();
    this._orders.count(Deed.MOVE);
    this._news.tell();
    this._news.tellCity(goal);
  }

  walkIn(goal: Town) {
    const fault = this._faultOf(goal);
    if (fault) return this._refuse(fault);
    if (goal.guards.length) return this._news.tellCity(goal);
    this._take(goal);
    this._search();
    this._news.tell();
    this._news.tellCity(goal);
  }

  attack(goal: Town, id: Asked<'31.158'>['parm2']) {
    const player = this._player;
    const fault = this._faultOf(goal);
    if (fault) return this._refuse(fault);
    const guard = goal.guards.find(({ person }) => `${person.id}` === `${id}`);
    if (!guard) return this._refuse(Ret.EMPTY);
    if (this._stand.left(CountryBuy.ATTACKS) <= 0) return this._offer(CountryBuy.ATTACKS);
    fillTeams(player, [TEAM], [6]);
    if (!player.teams[TEAM]?.infos.length) return this._refuse(Ret.NO_TEAM);
    this._stand.attacks++;
    const now = this._stand.war();
    const { person } = guard;
    const { attack: statuses, keep: foeStatuses } = now.blessingsAt(goal, player, person);
    const { foeLives, record, win } = player.battle({
      insid: contestField(ACT),
      team: TEAM,
      against: person,
      theirTeam: TEAM,
      foeLives: guard.lives,
      statuses,
      foeStatuses,
    });
    now.noise(goal);
    guard.lives = foeLives;
    const city = goal.row['城池ID|d'];
    let taken = false;
    if (win) {
      this._sendHome(person, player, goal);
      now.score(player, 1);
      this._orders.count(Deed.BEATEN);
      this._news.note(player, Rec.BEATEN, city, person);
      taken = !goal.guards.length;
      if (taken) this._take(goal);
      // Their map still shows them there, and the flag that was.
      this.maps.get(person.id)?.();
    } else this._keep(person, player, goal);
    this._orders.count(Deed.ATTACK);
    player.send('31.166', {
      fightresult: record,
      cityid: city,
      taken,
      szName: person.name,
      headid: lookOf(player, person),
      scoreval: standOf(person, TEAM).power,
      points: now.points.get(`${player.id}`)?.points ?? 0,
    });
    this._news.tell();
  }

  /** Robots of the other camps come for the city where the player stands. */
  defend(): void {
    const player = this._player;
    const stand = this._stand;
    const due = Math.floor((player.now - this._visited) / VISIT);
    if (due <= 0) return;
    this._visited += due * VISIT;
    if (!stand.pos) return;
    const now = stand.war();
    const rivals = player.robots
      .filter((robot) => !now.areFriends(now.campOf(robot), stand.camp) && robot.power <= player.power)
      .toSorted((a, b) => b.power - a.power)
      .slice(0, RIVALS);
    const visits = Math.min(MOST_VISITS, due);
    for (let i = 0; i < visits && rivals.length; i++) {
      const here = now.town(stand.pos)!;
      if (here.row['城池类型|d'] !== CityType.ORDINARY || !stand.holdsOut(now)) break;
      const rival = oneOf(rivals);
      const { attack: statuses, keep: foeStatuses } = now.blessingsAt(here, rival, player);
      const { win } = player.battle({
        insid: contestField(ACT),
        by: rival,
        against: player,
        theirTeam: TEAM,
        statuses,
        foeStatuses,
      });
      const time = this._visited - (visits - 1 - i) * VISIT;
      if (win) this._sendHome(player, rival, here, time);
      else this._keep(player, rival, here, time);
    }
    this._news.tell();
  }

  collect() {
    const gain = this._stand.income;
    if (!gain) return this._refuse(Ret.EMPTY);
    this._stand.collected = this._player.now;
    this._player.award(`${this._stand.merit}_${gain}`);
    this._news.tell();
  }

  buy(kind: number) {
    if (kind !== CountryBuy.ATTACKS && kind !== CountryBuy.MOVES) return;
    const row = this._player
      .table('mydb_NationalWarnum_tbl')
      .find((each) => each['购买次数|d'] === this._stand.bought[kind] + 1);
    if (!row) return this._refuse(Ret.NO_TRIES);
    if (!this._player.pay(`${JADE}_${row['消耗元宝|d']}`)) return this._refuse(Ret.POOR);
    this._stand.bought[kind]++;
    this._news.tell();
  }

  /** What lies in a city is for whoever comes in: after a fight, once that has been watched. */
  private _search(): void {
    const { here } = this._stand;
    if (this._arrives && here.find) {
      this._player.award(here.find);
      here.find = '';
      this._orders.count(Deed.FOUND);
    }
    this._arrives = false;
  }

  /** A city has room for so many guards; a base takes in everybody. */
  private _isFull({ guards, row }: Town): boolean {
    return row['城池类型|d'] === CityType.ORDINARY && guards.length >= row['守城人数|d'];
  }

  /** Why a city can't be attacked from where the player stands. */
  private _faultOf(goal: Town): number {
    const war = this._stand.war();
    if (goal.row['城池类型|d'] !== CityType.ORDINARY) return Ret.BASE;
    if (war.areFriends(goal.camp, this._stand.camp)) return Ret.FRIEND;
    if (!war.borderOf(this._stand.here).includes(goal.row['城池ID|d'])) return Ret.FAR;
    return 0;
  }

  private _take(goal: Town): void {
    const now = this._stand.war();
    now.take(goal, this._player);
    this._stand.pos = goal.row['城池ID|d'];
    this._arrives = true;
    now.station(this._player, goal);
    this._news.note(this._player, Rec.TAKEN, this._stand.pos);
    this._orders.count(Deed.TAKEN);
  }

  private _sendHome(person: Person, by: Person, from: Town, time?: number): void {
    from.guards = from.guards.filter((each) => each.person !== person);
    if (!isPlayer(person)) return;
    const text = `${plain(by.name)}把你从${from.row['城池名称|s']}请回了大本营。`;
    postOf(this._player).send(person, { title: '城头失守', text });
    this._news.note(person, Rec.LOST, from.row['城池ID|d'], by, time);
  }

  private _keep(person: Person, from: Person, city: Town, time?: number): void {
    this._news.note(person, Rec.KEPT, city.row['城池ID|d'], from, time);
    if (isPlayer(person)) person.did('cityKept');
  }

  private _refuse(type: number): void {
    this._player.send('31.171', { type });
  }

  /** None are left of what can be bought. */
  private _offer(kind: number): void {
    this._player.send('31.171', { type: Ret.NO_TRIES, parms: [kind] });
  }
}

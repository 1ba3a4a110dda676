import type { Person, Player } from '#sample';
import { Allowance, oneOf, personOf, playerWith, relationsOf, robotRow } from '#sample';
import { BeautyRet, FAVOURITE, Growth } from '../beautyRules';
import type { Beauty, BeautyCircle } from './BeautyCircle';

const ENERGY = 17;
const WHOLE = 10_000;
/** Seconds that a visit saves. */
const HELP = 600;
/** Visits of a day, whoever is a friend by then. */
const VISITS = 30;
/** One in so many friends who are robots has somebody out today. */
const OUT = 2;

/** Outings that friends can visit, by player. */
type Company = Map<Player, BeautyOutings>;

/** Any of them, as long as there are others not the same twice. */
function pickNew(events: readonly number[], before: readonly number[]): number {
  const fresh = events.filter((event) => !before.includes(event));
  return oneOf(fresh.length ? fresh : events);
}

/** Beauties on their way, and friends who visit them there. */
export class BeautyOutings {
  private readonly _company = this._player.everywhere.shared<Company>('beautyOutings', () => new Map());
  private readonly _visited = new Set<string>();
  private readonly _visits = new Allowance(this._player, VISITS);

  constructor(
    private readonly _player: Player,
    private readonly _circle: BeautyCircle,
  ) {
    this._company.set(_player, this);
  }

  startDay(): void {
    this._visited.clear();
  }

  /** Whatever has happened on an outing since the last look. */
  follow(beauty: Beauty): boolean {
    const { outing, row } = beauty;
    if (!outing) return false;
    const { adventures, spot } = outing;
    const before = adventures.length;
    const events = spot['奇遇事件|s'].split('|').map(Number);
    const favourite = row['喜好景点|d'] === spot['景点枚举|d'] ? FAVOURITE : 1;
    for (; outing.next <= Math.min(this._player.now, outing.end); outing.next += spot['奇遇间隔|d'])
      if (Math.random() * WHOLE < spot['奇遇概率|d'] * favourite) adventures.push(pickNew(events, adventures));
    return adventures.length > before;
  }

  /** Like all that a player does, it gives the code of a refusal, or 0. */
  sendOut(beauty: Beauty, id: number): number {
    const player = this._player;
    const spot = player.row('mydb_meirenjingdian_tbl', id);
    if (!spot || !this._circle.isFriend(beauty)) return BeautyRet.UNKNOWN;
    if (beauty.outing || this._circle.beauties.some(({ outing }) => outing?.spot === spot)) return BeautyRet.BUSY;
    if (this._circle.levOf(beauty, Growth.FAVOUR) < spot['开启条件|d']) return BeautyRet.CLOSED;
    if (!player.pay(`${ENERGY}_${spot['消耗精力|d']}`)) return BeautyRet.ENERGY;
    const { now } = player;
    beauty.outing = { spot, end: now + spot['任务时间|d'], next: now + spot['奇遇间隔|d'], adventures: [] };
    player.did('beautyOuting');
    return 0;
  }

  /** Somebody is back, with what they have found. */
  welcome(beauty: Beauty): number {
    const { outing } = beauty;
    if (!outing || outing.end > this._player.now) return BeautyRet.UNKNOWN;
    this.follow(beauty);
    const found = outing.adventures.map((id) => this._player.row('mydb_meirenqiyu_tbl', id)!['奇遇奖励|s']);
    beauty.outing = null;
    this._circle.give([outing.spot['游玩奖励|s'], ...found].join('|'));
    return 0;
  }

  /** Where one of the player's beauties is; 0 when all are at home. */
  get spot(): number {
    return this._outNow?.outing?.spot['主键|d'] ?? 0;
  }

  /** A friend has been there. */
  shorten(): void {
    const beauty = this._outNow;
    if (!beauty?.outing) return;
    beauty.outing.end -= HELP;
    beauty.outing.next -= HELP;
    this._circle.tell([beauty]);
  }

  tellVisits(): void {
    const player = this._player;
    const friends = [...relationsOf(player).of(player).friends].flatMap((id) => personOf(player.everywhere, id) ?? []);
    const infos = friends.map((friend) => ({
      onlyid: friend.id,
      spot: this._spotOf(friend),
      visited: this._visited.has(`${friend.id}`),
    }));
    player.send('66.2', { infos: infos.filter(({ spot }) => spot) });
  }

  visit(id: Player['id']): number {
    const player = this._player;
    const friend = relationsOf(player).areFriends(player, id) ? personOf(player.everywhere, id) : undefined;
    const spot = friend && player.row('mydb_meirenjingdian_tbl', this._spotOf(friend));
    if (!friend || !spot) return BeautyRet.GONE;
    if (this._visited.has(`${friend.id}`)) return BeautyRet.VISITED;
    if (!this._visits.take()) return BeautyRet.TIRED;
    this._visited.add(`${friend.id}`);
    this._company.get(friend as Player)?.shorten();
    this._circle.give(spot['协助奖励|s']);
    this.tellVisits();
    return 0;
  }

  private get _outNow(): Beauty | undefined {
    return this._circle.beauties.find(({ outing }) => outing && outing.end > this._player.now);
  }

  /** Where somebody's beauty is; 0 is at home. */
  private _spotOf(friend: Person | Player): number {
    const player = this._player;
    const other = playerWith(player, friend.id);
    const row = robotRow(friend);
    if (!row) return other ? (this._company.get(other)?.spot ?? 0) : 0;
    return (row + player.today) % OUT ? 0 : ((row + player.today) % player.table('mydb_meirenjingdian_tbl').length) + 1;
  }
}

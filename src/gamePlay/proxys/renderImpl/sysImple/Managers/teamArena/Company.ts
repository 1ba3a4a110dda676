import type { Person, Player } from '#sample';
import { isPlayer, named, nameFor, plain, playerWith, postOf, relationsOf, viewOf } from '#sample';
import type { TeamStand } from './TeamStand';
import { Refusal } from './TeamStand';

export const FUNCTION = 105;
const LISTED = 8;
/** Up to this share of a player's power a robot is good company. */
const KEEPS_UP = 0.85;
/** Those for what others have done to the player's team. */
const Team = { PARTED: 10, JOINED: 11 } as const;

/** Who a player forms a team with. */
export class Company {
  private readonly _needed = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  /** Whom the search has asked today: who refused isn't asked again. */
  readonly sought = new Set<Player>();

  constructor(
    private readonly _player: Player,
    private readonly _stand: TeamStand,
  ) {}

  seek(): number {
    if (this._stand.mate) return Refusal.BUSY;
    // Nobody waits for somebody who doesn't answer: the next time a robot comes.
    const isAsked = this._stand.teams.askedBy(this._player).length > 0;
    const waiting = this._free().find((each) => each.isOnline && !this.sought.has(each));
    if (waiting && !isAsked) {
      this.sought.add(waiting);
      return this.invite(waiting.id);
    }
    this._join(this._player, this.near()[0]);
    return 0;
  }

  invite(id: Player['id']): number {
    const stand = this._stand;
    if (stand.mate) return Refusal.BUSY;
    const robot = stand.robots.find((each) => `${each.id}` === `${id}`);
    const other = this._others().find((each) => `${each.id}` === `${id}`);
    if (robot) this._join(this._player, robot);
    if (robot) return 0;
    if (!other) return Refusal.NOBODY;
    if (relationsOf(this._player).isBlocked(this._player, id)) return Refusal.AVOIDED;
    if (stand.teams.mateOf(other)) return Refusal.BUSY;
    // Both want it: neither waits for an answer.
    if (stand.invited.includes(other)) return this.answer(id, true);
    stand.teams.ask(this._player, other);
    stand.teams.renew(id);
    return Refusal.ASKED;
  }

  answer(id: Player['id'], accepts: boolean): number {
    const stand = this._stand;
    const host = stand.invited.find((each) => `${each.id}` === `${id}`);
    if (host) stand.teams.answered(this._player, host);
    this.tellInvited();
    // Who asks no longer needs no answer, and a second yes changes nothing.
    if (!accepts || `${stand.mate?.id}` === `${id}`) return 0;
    const late = playerWith(this._player, id);
    if (stand.mate || (late && stand.teams.mateOf(late))) return Refusal.BUSY;
    if (!host) return Refusal.NOBODY;
    this._join(host, this._player);
    host.result('31.140', Team.JOINED);
    return 0;
  }

  part() {
    const other = this._stand.teams.part(this._player);
    if (!other || !isPlayer(other)) return;
    this._stand.teams.renew(other.id);
    if (other.isOnline) other.result('31.140', Team.PARTED);
    else
      postOf(this._player).send(other, {
        title: '组队论剑的队伍散了',
        text: `${plain(nameFor(other, this._player))}与你不再同队。积分和场次都还在，再找一位同伴就能登台。`,
      });
  }

  /** Robots don't grow: one whom the player has left behind lets somebody else stand there. */
  renewRobot() {
    const player = this._player;
    const other = this._stand.mate;
    const [next] = this.near();
    if (!other || isPlayer(other) || other.power >= KEEPS_UP * player.power || next.power <= other.power) return;
    this._join(player, next);
    const text = `${plain(other.name)}说自己跟不上你了，请${plain(next.name)}来替。积分和场次都还在。`;
    postOf(player).send(player, { title: '组队论剑换了同伴', text });
  }

  near(power = this._player.power): Person[] {
    return [...this._stand.robots].sort((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power));
  }

  view(id: Player['id']): number {
    const person = playerWith(this._player, id);
    if (!person) return Refusal.NOBODY;
    this._player.send('31.207', { onlyId: person.id, display: viewOf(person) });
    return 0;
  }

  search(name: string): void {
    const all = [...this._others(), ...this._stand.robots];
    this.tellHall(named(this._player, all, name).slice(0, LISTED));
  }

  tellHall(found?: readonly Person[]) {
    const others = [...this._free(), ...this.near()].filter((each) => each !== this._stand.mate);
    const recos = found ?? others.slice(0, LISTED);
    this._player.send('31.146', {
      recos: recos.map((each) => this._stand.memberOf(each)),
      invites: this._stand.invited.map((each) => this._stand.memberOf(each)),
    });
  }

  /** Who still asks for the player: the sign on the main screen follows from it. */
  tellInvited() {
    return this._player.send('31.156', {
      inv: 1,
      invites: this._stand.invited.map((each) => this._stand.memberOf(each)),
    });
  }

  private _join(leader: Person, other: Person) {
    const stand = this._stand;
    stand.teams.join(leader, other);
    for (const each of [leader, other]) if (each !== this._player) stand.teams.renew(each.id);
    this.tellInvited();
    // Whom they have asked before needn't answer any more.
    for (const id of stand.teams.askedBy(leader, other)) stand.teams.renew(id);
  }

  /** Only those can answer who have found the way here. */
  private _others() {
    const rank = ({ id, isOnline }: Player): number => 2 * Number(this._isFriend(id)) + Number(isOnline);
    const able = this._player.everywhere.players.filter((each) => each !== this._player && each.level >= this._needed);
    // Friends come first, then who is there.
    return able.sort((a, b) => rank(b) - rank(a));
  }

  /** Who has no company yet, and may be the player's. */
  private _free() {
    return this._others().filter(
      (each) => !this._stand.teams.mateOf(each) && !relationsOf(this._player).avoid(this._player, each),
    );
  }

  private _isFriend(id: Player['id']): boolean {
    return relationsOf(this._player).areFriends(this._player, id);
  }
}

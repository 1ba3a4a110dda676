import type { Guild, Player } from '#sample';
import { guildsOf, Position } from '#sample';
import type { Battlefield } from './Battlefield';
import { missedResults } from './Battlefield';
import { League } from './League';
import type { Member, Sect } from './Sect';
import type { Team } from './Team';

/** Results, all told as those of "5.1". */
export const Ret = {
  OVER: 6,
  NOT_YET: 7,
  OUT_OF_REACH: 8,
  NO_FORT: 11,
  NO_REVIVAL: 12,
  NO_LAMP: 13,
  BUSY: 14,
  WRONG_TEAMS: 15,
  TIRED: 17,
  NO_FOOD: 20,
  NOT_MASTER: 21,
  NO_SIGN_UP: 22,
  NO_HOME: 23,
  EXPIRED: 24,
  TOO_LATE: 25,
  THERE: 26,
} as const;
/** Something that a player does in a race. */
type Act = (field: Battlefield, sect: Sect, member: Member | undefined) => void;

/** A player's way into the races of their guild. */
export class RaceEntry {
  readonly guilds = guildsOf(this._player);
  readonly league = League.of(this._player);

  constructor(private readonly _player: Player) {}

  /** The battlefield of the player's guild, and what they are in it; a result when there is none. */
  inRace(act: Act) {
    this.league.turn();
    this._inField(this.league.fieldFor(this._player, this.guilds.of(this._player)), act);
  }

  /** The same, also when the race is over. */
  sinceRace(act: Act) {
    this.league.turn();
    const guild = this.guilds.of(this._player);
    this._inField(this.league.fieldFor(this._player, guild) ?? (guild && this.league.lastFieldOf(guild)), act);
  }

  inTeam(index: number, act: (field: Battlefield, team: Team, member: Member) => void) {
    return this.inRace((field, _, member) => {
      const team = member?.teams[index];
      if (member && team) act(field, team, member);
    });
  }

  /** Heroes of the player may have gone, or be back. */
  followTeams(): void {
    const field = this.league.fieldFor(this._player, undefined);
    const member = field?.sectOf(this._player)?.members.get(`${this._player.id}`);
    if (member) field?.follow(member);
  }

  enter(field: Battlefield) {
    this.forget();
    field.watchers.add(this._player);
    field.show(this._player);
  }

  leave() {
    this.league.fieldFor(this._player, this.guilds.of(this._player))?.watchers.delete(this._player);
  }

  /** How the last race ended is no news any more. */
  forget() {
    return missedResults(this._player).delete(this._player.id);
  }

  isMaster(guild: Guild | undefined): boolean {
    return guild?.member(this._player.id)?.position === Position.MASTER;
  }

  result(code: number) {
    return code && this._player.result('5.1', code);
  }

  private _inField(field: Battlefield | undefined, act: Act) {
    const sect = field?.sectOf(this._player);
    if (field && sect) act(field, sect, sect.members.get(`${this._player.id}`));
    else this.result(Ret.OVER);
  }
}

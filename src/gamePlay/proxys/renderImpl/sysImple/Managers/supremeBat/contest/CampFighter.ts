import type { Cup, Player } from '#sample';
import { CupPeriod, weekdayOf } from '#sample';
import { isOfCamp, strongestOf } from '../campTeams';
import { BEGIN_HOUR, CAMPS, FUNCTION, OpenStatus, SupremeRet, TEAM, WEEKDAYS } from '../supremeRules';
import type { CampCups } from './CampCups';
import { HOUR, STAGES } from './CampCups';

/** For which camp a player fights. */
export class CampFighter {
  /** For whom the player fights without having signed up: found once a day. */
  private _found = { day: -1, camp: CAMPS[0], heroes: [] as readonly number[] };

  constructor(
    private readonly _player: Player,
    private readonly _cups: CampCups,
  ) {}

  get status(): number {
    if (!this.isOpen) return OpenStatus.CLOSED;
    if (this._cups.runs) return OpenStatus.RUNS;
    if (!this._isTimeToSign) return OpenStatus.CLOSED;
    return this.signedFor() === undefined ? OpenStatus.OPEN : OpenStatus.SIGNED;
  }

  /** Until players sign up again, theirs is the camp for which they have fought. */
  get camp(): number {
    return (this._isTimeToSign ? undefined : this.signedFor(this._cups.latest.number)) ?? this.nextCamp;
  }

  /** For whom the player will fight next. */
  get nextCamp(): number {
    return this.signedFor() ?? this.home.camp;
  }

  get cup(): Cup {
    return this._cups.all[CAMPS.indexOf(this.camp)];
  }

  /** The camp of the six heroes who are strongest together. */
  get home() {
    if (this._found.day === this._player.today) return this._found;
    const teams = CAMPS.map((camp) => ({ camp, ...strongestOf(this._player, camp) }));
    const [{ camp, heroes }] = teams.sort((a, b) => b.power - a.power);
    this._found = { day: this._player.today, camp, heroes };
    return this._found;
  }

  get isOpen(): boolean {
    return this._player.level >= (this._player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0);
  }

  /** Whether the player's line-up has to stay as it is. */
  get isFixed(): boolean {
    const { now } = this.cup;
    return !!now && (now.round < STAGES[0] || now.period === CupPeriod.BET);
  }

  signUp(): number {
    if (this.signedFor() !== undefined) return SupremeRet.ERR_HadApplication;
    if (this.status !== OpenStatus.OPEN || !this._lineUp(this.home.camp)) return SupremeRet.ERR_InValidOperate;
    const all = this._cups.signups.get(this._player.today) ?? new Map<Player, number>();
    this._cups.signups.set(this._player.today, all.set(this._player, this.home.camp));
    return SupremeRet.ERR_Success;
  }

  signedFor(day = this._player.today): number | undefined {
    return this._cups.signups.get(day)?.get(this._player);
  }

  private get _isTimeToSign(): boolean {
    const player = this._player;
    return WEEKDAYS.includes(weekdayOf(player.today)) && player.now < player.beginOf(player.today) + BEGIN_HOUR * HOUR;
  }

  /** Where no line-up of the camp stands, its strongest heroes do. */
  private _lineUp(camp: number): boolean {
    const player = this._player;
    const { infos } = player.teams[TEAM];
    if (infos.length && infos.every(({ cardonlyid }) => isOfCamp(player, camp, cardonlyid))) return true;
    const { heroes } = strongestOf(player, camp);
    const units = heroes.map((cardonlyid, postype) => ({ cardonlyid, postype, belongtype: TEAM, fromonlyid: 0 }));
    if (units.length) player.updateTeam(TEAM, { infos: units });
    return units.length > 0;
  }
}

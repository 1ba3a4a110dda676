/*
 * Turns the table's weekly hours into sessions in seconds since midnight, and tells from the
 * player's clock whether today's is running or over.
 */
import type { Player } from '#sample';
import { weekdayOf } from '#sample';
import { sessionOf } from '../sessionOf';

const LEAGUE = 1;
const DAY = 86_400;

/** The evenings on which guilds meet. */
export class BattleDays {
  readonly rules = this._player.row('mydb_huodong_tbl', LEAGUE)!;
  readonly sessions = this.rules['开放时间|s'].split('|').map(sessionOf);

  constructor(private readonly _player: Player) {}

  /**
   * Counts the server's age back to `day`: with serverDay 10, a `day` two days ago is checked as
   * 8.
   */
  session(day = this._player.today) {
    return this._player.serverDay - (this._player.today - day) >= this.rules['开服几天|d']
      ? this.sessions.find(({ weekday }) => weekday === weekdayOf(day))
      : undefined;
  }

  get second() {
    return this._player.now - this._player.beginOf(this._player.today);
  }

  get isHeld(): boolean {
    // Without a session these defaults can't hold any second, so the result is false.
    const { from = DAY, until = 0 } = this.session() ?? {};
    return this.second >= from && this.second < until;
  }

  get isOver(): boolean {
    return this.second >= (this.session()?.until ?? DAY);
  }
}

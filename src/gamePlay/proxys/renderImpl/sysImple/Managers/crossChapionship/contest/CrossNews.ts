import type { Player } from '#sample';
import { CupPeriod } from '#sample';
import { CsNotice } from '../crossRules';
import type { CrossCup } from './CrossCup';

/** Seconds before it begins in which players hear of it. */
const NEAR = 600;
/** Seconds between two messages about the popularity of a match. */
const PACE = 10;

/** Tells a player of the contest as it goes on. */
export class CrossNews {
  private readonly _cup = this._contest.cup;
  /** What the client knows. */
  private readonly _told = { state: '', notice: -1, isCross: null as boolean | null, popularity: 0 };

  constructor(
    private readonly _player: Player,
    private readonly _contest: CrossCup,
  ) {}

  login(): void {
    Object.assign(this._told, { state: '', isCross: null });
    this.follow();
  }

  follow(): void {
    const told = this._told;
    this.tellWhose();
    this._cup.turn();
    if (!this._contest.mayEnter()) return;
    const { now, number } = this._cup;
    const notice = this._noticeNow();
    if (told.notice >= 0 && notice && notice !== told.notice)
      this._player.send('31.117', { _info: { itemid: notice } });
    told.notice = notice;
    const state = now ? `${number} ${now.round} ${now.period}` : `${number}`;
    if (state !== told.state) this.tellMain();
    told.state = state;
    if (now?.period === CupPeriod.BET && this._player.now >= told.popularity + PACE) this._tellPopularity();
  }

  /** Whether the day belongs to this championship or to that of the server. */
  tellWhose(): void {
    const isCross = this._contest.isToday;
    if (isCross !== this._told.isCross) this._player.send('2.202', { isracecross: isCross });
    this._told.isCross = isCross;
  }

  tellMain(): void {
    this._player.send('31.92', this._contest.desk.main);
  }

  /** It has begun, or is near. */
  private _noticeNow(): number {
    if (this._cup.now) return CsNotice.ET_OPEN;
    return this._contest.untilNext <= NEAR ? CsNotice.ET_PREPARE : CsNotice.ET_NONE;
  }

  private _tellPopularity(): void {
    const match = this._cup.now && this._cup.shownMatch(this._cup.now.round);
    if (!match) return;
    const [leftval, rightval] = this._cup.popularity(match);
    this._player.send('31.102', { leftval, rightval, ntmpid: this._cup.idOf(match) });
    this._told.popularity = this._player.now;
  }
}

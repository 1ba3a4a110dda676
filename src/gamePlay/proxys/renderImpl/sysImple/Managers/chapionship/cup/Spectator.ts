/*
 * Handles what one player does outside the fights: worshipping the first three, collecting coins
 * and betting. worship returns a code and leaves the answer to tellWorship, while collect and bet
 * answer the client themselves. The cup keeps the shared counts and the bets; this object keeps
 * which places the player has worshipped and the last round with coins.
 */
import type { Player } from '#sample';
import { BetRefusal, GOLD } from '#sample';
import { BET_COIN, Setting } from '../championshipRules';
import type { Championship } from './Championship';
import { PLACES } from './Championship';
import type { CupNews } from './CupNews';

/** Coins that spectators get for each fight. */
const ALLOWANCE = 10;
/** Codes of "16.47". */
const WorshipRefusal = { NOBODY: 1, DONE: 2 } as const;
/** Code of "16.55". */
const CLAIMED = 1;

/** What a player does beside the ring: worships, collects and bets. */
export class Spectator {
  /** Places of today: a bit each. */
  worshipped = 0;
  /** The round for which the player has had coins. */
  private _claimed = '';

  constructor(
    private readonly _player: Player,
    private readonly _championship: Championship,
    private readonly _news: CupNews,
  ) {}

  /**
   * Refused with NOBODY before any round is played, for a place outside PLACES, and for players
   * who would worship themselves.
   */
  worship(place: number): number {
    const championship = this._championship;
    const idol =
      championship.mayEnter && PLACES.includes(place) && championship.cup.tournament.played > 0
        ? championship.cup.standing[place - 1]
        : null;
    if (!idol || idol === this._player) return WorshipRefusal.NOBODY;
    // The bit with the number of the place stands for it: after places 1 and 3 the mask is 2 + 8 =
    // 10.
    if (this.worshipped & (1 << place)) return WorshipRefusal.DONE;
    this.worshipped |= 1 << place;
    championship.cup.worships.set(place, (championship.cup.worships.get(place) ?? 0) + 1);
    this._player.gain(`${GOLD}_${this._player.setting(Setting.WORSHIP)}`);
    return 0;
  }

  tellWorship(errcode = 0) {
    const allmobaiInfo = PLACES.map((place) => ({
      itemid: place,
      itemcount: this._championship.cup.worships.get(place) ?? 0,
    }));
    this._player.send('16.47', { errcode, allmobaiInfo, selfmobaiInfo: this.worshipped });
  }

  /** Coins for spectators, once a round. */
  collect() {
    const championship = this._championship;
    // The key is number and round, such as "3 2". When nothing can be collected it falls back to
    // _claimed, so the comparison below refuses.
    const fight =
      championship.cup.now && championship.mayEnter
        ? `${championship.cup.number} ${championship.cup.now.round}`
        : this._claimed;
    if (fight === this._claimed) return this._player.result('16.55', CLAIMED);
    this._claimed = fight;
    this._player.gain(`${BET_COIN}_${ALLOWANCE}`);
    // Read after the gain, so the answer includes the new coins.
    this._player.result('16.55', 0, { parm1: championship.coins });
  }

  bet(betnum: number, betside: number) {
    const errcode = this._championship.mayEnter
      ? this._championship.cup.bet(this._player, betside, betnum)
      : BetRefusal.CLOSED;
    // A refused bet is answered too, with its code and the present coins. After code 0 the fight
    // is sent again, so that the client sees the new stake and popularity.
    this._player.send('16.56', { betnum, betside, errcode, curbetcoin: this._championship.coins });
    if (!errcode) this._news.tellFight();
  }
}

import type { Answer } from '#game';
import type { Player } from '../sample';

type Simple = NonNullable<NonNullable<Answer<'10.35'>['hires']>[number]>;

/** Heroes that are offered in a day. */
const OFFERED = 12;
/** How much stronger than the player's best they may be. */
const STRONGER = 1.5;

/** Heroes that players lend each other for a mode: one out, one in, for a day. */
export class Hires {
  private static readonly _all = new WeakMap<Player, Map<number, Hires>>();
  private _day = 0;
  private _lent = 0;
  private _hired: Simple | null = null;

  private constructor(
    private readonly _player: Player,
    /** 0 is the endless trial, 1 the peach garden. */
    private readonly _fromType: number,
  ) {}

  static of(player: Player, fromType: number): Hires {
    const all = Hires._all.get(player) ?? new Map<number, Hires>();
    Hires._all.set(player, all);
    const hires = all.get(fromType) ?? new Hires(player, fromType);
    all.set(fromType, hires);
    return hires;
  }

  /** Who fights along today: goes into the terms of a battle. */
  get joins(): readonly { cardid: number; cardonlyid: number; lev: number; insqua: number }[] {
    this._turn();
    const hero = this._hired;
    if (!hero) return [];
    const { cardid = 0, cardLev: lev = 1, cardonlyid = 0 } = hero;
    return [{ cardid, cardonlyid, lev, insqua: Math.floor(lev / 20) }];
  }

  lend(cardonlyid: number): boolean {
    this._turn();
    if (this._lent || !this._player.heroes.has(cardonlyid)) return false;
    this._lent = cardonlyid;
    return true;
  }

  hire(onlyId: unknown, cardonlyid: number): boolean {
    this._turn();
    const hero = this._offers.find((offer) => `${offer.onlyId}` === `${onlyId}` && offer.cardonlyid === cardonlyid);
    if (this._hired || !hero?.canHire) return false;
    this._hired = hero;
    return true;
  }

  tell(): void {
    this._turn();
    const { _fromType: fromType, _hired: hired, _player: player } = this;
    const own = player.heroes.get(this._lent);
    const dispatchs = own
      ? [{ cardid: own.cardid, cardLev: own.lev, cardonlyid: own.cardonlyid, support: true, fromType }]
      : [];
    const hires = this._offers.map((offer) => ({ ...offer, hired: offer.onlyId === hired?.onlyId }));
    player.send('10.35', { fromType, dispatchs, hires });
  }

  private get _offers(): Simple[] {
    const { robots, power } = this._player;
    const most = (power / 4) * STRONGER;
    // Others lend what is near the player's own strength.
    const near = robots.toSorted((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power)).slice(0, OFFERED);
    return near.flatMap(({ fighters, id, name, power: theirs }) => {
      const [hero] = fighters;
      if (!hero) return [];
      const scoreVal = Math.round(theirs / fighters.length);
      const { cardid, cardonlyid, lev: cardLev } = hero;
      return [{ onlyId: id, szName: name, cardid, cardLev, cardonlyid, scoreVal, canHire: scoreVal <= most }];
    });
  }

  private _turn(): void {
    const { today } = this._player;
    if (this._day === today) return;
    this._day = today;
    this._lent = 0;
    this._hired = null;
  }
}

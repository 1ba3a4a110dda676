import type { stSingleCardInfo } from '#netData';
import type { Player, Row } from '../sample';
import { isKept } from './duties';

type Form = Row<'mydb_cardobj_tbl'>;

interface ExchangeRules {
  /** Whether heroes can be changed now. */
  opens(): boolean;
  /** What it takes: "207014_3"; undefined for a hero that can't be changed. */
  price(form: Form): string | undefined;
  /** Whether one may become the other, of the same quality and star. */
  suits(form: Form, other: Form): boolean;
}

/** What a player asks for: to change a hero, and then to keep the result or to give it up. */
interface Asked {
  readonly cardonlyid: number;
  readonly issave: boolean;
  readonly iscancel: boolean;
}

const HERO = 7;
const Refusal = { NO_HERO: 1, NOTHING: 2, TOO_FEW: 3, FIGHTS: 5, LIFTED: 11, CLOSED: 12, LOCKED: 13 } as const;

/** Makes another hero out of one; both wait until the player has decided. */
export class HeroExchange {
  /** What is neither kept nor given up. */
  pending: { readonly source: number; readonly newcard: stSingleCardInfo } | null = null;
  /** Heroes that players can have, by the items that bring them. */
  private readonly _signs: ReadonlySet<number>;

  constructor(
    private readonly _player: Player,
    private readonly _rules: ExchangeRules,
  ) {
    const heroes = _player.table('mydb_item_base_tbl_utf8').filter((row) => row['type|d'] === HERO);
    this._signs = new Set(heroes.map((row) => this._formOf(Number(row['pic|s']))?.['英雄标识|d'] ?? 0));
  }

  answer({ cardonlyid, iscancel, issave }: Asked): {
    thecode: number;
    newcard?: stSingleCardInfo;
    cardonlyiddel?: number;
  } {
    if (iscancel) {
      this.pending = null;
      return { thecode: 0 };
    }
    if (issave) {
      const cardonlyiddel = this.pending?.source ?? 0;
      return { thecode: this._keep(), cardonlyiddel };
    }
    const thecode = this._change(cardonlyid);
    return thecode ? { thecode } : { thecode, newcard: this.pending!.newcard };
  }

  private _formOf(id: number): Form | undefined {
    return this._player.row('mydb_cardobj_tbl', id);
  }

  private _refusalOf(id: number): number {
    const { _player: player } = this;
    if (!this._rules.opens()) return Refusal.CLOSED;
    if (!player.heroes.has(id)) return Refusal.NO_HERO;
    if (isKept(player, id)) return Refusal.LOCKED;
    if (player.isLifted(id)) return Refusal.LIFTED;
    return player.teams.some(({ infos }) => infos.some(({ cardonlyid }) => cardonlyid === id)) ? Refusal.FIGHTS : 0;
  }

  private _change(source: number): number {
    const { _player: player, _rules: rules } = this;
    const refusal = this._refusalOf(source);
    if (refusal) return refusal;
    const { cardid, insqua, lev } = player.heroes.get(source)!;
    const form = this._formOf(cardid)!;
    const price = rules.price(form);
    const others = player
      .table('mydb_cardobj_tbl')
      .filter(
        (other) =>
          other['品质|d'] === form['品质|d'] &&
          other['星级|d'] === form['星级|d'] &&
          other['英雄标识|d'] !== form['英雄标识|d'] &&
          this._signs.has(other['英雄标识|d']) &&
          rules.suits(form, other),
      );
    if (this.pending || !price || !others.length) return Refusal.NOTHING;
    if (!player.pay(price)) return Refusal.TOO_FEW;
    const made = others[Math.floor(Math.random() * others.length)];
    this.pending = { source, newcard: { cardid: made['英雄ID|d'], cardonlyid: 0, insqua, lev } as stSingleCardInfo };
    return 0;
  }

  /** The old hero goes, and all that it wore or had learned stays with the player. */
  private _keep(): number {
    const { _player: player, pending } = this;
    if (!pending) return Refusal.NOTHING;
    const { newcard, source } = pending;
    // It is no longer held back by the exchange itself.
    this.pending = null;
    const refusal = this._refusalOf(source);
    if (refusal) {
      this.pending = pending;
      return refusal;
    }
    player.removeHeroes([source]);
    const before = new Set(player.heroes.keys());
    player.gain(`${newcard.cardid}_1`);
    const cardonlyid = [...player.heroes.keys()].find((id) => !before.has(id));
    if (cardonlyid) player.updateHero({ cardonlyid, lev: newcard.lev, insqua: newcard.insqua });
    return 0;
  }
}

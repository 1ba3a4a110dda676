import type { stSingleCardInfo } from '#netData';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { DutyCode } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/cardBase/heroUses';
import { Duty } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/cardBase/heroUses';
import type { Player, Row } from '../Player';
import { busyCode, dutyOf } from './duties';

type Form = Row<'mydb_cardobj_tbl'>;

interface ExchangeRules {
  /** Whether heroes can be changed now. */
  opens(): boolean;
  /** What it takes: "207014_3"; undefined for a hero that can't be changed. */
  price(form: Form): string | undefined;
  /** Whether one may become the other, of the same quality and star. */
  suits(form: Form, other: Form): boolean;
  /** Tells the client what waits for a decision, or that nothing does any more. */
  tell(state: { newcard?: stSingleCardInfo; srccardonlyid: number; isfromcancel: boolean }): void;
}

/** A hero that was changed, and into which form. */
interface Change {
  readonly source: number;
  readonly from: number;
  readonly into: number;
  readonly price: string;
}

/** What a player asks for: to change a hero, and then to keep the result or to give it up. */
interface Asked {
  readonly cardonlyid: number;
  readonly issave: boolean;
  readonly iscancel: boolean;
}

const HERO = 7;
const Refusal = { NO_HERO: 1, NOTHING: 2, TOO_FEW: 3, CLOSED: 12 } as const;
const duties: Readonly<Partial<Record<DutyCode, number>>> = {
  [Duty.IN_TEAM]: 5,
  [Duty.LENT]: 11,
  [Duty.LOCKED]: 13,
  [Duty.DEPUTY]: 14,
  [Duty.IN_ALTAR]: 15,
  [Duty.LINKED]: 16,
};

/** Makes another hero out of one; both wait until the player has decided. */
export class HeroExchange {
  /** What is neither kept nor given up. */
  private _pending: Change | null = null;
  /** Heroes that players can have, by the items that bring them. */
  private readonly _signs: ReadonlySet<number>;

  constructor(
    private readonly _player: Player,
    private readonly _rules: ExchangeRules,
  ) {
    const heroes = _player.table('mydb_item_base_tbl_utf8').filter((row) => row['type|d'] === HERO);
    this._signs = new Set(heroes.map((row) => this._formOf(Number(row['pic|s']))?.['英雄标识|d'] ?? 0));
  }

  /** The hero that waits for the player's decision; 0 is none. */
  get source(): number {
    return this._pending?.source ?? 0;
  }

  /** Also when nothing waits: what ended while the line was down still holds its hero on the client. */
  tell(): void {
    const { _pending: pending, source: srccardonlyid } = this;
    this._rules.tell({ newcard: pending ? this._newcard : undefined, srccardonlyid, isfromcancel: !pending });
  }

  /** Nobody can decide any more: the source is free again. Gives the price, which is to come back. */
  end(): string {
    const { _pending: pending } = this;
    this._pending = null;
    if (pending) this._rules.tell({ srccardonlyid: pending.source, isfromcancel: true });
    return pending?.price ?? '';
  }

  /** What comes grows with its source. Whoever gets another star meanwhile stays who it is, and the price comes back. */
  heroChanged({ cardid, cardonlyid }: stSingleCardInfo): void {
    const { _pending: pending, _player: player } = this;
    if (pending?.source !== cardonlyid) return;
    if (pending.from === cardid) {
      this.tell();
      return;
    }
    player.award(this.end());
  }

  answer({ cardonlyid, iscancel, issave }: Asked): {
    thecode: number;
    newcard?: stSingleCardInfo;
    cardonlyiddel?: number;
  } {
    if (iscancel) {
      this._pending = null;
      return { thecode: 0 };
    }
    if (issave) {
      const cardonlyiddel = this.source;
      return { thecode: this._keep(), cardonlyiddel };
    }
    const thecode = this._change(cardonlyid);
    return thecode ? { thecode } : { thecode, newcard: this._newcard };
  }

  /** As high as its source by now. */
  private get _newcard(): stSingleCardInfo {
    const { insqua, lev } = this._player.heroes.get(this.source)!;
    return { cardid: this._pending!.into, cardonlyid: 0, insqua, lev } as stSingleCardInfo;
  }

  private _formOf(id: number): Form | undefined {
    return this._player.row('mydb_cardobj_tbl', id);
  }

  private _refusalOf(id: number): number {
    const { _player: player } = this;
    if (!this._rules.opens()) return Refusal.CLOSED;
    if (!player.heroes.has(id)) return Refusal.NO_HERO;
    const duty = dutyOf(player, id, 'exchange');
    return duty && (duties[duty] ?? busyCode(player, [id], 'exchange'));
  }

  private _change(source: number): number {
    const { _player: player, _rules: rules } = this;
    const refusal = this._refusalOf(source);
    if (refusal) return refusal;
    const { cardid: from } = player.heroes.get(source)!;
    const form = this._formOf(from)!;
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
    if (this._pending || !price || !others.length) return Refusal.NOTHING;
    if (!player.pay(price)) return Refusal.TOO_FEW;
    const made = oneOf(others);
    this._pending = { source, from, into: made['英雄ID|d'], price };
    return 0;
  }

  /** The old hero goes, and all that it wore or had learned stays with the player. */
  private _keep(): number {
    const { _pending: pending, _player: player } = this;
    if (!pending) return Refusal.NOTHING;
    const { source } = pending;
    const newcard = this._newcard;
    // It is no longer held back by the exchange itself.
    this._pending = null;
    const refusal = this._refusalOf(source);
    if (refusal) {
      this._pending = pending;
      return refusal;
    }
    const infos = player.removeHeroes([source]);
    const before = new Set(player.heroes.keys());
    player.gain(`${newcard.cardid}_1`);
    const cardonlyid = [...player.heroes.keys()].find((id) => !before.has(id));
    if (cardonlyid) player.updateHero({ cardonlyid, lev: newcard.lev, insqua: newcard.insqua });
    if (infos.length) player.send('28.43', { infos });
    return 0;
  }
}

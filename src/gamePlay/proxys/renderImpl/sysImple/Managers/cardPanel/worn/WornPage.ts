import type { Box, Button, Label, View } from '#engine';
import { timer } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import type { Card } from '../../card/cardBase/Card';
import { HeroPage } from '../HeroPage';
import type { Seat, Step, Wearable } from './Wearable';
import type { ChoicesView } from './WornChoices';
import { bestOf, WornChoices } from './WornChoices';
import type { WornSeat } from './WornSeat';

const OPENS = 62524021; // 英雄达到&0&后开启
const SHINE = '1116';

interface Worn {
  readonly id: unknown;
  readonly power: number;
}

/** The view of a `<WornSheet>`. */
export type WornView = View &
  ChoicesView & {
    readonly boxSeats: Box;
    readonly btnWearBest: Button;
    readonly labShare: Label;
  };

/**
 * A page of the hero panel for things that heroes wear: seats beside the hero, and below what is worn in the chosen
 * one and what could be. A subclass says what there is, and asks the server for changes.
 */
export abstract class WornPage<W extends Wearable = Wearable, V extends WornView = WornView> extends HeroPage<V> {
  /** The seat chosen. */
  seat = 0;
  private _choices: WornChoices<W> | null = null;
  /** What was worn when the hero was last drawn: what is new or stronger there shines. */
  private _drawn: { readonly hero: number; readonly worn: readonly Worn[] } = { hero: 0, worn: [] };

  // --- What a subclass says
  protected abstract seatsOf(card: Card): readonly Seat<W>[];
  /** What lies in the bag for a seat, the best first; `bestFirst` sorts it by its power. */
  protected abstract choicesFor(card: Card, seat: number): readonly W[];
  /** Asks the server to put it there; null takes off what is there. */
  protected abstract put(card: Card, seat: number, thing: W | null): void;
  /** An item that tells where things for a seat come from. */
  protected sourceOf(_seat: number): number {
    return 0;
  }
  /** Leads to where one can be made right now, instead of the ways of that item. */
  protected leadOf(_seat: number): (() => void) | null {
    return null;
  }
  /** Tells one thing from another. */
  protected idOf({ item }: W): unknown {
    return `${item.i64Id}`;
  }
  /** How a worn thing grows. */
  protected stepOf(_card: Card, _seat: number, _worn: W): Step | null {
    return null;
  }
  /** What all of it adds to the hero's combat power. */
  protected shareOf(card: Card): number {
    return this.seatsOf(card).reduce((sum, { worn }) => sum + (worn?.power ?? 0), 0);
  }
  /** The best for each seat at once. */
  protected putBest(card: Card): void {
    for (const [seat, thing] of this.betterOnes(card)) this.put(card, seat, thing);
  }

  // --- What it does with that
  override checkTip(card: Card): boolean {
    return this.seatsOf(card).some(({ dot }) => dot) || this.betterOnes(card).length > 0;
  }

  /** Several changes are drawn once. */
  protected refreshLater(): void {
    timer.callLater(this, this.refresh);
  }

  /** Opens the page on a seat. */
  openSeat(seat: number): boolean {
    this.seat = seat;
    if (this.isOpen) this.refresh();
    return this.openMe();
  }

  /** Seats with what is better than the thing worn there. */
  protected betterOnes(card: Card): [seat: number, thing: W][] {
    const taken = new Set<unknown>();
    return this.seatsOf(card).flatMap(({ closed, worn }, seat): [number, W][] => {
      const free = closed ? [] : this.choicesFor(card, seat).filter((each) => !taken.has(this.idOf(each)));
      const best = bestOf(free, worn);
      if (!best) return [];
      taken.add(this.idOf(best));
      return [[seat, best]];
    });
  }

  /** A seat was tapped. */
  protected onClick(seat: number): void {
    const { card } = this;
    if (!card) return;
    const chosen = this.seatsOf(card)[seat];
    const { closed = '', note } = chosen;
    if (!isShut(chosen)) {
      this.seat = seat;
      this.refresh();
    } else if (note) SendMsgTools.message(note);
    else SendMsgTools.messageLocalText(OPENS, [closed]);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._choices = new WornChoices<W>(_ui, (thing) => this.card && this.put(this.card, this.seat, thing));
    this._seats.forEach((cell, seat) => {
      cell.on('click', this, () => this.onClick(seat));
    });
    _ui.btnWearBest.on('click', this, () => this.card && this.putBest(this.card));
  }

  protected renderCard(card: Card): void {
    const { _ui } = this;
    const seats = this.seatsOf(card);
    const better = new Set(this.betterOnes(card).map(([seat]) => seat));
    const firstOpen = Math.max(
      0,
      seats.findIndex(({ closed }) => !closed),
    );
    if (!seats[this.seat] || isShut(seats[this.seat])) this.seat = firstOpen;
    this._seats.forEach((cell, i) => {
      cell.visible = i < seats.length;
      cell.selected = i === this.seat;
      if (seats[i]) cell.dataSource = { ...seats[i], dot: seats[i].dot || better.has(i) };
    });
    const { closed = '', note = '', worn = null } = seats[this.seat] ?? {};
    this._choices?.show({
      worn,
      closed,
      note,
      choices: closed ? [] : this.choicesFor(card, this.seat),
      source: this.sourceOf(this.seat),
      lead: this.leadOf(this.seat),
      step: worn && this.stepOf(card, this.seat, worn),
    });
    this._shineOnNew(card, seats);
    _ui.btnWearBest.visible = better.size > 0;
    _ui.labShare.text = `${this.tab.label} ${Math.round(this.shareOf(card)).toLocaleString('en-US')}`;
  }

  private _shineOnNew({ OnlyID: hero }: Card, seats: readonly Seat<W>[]): void {
    const all = seats.map(({ worn }) => ({ id: worn && this.idOf(worn), power: worn?.power ?? 0 }));
    const { _drawn: before } = this;
    this._drawn = { hero, worn: all };
    if (before.hero !== hero) return;
    for (const [i, { id, power }] of all.entries()) {
      const old = before.worn[i];
      if (id && (id !== old?.id || power > old.power)) ResGetTools.playSkEffect(this._seats[i], SHINE);
    }
  }

  private get _seats(): readonly WornSeat[] {
    return this._ui.boxSeats.children as readonly WornSeat[];
  }
}

/** What a hero wears there from before it fell back can still be taken off. */
const isShut = ({ closed, worn }: Seat): boolean => !!closed && !worn;

/** For `choicesFor`. Equals stay as they came. */
export const bestFirst = <W extends Wearable>(things: readonly W[]): W[] =>
  [...things].sort((a, b) => b.power - a.power);

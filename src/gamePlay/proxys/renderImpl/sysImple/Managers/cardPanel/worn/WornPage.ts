import type { Box, Button, Label, View } from '#engine';
import { timer } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import type { Card } from '../../card/cardBase/Card';
import type { SkillEntry } from '../../card/cardBase/HeroBonuses';
import { HeroPage } from '../HeroPage';
import { bestOutfit } from './bestOutfit';
import type { Seat, Step, Wearable } from './Wearable';
import type { ChoicesView } from './WornChoices';
import { WornChoices } from './WornChoices';
import type { WornSeat } from './WornSeat';

const SHINE = '1116';

interface Worn {
  readonly id: unknown;
  readonly power: number;
}

/** What several things give a hero. */
interface Together {
  readonly attrs: readonly AttrPair[];
  /** Each counts once, at its highest level. */
  readonly skills?: readonly SkillEntry[];
}

/** The view of a `<WornSheet>`. */
type WornView = View &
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
  /** What was found for heroes, as long as they and the bag hold the same things. */
  private readonly _better = new Map<number, { readonly key: string; readonly changes: [number, W][] }>();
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
  /** Leads to where one can be made right now, instead of the ways of that item; or to what a seat with a note lacks. */
  protected leadOf(_seat: number): Step | null {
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
  /** What things give together, where that is more or less than each gives alone: for suits, say. */
  protected together(_card: Card, _things: readonly W[]): Together | null {
    return null;
  }
  /** Seats of a kind take the same things. */
  protected kindOf(seat: number): unknown {
    return seat;
  }
  /** The suit that a thing belongs to; 0 is none. */
  protected suitOf(_thing: W): number {
    return 0;
  }
  /** Whether the server would take these together. */
  protected areAllowed(_outfit: readonly (W | null)[]): boolean {
    return true;
  }
  /** All that could be there, whatever else is worn. */
  protected poolFor(card: Card, seat: number): readonly W[] {
    return this.choicesFor(card, seat);
  }
  /** What all of it adds to the hero's combat power. */
  private _shareOf(card: Card): number {
    const worn = this.seatsOf(card).map((each) => each.worn);
    const worthOf = this._scales(card, worn);
    const share = worthOf(worn) - worthOf(worn.map(() => null));
    return Number.isFinite(share) ? share : worn.reduce((sum, thing) => sum + (thing?.power ?? 0), 0);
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

  /** Whether something else in a seat would make the hero stronger. */
  hasBetter(card: Card, seat: number): boolean {
    return this.betterOnes(card).some(([better]) => better === seat);
  }

  /** What to put where, so that the hero is as strong as the bag can make it. */
  protected betterOnes(card: Card): [seat: number, thing: W][] {
    const seats = this.seatsOf(card);
    const worn = seats.map((seat) => seat.worn);
    const free = seats.map(({ closed }, seat) => (closed || worn[seat]?.stays ? [] : this.poolFor(card, seat)));
    const key = [worn, ...free]
      .map((things) => things.map((thing) => thing && `${this.idOf(thing)}:${thing.power}`).join())
      .join('|');
    const known = this._better.get(card.OnlyID);
    if (known?.key === key) return known.changes;
    const best = bestOutfit<W>({
      worn,
      free,
      kindOf: (seat) => this.kindOf(seat),
      idOf: (thing) => this.idOf(thing),
      suitOf: (thing) => this.suitOf(thing),
      worthOf: this._scales(card, worn),
    });
    const changes = this._inTurn(
      worn,
      best.flatMap((thing, seat): [number, W][] => (thing && thing !== worn[seat] ? [[seat, thing]] : [])),
    );
    this._better.set(card.OnlyID, { key, changes });
    return changes;
  }

  /** By how much a hero's combat power changes with another thing in place of this one; undefined when it wears no such thing. */
  gainsFor(card: Card | null, worn: W | null): ((thing: W) => number) | undefined {
    const seats = card && worn ? this.seatsOf(card) : [];
    const seat = seats.findIndex((each) => each.worn && this.idOf(each.worn) === this.idOf(worn!));
    return seat < 0 ? undefined : this._gainsAt(card!, seat);
  }

  private _gainsAt(card: Card, seat: number): (thing: W) => number {
    const worn = this.seatsOf(card).map((each) => each.worn);
    const worthOf = this._scales(card, worn);
    const now = worthOf(worn);
    return (thing) => {
      const gain = worthOf(worn.with(seat, thing)) - now;
      // Some can only be worn once others are off.
      return Number.isFinite(gain) ? gain : thing.power - (worn[seat]?.power ?? 0);
    };
  }

  /** The hero's combat power with other things in the seats, as far as these matter. */
  private _scales(card: Card, worn: readonly (W | null)[]): (outfit: readonly (W | null)[]) => number {
    const given = (outfit: readonly (W | null)[]): Together & { readonly more: number } => {
      const things = outfit.flatMap((thing) => thing ?? []);
      const together = this.together(card, things);
      return together
        ? { ...together, more: 0 }
        : { attrs: things.flatMap(({ attrs }) => attrs), more: beside(things) };
    };
    const others = [
      ...AttrType.combineAttrs(card.UnAddAttrs, card.starKingArr),
      ...given(worn).attrs.map(({ type, value }) => ({ type, value: -value })),
    ];
    return (outfit) => {
      if (!this.areAllowed(outfit)) return Number.NEGATIVE_INFINITY;
      const { attrs, more, skills } = given(outfit);
      const all = AttrType.getCurrAttr(AttrType.combineAttrs([], [...others, ...attrs]));
      return AttrType.getCPByAttrs(AttrType.filterAttr(all, card)) + powerOfSkills(skills) + more;
    };
  }

  /** In an order that the server takes at each step. */
  private _inTurn(worn: readonly (W | null)[], changes: readonly [number, W][]): [number, W][] {
    const open = [...changes];
    const turns: [number, W][] = [];
    for (let outfit = worn; open.length; ) {
      const next = open.findIndex(([seat, thing]) => this.areAllowed(outfit.with(seat, thing)));
      const [turn] = open.splice(Math.max(0, next), 1);
      outfit = outfit.with(...turn);
      turns.push(turn);
    }
    return turns;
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
    else SendMsgTools.messageLocalText(Texts.OPENS_AT_HERO, [closed]);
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
    const better = new Map(this.betterOnes(card));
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
    const choices = closed ? [] : this.choicesFor(card, this.seat);
    const wanted = better.get(this.seat);
    const best = (wanted && choices.find((thing) => this.idOf(thing) === this.idOf(wanted))) ?? null;
    this._choices?.show({
      worn,
      closed,
      note,
      choices,
      best,
      gainOf: this._gainsAt(card, this.seat),
      source: this.sourceOf(this.seat),
      lead: this.leadOf(this.seat),
      step: worn && this.stepOf(card, this.seat, worn),
    });
    this._shineOnNew(card, seats);
    _ui.btnWearBest.visible = better.size > 0;
    _ui.labShare.text = `${this.tab.label} ${groupDigits(Math.round(this._shareOf(card)))}`;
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

/** What things are worth besides their attributes. */
const beside = (things: readonly Wearable[]): number =>
  things.reduce((sum, { attrs, power }) => sum + power - AttrType.getCPByAttrs(attrs), 0);

function powerOfSkills(skills: readonly SkillEntry[] = []): number {
  const levels = new Map<number, number>();
  for (const { dwBaseId, dwLevel } of skills) levels.set(dwBaseId, Math.max(dwLevel, levels.get(dwBaseId) ?? 0));
  return [...levels].reduce((sum, [id, level]) => sum + (SkillTpl.queryByIDNLevel(id, level)?.bonusCP ?? 0), 0);
}

/** For `choicesFor`. Equals stay as they came. */
export const bestFirst = <W extends Wearable>(things: readonly W[]): W[] =>
  [...things].sort((a, b) => b.power - a.power);

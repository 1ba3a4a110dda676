import { CardCamp } from '../type/CardCamp';
import type { Card } from './Card';

interface Best {
  readonly Star: number;
  readonly Level: number;
}

/** The player's heroes: in the order in which they came, by their own ids, by camp and by form. The lists stay the same ones. */
export class Heroes {
  readonly all: Card[] = [];
  /** By their own ids. */
  byId: Record<number, Card> = {};
  /** The best star and level that each hero ever had, by sign. */
  readonly best: Record<number, Best> = {};
  private readonly _camps = new Map<number, Card[]>();
  private readonly _forms = new Map<number, Card[]>();

  get(onlyId: number): Card | undefined {
    return this.byId[onlyId];
  }

  has(onlyId: number): boolean {
    return onlyId in this.byId;
  }

  /** Of a camp or a group of camps; -1 is all. */
  ofCamp(camp: number): Card[] {
    return listOf(this._camps, camp);
  }

  /** Of one star of one hero. */
  ofForm(cardId: number): Card[] {
    return listOf(this._forms, cardId);
  }

  add(card: Card): void {
    const old = this.byId[card.OnlyID];
    if (old) this.remove(old);
    this.byId[card.OnlyID] = card;
    this.all.push(card);
    this.enter(card);
    this.praise(card);
  }

  remove(card: Card): void {
    delete this.byId[card.OnlyID];
    drop(this.all, card);
    this.leave(card);
    if (card.Prev) card.Prev.Next = card.Next;
    if (card.Next) card.Next.Prev = card.Prev;
  }

  clear(): void {
    this.byId = {};
    for (const list of [this.all, ...this._camps.values(), ...this._forms.values()]) list.length = 0;
  }

  /** Does to it what may change its camp or form. */
  change(card: Card, act: () => void): void {
    this.leave(card);
    act();
    this.enter(card);
    this.praise(card);
  }

  enterCamps(card: Card): void {
    this.leaveCamps(card);
    for (const camp of groupsOf(card)) this.ofCamp(camp).push(card);
  }

  leaveCamps(card: Card): void {
    for (const list of this._camps.values()) drop(list, card);
  }

  private enter(card: Card): void {
    this.enterCamps(card);
    this.ofForm(card.CardID).push(card);
  }

  private leave(card: Card): void {
    this.leaveCamps(card);
    drop(this.ofForm(card.CardID), card);
  }

  private praise({ Level, Sign, Star }: Card): void {
    const best = this.best[Sign];
    this.best[Sign] = { Star: Math.max(Star, best?.Star ?? 0), Level: Math.max(Level, best?.Level ?? 0) };
  }
}

const groupsOf = ({ Camp }: Card): number[] => [
  Camp,
  CardCamp.ALL,
  CardCamp.YINYANGS.includes(Camp) ? CardCamp.YINYANG : CardCamp.NORMAL,
];

function listOf(lists: Map<number, Card[]>, key: number): Card[] {
  const list = lists.get(key) ?? [];
  lists.set(key, list);
  return list;
}

function drop(list: Card[], card: Card): void {
  const place = list.indexOf(card);
  if (place >= 0) list.splice(place, 1);
}

import type { AttrEntry, Card, Reply } from '#game';
import { AttrType, CardTool, QueryTools, StrTools, SysRef, Time } from '#game';
import type { Seat } from './CrystalSeat';
import { LCBuffTpl } from './LCBuffTpl';
import { LevelShareMasterTpl } from './LevelShareMasterTpl';
import { BEARERS, MOST_PLACES, placePrice, SHARD } from './places';

const costs = (items: readonly { dwBaseId: number; dwCount: number }[], more = ''): number[][] => [
  ...items.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]),
  ...StrTools.splitAsInts(more).map((pair) => [...pair]),
];

/** The player's crystal, as the server last told it. */
export class Crystal {
  private _state: Reply<'58.2'> = { level: 1, blessing: 0, opened: 0, places: [], brewsince: 0 };

  update(state: Reply<'58.2'>): void {
    this._state = state;
  }

  get level(): number {
    return this._state.level;
  }
  get blessing(): number {
    return this._state.blessing;
  }
  get opened(): number {
    return this._state.opened;
  }

  /** -1 without one. */
  placeOf(onlyId: number): number {
    return this._state.places.findIndex(({ hero }) => hero === onlyId);
  }
  holds(onlyId: number): boolean {
    return this.placeOf(onlyId) >= 0;
  }

  /** Who keep their own level, the highest first. */
  get outside(): Card[] {
    return CardTool.getCards()
      .filter(({ OnlyID }) => !this.holds(OnlyID) && !SysRef.levState.holds(OnlyID))
      .sort((a, b) => b.Level - a.Level || b.Star - a.Star || a.OnlyID - b.OnlyID);
  }
  get bearers(): Card[] {
    return this.outside.slice(0, BEARERS);
  }

  get next(): LevelShareMasterTpl | null {
    return LevelShareMasterTpl.queryByLevel(this.level + 1);
  }
  /** Whether the five stand higher than the crystal. */
  get isBorne(): boolean {
    return (this.bearers[BEARERS - 1]?.Level ?? 0) > this.level;
  }
  /** Heroes in it have its level, unless the last of the five has fallen back below that. */
  get lifts(): number {
    return Math.min(this.level, this.bearers[BEARERS - 1]?.Level ?? this.level);
  }
  get canRise(): boolean {
    const { next } = this;
    return !!next && this.isBorne && QueryTools.isObjectEnough({ arrCost: costs(next.upCost) }).enough;
  }
  get canOpen(): boolean {
    return this.opened < MOST_PLACES && QueryTools.getItemCountByID(SHARD) >= placePrice(this.opened);
  }

  get seats(): Seat[] {
    const { canOpen, opened: locknum } = this;
    return Array.from({ length: MOST_PLACES }, (_, index) => {
      const { free = 0, hero = 0, lev: own = 0 } = this._state.places[index] ?? {};
      return { index, own, locknum, canOpen, card: CardTool.getCard(hero), avT: Number(free) };
    });
  }

  // --- Its blessing
  get buff(): LCBuffTpl | null {
    return LCBuffTpl.queryByLevel(this.blessing);
  }
  get canBless(): boolean {
    const { buff } = this;
    return !!buff?.reqItem.length && QueryTools.isObjectEnough({ arrCost: costs(buff.reqItem, buff.reqRes) }).enough;
  }
  /** Drops of dew that wait, and ms until the next one. */
  get dew(): { readonly drops: number; readonly most: number; readonly rest: number } {
    const { stuffNum: most = 0, stuffT = 1 } = this.buff ?? {};
    const passed = Math.max(0, Time.nowMs / 1000 - Number(this._state.brewsince));
    const drops = Math.min(most, Math.floor(passed / stuffT));
    return { drops, most, rest: drops < most ? (stuffT - (passed % stuffT)) * 1000 : 0 };
  }

  /** For all heroes. */
  get attrs(): AttrEntry[] {
    return crystalAttrs(this.level, this.blessing);
  }
}

/** What a crystal gives all heroes of its player. */
export function crystalAttrs(level: number, blessing: number): AttrEntry[] {
  const sum: AttrEntry[] = [];
  AttrType.addAttrs(sum, LevelShareMasterTpl.queryByLevel(level)?.attr ?? []);
  AttrType.addAttrs(sum, LCBuffTpl.queryByLevel(blessing)?.attr ?? []);
  return sum.filter(({ value }) => value > 0);
}

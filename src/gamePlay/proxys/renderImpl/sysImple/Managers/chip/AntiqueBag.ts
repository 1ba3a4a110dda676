/*
 * Keeps the player's antiques by id and answers from them what stands on a hero's shelf, what lies
 * in its collection, and what attributes and suit skills follow from both. The whole map is
 * exchanged at each replace, and the answers are worked out anew from it at each call, so nothing
 * has to be invalidated. Control runs from shelf to collection: the pieces on the shelf decide
 * which places are open, and only pieces in open places count for suits and attributes.
 */
import type { AttrPair, Card } from '#game';
import { CardCamp, isKnownItem } from '#game';
import type { Int64, pbCollectionInfo_WX } from '#netData';
import type { Antique } from './Antique';
import { attrsFor, isShown, isStored, kindOf, readAntique } from './Antique';
import { ChipCollectTpl } from './ChipCollectTpl';
import { ChipSuitTpl } from './ChipSuitTpl';
import { ChipTools } from './ChipTools';
import { ALL, isUnlocked, reachedRow } from './chipRules';

/** What an antique must be to pass. */
interface Sieve {
  readonly shape?: number;
  readonly camp?: number;
  readonly job?: number;
  readonly quality?: number;
}

/** All antiques of the player, wherever they stand. */
export class AntiqueBag {
  private _all = new Map<string, Antique>();

  replace(infos: readonly pbCollectionInfo_WX[]): void {
    const known = infos.map(readAntique).filter(isKnownItem);
    // Ids become strings, so a number and a string of the same digits find the same antique. Of
    // two infos with one id the later stays.
    this._all = new Map(known.map((antique) => [`${antique.chipInfo.onlyid}`, antique]));
  }

  get all(): readonly Antique[] {
    return [...this._all.values()];
  }
  get(onlyid: Int64): Antique | null {
    return this._all.get(`${onlyid}`) ?? null;
  }
  /**
   * Camp has its own "no filter" value, because -1 is a real camp here: it finds the antiques that
   * are for every camp.
   */
  sifted({ camp = CardCamp.ENUM_MAX, job = ALL, quality = ALL, shape = ALL }: Sieve): Antique[] {
    return this.all.filter(
      ({ baseInfo, chipTpl, chipTpl2 }) =>
        (shape === ALL || chipTpl.gridType === shape) &&
        (camp === CardCamp.ENUM_MAX || chipTpl2.camp === camp) &&
        (job === ALL || chipTpl2.job === job) &&
        (quality === ALL || baseInfo.quality === quality),
    );
  }

  // --- Of a hero
  shownBy(hero: number): Antique[] {
    return this.all.filter((antique) => antique.chipInfo.cardonlyid === hero && isShown(antique));
  }
  storedBy(hero: number): Antique[] {
    return this.all.filter((antique) => antique.chipInfo.cardonlyid === hero && isStored(antique));
  }
  /** Whether a place of the hero's collection is open. */
  isOpen(slot: ChipCollectTpl, hero: number): boolean {
    // Only the shelf counts towards opening a place, so taking a piece off it can close places and
    // silence what lies there.
    const shown = this.shownBy(hero).map(({ baseInfo, chipInfo, chipTpl2 }) => ({
      type: chipTpl2.type,
      level: chipInfo.level,
      quality: baseInfo.quality,
    }));
    return hero > 0 && isUnlocked(slot, shown);
  }
  /** Pieces of each suit, in the collection, too. */
  suitsOf(hero: number): Map<number, number> {
    // For stored pieces posx is the index of the place in the table's order, not a column.
    const open = this.storedBy(hero).filter(({ chipInfo }) => this.isOpen(ChipCollectTpl.all[chipInfo.posx], hero));
    return countSuits([...this.shownBy(hero), ...open]);
  }

  // --- What it gives them
  attrsOf(card: Card): AttrPair[] {
    const shown = this.shownBy(card.OnlyID).flatMap((antique) => attrsFor(antique, kindOf(card)));
    // A stored piece gives what its place gives at the piece's level; its own camp and job
    // attributes don't count here.
    const stored = this.storedBy(card.OnlyID).flatMap(({ chipInfo: { level, posx } }) => {
      const slot = ChipCollectTpl.all[posx];
      return slot && this.isOpen(slot, card.OnlyID) ? ChipTools.countAllAttr(slot, level) : [];
    });
    return [...shown, ...stored];
  }
  skillsOf(hero: number) {
    return skillsOf(this.suitsOf(hero));
  }
}

/**
 * Pieces without a suit (0) are left out: suits 5, 5, 0, 7 give 5 → 2 and 7 → 1.
 */
export function countSuits(antiques: readonly Pick<Antique, 'chipTpl'>[]): Map<number, number> {
  const counts = new Map<number, number>();
  for (const { suitID } of antiques.map(({ chipTpl }) => chipTpl))
    if (suitID) counts.set(suitID, (counts.get(suitID) ?? 0) + 1);
  return counts;
}

/** The best row that each suit has reached. */
const rowsOf = (counts: ReadonlyMap<number, number>): ChipSuitTpl[] =>
  [...counts].flatMap(([suit, count]) => {
    // Where no row is found, the empty list makes flatMap drop the suit.
    const rows = ChipSuitTpl.of(suit);
    return (
      rows[
        reachedRow(
          count,
          rows.map(({ needNum }) => needNum),
        )
      ] ?? []
    );
  });

export const skillsOf = (counts: ReadonlyMap<number, number>): { dwBaseId: number; dwLevel: number }[] =>
  rowsOf(counts).map(({ skill: [dwBaseId, dwLevel] }) => ({ dwBaseId, dwLevel }));

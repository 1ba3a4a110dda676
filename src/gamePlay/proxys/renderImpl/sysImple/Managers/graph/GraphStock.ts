/*
 * Holds the inscriptions by id, and the pages, which refer to them by id alone. Any change of
 * pages also recounts _equiped, the flat list behind isWorn. placed joins both into one entry for
 * each cell.
 */
import { ItemTpl } from '#game';
import type { Int64, stMingwenInfo, stMingwenPage, stSyncMingwenData } from '#netData';
import { GraphTpl } from './GraphTpl';
import { CELLS } from './graphCells';
import type { Placed } from './graphRules';
import type { Inscription } from './Inscription';

/** The player's inscriptions, and the pages that they stand on. */
export class GraphStock {
  private readonly _bagInfo = new Map<string, Inscription>();
  private _pageInfo: stMingwenPage[] = [];
  /** Once for each cell. */
  private _equiped: readonly string[] = [];

  get all(): readonly Inscription[] {
    return [...this._bagInfo.values()];
  }
  get pages(): readonly stMingwenPage[] {
    return this._pageInfo;
  }

  reset({ packageData, pageData }: stSyncMingwenData): void {
    this._bagInfo.clear();
    for (const info of packageData) this.set(info);
    this._pageInfo = [...pageData];
    // Comes last because it counts from the new pages.
    this._countWorn();
  }

  /** One that no table knows is left out. */
  set(info: stMingwenInfo): void {
    const one = readInscription(info.baseId, info.onlyId);
    if (one) this._bagInfo.set(`${info.onlyId}`, one);
  }

  setPage(index: number, page: stMingwenPage): void {
    this._pageInfo[index] = page;
    this._countWorn();
  }

  get(onlyId: Int64): Inscription | null {
    return this._bagInfo.get(`${onlyId}`) ?? null;
  }

  isWorn(onlyId: Int64): boolean {
    return this._equiped.includes(`${onlyId}`);
  }

  placed(page: number): Placed {
    const placed: (Inscription | null)[] = Array(CELLS).fill(null);
    // Here itemid is the cell and itemcount the inscription's id: itemid 3 with itemcount 77 puts
    // inscription 77 into cell 3. An id that the bag lacks leaves null.
    for (const { itemid, itemcount } of this._pageInfo[page]?.onlyIds ?? []) placed[itemid] = this.get(itemcount);
    return placed;
  }

  /** Their ids; -1 is those of all pages. */
  wornOn(page: number): string[] {
    // The set drops repeats, as one inscription may stand on several pages.
    return [...new Set(page === -1 ? this._equiped : idsOn(this._pageInfo[page]))];
  }

  private _countWorn(): void {
    this._equiped = this._pageInfo.flatMap(idsOn);
  }
}

/** Null when no table knows it. */
export function readInscription(baseId: number, onlyId: Int64 = 0): Inscription | null {
  const tpl = GraphTpl.queryByGid(baseId);
  // Items of inscriptions have the same numbers.
  const baseInfo = ItemTpl.queryByID(baseId);
  return tpl && baseInfo && { onlyId, baseId, tpl, baseInfo };
}

/**
 * An id of 0 marks an empty cell and is not counted as worn.
 */
const idsOn = (page?: stMingwenPage): string[] =>
  (page?.onlyIds ?? []).map(({ itemcount }) => `${itemcount}`).filter((id) => id !== '0');

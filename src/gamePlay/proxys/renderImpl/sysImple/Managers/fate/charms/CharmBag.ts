/*
 * Keeps a player's charms: those in the bag in a map by id, worn ones in the fates of their hero.
 * lay writes only to the bag and saveWorn only to the hero, so whoever moves a charm must see to
 * both sides. Changes to the bag are sent only by tell, which trim calls itself and other callers
 * must call on their own.
 */
import type { Int64, pbFateInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { isOpenTo } from '#sample';

export const CELLS = 0;
export const FAIRY_CELLS = 4;
export type Hero = stSingleCardInfo;

/** Charms of a player: in the bag and on heroes. */
export class CharmBag {
  readonly all = new Map<string, pbFateInfo>();
  readonly rows = this._player.table('mydb_yunshi_tbl');
  readonly cells = this._player
    .table('mydb_opengrids_tbl')
    .filter((row) => row['类型|d'] === CELLS || row['类型|d'] === FAIRY_CELLS);

  constructor(private readonly _player: Player) {}

  /**
   * Worn charms go first; without a hero only the bag is searched.
   */
  find(id: Int64, hero?: Hero): pbFateInfo | undefined {
    return this.wornBy(hero).find(({ onlyId }) => `${onlyId}` === `${id}`) ?? this.all.get(`${id}`);
  }

  /**
   * Puts copies in the bag, with the cell reset to 0. An entry with the same id is replaced.
   */
  lay(charms: readonly pbFateInfo[]): void {
    for (const charm of charms) this.all.set(`${charm.onlyId}`, { ...charm, cellIndex: 0 });
  }

  make(baseId: number, expVal = 0): pbFateInfo {
    const onlyId = `${this._player.newId()}`;
    return { onlyId, baseId, level: this.levelAt(baseId, expVal), expVal, pos: 0, cellIndex: 0 };
  }

  /** Where it lies. */
  change(old: pbFateInfo, now: pbFateInfo, hero?: Hero): void {
    // Compared by identity, so old must be the very object that find returned; a copy would land
    // in the bag instead.
    if (hero && this.wornBy(hero).includes(old))
      this.saveWorn(
        hero,
        this.wornBy(hero).map((charm) => (charm === old ? now : charm)),
      );
    else this.lay([now]);
  }

  saveWorn({ cardonlyid }: Hero, fates: pbFateInfo[]): void {
    this._player.updateHero({ cardonlyid, fates });
    this._player.strengthChanged(cardonlyid);
  }

  wornBy(hero?: Hero): readonly pbFateInfo[] {
    return hero?.fates ?? [];
  }

  isOpen(hero: Hero, cell: number): boolean {
    const row = this.cells.find((each) => each['格子索引|d'] === cell);
    return !!row && isOpenTo(this._player, hero, row);
  }

  inShutCells(hero: Hero): readonly pbFateInfo[] {
    return this.wornBy(hero).filter(({ cellIndex }) => !this.isOpen(hero, cellIndex));
  }

  /** Taken back to fewer stars a hero has fewer cells. */
  trim(hero: Hero) {
    const shut = this.inShutCells(hero);
    if (!shut.length) return;
    // shut holds the hero's own objects, so the filter below can still tell them apart after
    // copies went to the bag.
    this.lay(shut);
    this.saveWorn(
      hero,
      this.wornBy(hero).filter((charm) => !shut.includes(charm)),
    );
    this.tell();
  }

  rowOf({ baseId, level }: Pick<pbFateInfo, 'baseId' | 'level'>) {
    return this._player.rowWith('mydb_yunshi_tbl', { '索引|d': baseId, '等级|d': level });
  }

  levelAt(baseId: number, exp: number): number {
    // Takes the last row that matches, so the rows of a kind must stand in rising order. With
    // thresholds 0, 100 and 300 for levels 1 to 3, 250 experience gives level 2. No match gives 1.
    return this.rows.filter((row) => row['索引|d'] === baseId && row['升级经验|d'] <= exp).at(-1)?.['等级|d'] ?? 1;
  }

  qualityOf(baseId: number): number {
    return this._player.row('mydb_item_base_tbl_utf8', baseId)?.['quality|d'] ?? 0;
  }

  tell(): void {
    // pos is numbered anew for each message and not kept in the bag.
    this._player.send('3.68', { infos: Array.from(this.all.values(), (charm, pos) => ({ ...charm, pos })) });
  }
}

/*
 * Works out what worn divine pieces add to a hero, and takes off those whose place has shut.
 * strengthOf gathers three sources as joined text: each piece's own attributes, the bonus for a
 * full set, and apart from these the attributes of skills. Levels count by the highest ever
 * reached, so a failed step does not weaken the hero.
 */
import type { stSingleCardInfo } from '#netData';
import type { Item, Player } from '#sample';
import { isOpenTo } from '#sample';
import type { DivinePieces } from './DivinePieces';
import { FIRST, joined, SKILL_PARTS } from './DivinePieces';

/** Of the places on heroes. */
const PLACES = 9;
/** The attribute that only counts as power. */
const POWER = 999;
/** Of the rows for whole sets. */
const MASTER = 1;

/** What heroes have of the pieces that they wear. */
export class DivineWear {
  private readonly _places = this._player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);

  constructor(
    private readonly _player: Player,
    private readonly _pieces: DivinePieces,
  ) {}

  strengthOf(hero: number): { attrs?: string; hidden?: string } {
    const worn = this._player.wornBy(hero).filter((item) => this._pieces.isDivine(item));
    // Of a skill, the power is known; what it does shows in battles.
    const hidden = joined(...worn.map(({ swskillinfo = 0 }) => this._skillOf(swskillinfo)?.['attrs|s']));
    // A hero without divine pieces adds nothing, not even empty texts.
    return worn.length
      ? { attrs: joined(...worn.flatMap((item) => this._attrsOf(item)), this._masterOf(worn)), hidden }
      : {};
  }

  /** Taken back to fewer stars a hero has fewer places. */
  leaveShutPlaces(hero: stSingleCardInfo): void {
    for (const item of this._player.wornBy(hero.cardonlyid).filter((item) => this._pieces.isDivine(item))) {
      // Places in the table start at 0, so a piece with index 7 belongs to place 1.
      const place = this._places.find(
        (row) => row['格子索引|d'] === this._pieces.gearOf(item.dwBaseID)!['index|d'] - FIRST,
      );
      if (place && !isOpenTo(this._player, hero, place)) this._player.takeOff(item.i64ItemID);
    }
  }

  private _skillOf(info: number) {
    // Undoes the packing: 1203 is skill 12 at level 3.
    return this._player.rowWith('mydb_skillinfo_tbl', {
      'id|d': Math.floor(info / SKILL_PARTS),
      'level|d': info % SKILL_PARTS,
    });
  }

  private _attrsOf({ dwBaseID, swattrid = [], swhislev = 0, swskillinfo = 0 }: Item): string[] {
    const row = this._pieces.levelOf(dwBaseID, swhislev);
    const grown = swattrid.flatMap((id) => {
      const entry = this._player.row('mydb_shenzhuangcitiao_tbl', id);
      // Takes the last row at or below the highest level, which needs the rows of an entry to be
      // in rising order of level.
      const now = this._pieces.entries.findLast(
        (each) =>
          each['entryId|d'] === entry?.['entryId|d'] && each['star|d'] === entry['star|d'] && each['lev|d'] <= swhislev,
      );
      return now ? [now['attr|s']] : [];
    });
    // A skill's power is added under the attribute that counts only as power.
    const power = this._skillOf(swskillinfo)?.['bonusCP|d'];
    return [row?.['属性|s'] ?? '', row?.['进阶属性条目|s'] ?? '', ...grown, power ? `${POWER}_${power}` : ''];
  }

  private _masterOf(worn: readonly Item[]): string {
    // The bonus needs all four pieces; then the weakest decides, so levels 7, 8, 9 and 10 count as
    // 7.
    if (worn.length < 4) return '';
    const lowest = Math.min(...worn.map(({ swhislev = 0 }) => swhislev));
    const rows = this._player.table('mydb_qianghuadashi_tbl').filter((row) => row['类型|d'] === MASTER);
    return rows.findLast((row) => row['全身强化等级需求|d'] <= lowest)?.['属性|s'] ?? '';
  }
}

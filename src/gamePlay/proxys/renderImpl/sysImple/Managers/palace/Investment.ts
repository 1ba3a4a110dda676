import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';

type Hero = stSingleCardInfo;

/** What players have put into heroes, as texts of items: that much they get back. */
export class Investment {
  constructor(private readonly _player: Player) {}

  /** The level and the rank. */
  growthOf({ insqua, lev }: Hero): string {
    const rank = insqua ? this._player.row('mydb_yingxiongjinjie_tbl', insqua) : null;
    return this._asItems(
      this._player.row('mydb_yingxiongshengji_tbl', lev)?.['消耗总计|s'],
      rank?.['消耗阅历总计|s'],
      rank?.['消耗进阶丹总计|s'],
    );
  }

  drumOf({ zhangulev, zhangutype }: Hero): string {
    if (!zhangulev) return '';
    const drums = this._player.table('mydb_zhangu_tbl');
    const drum = drums.find((row) => row['类型|d'] === zhangutype && row['等级|d'] === zhangulev);
    return this._asItems(drum?.['重置返还道具|s']);
  }

  skillsOf({ juexue = [] }: Hero): string {
    const skills = this._player.table('mydb_juexue_tbl');
    const learned = juexue.map(({ itemid, itemcount }) =>
      skills.find((row) => row['技能ID|d'] === itemid && row['技能等级|d'] === Number(itemcount)),
    );
    return this._asItems(...learned.map((row) => row?.['回退返还|s']));
  }

  /** Costs name currencies by their numbers, items by their own. Each item comes once. */
  private _asItems(...costs: readonly (string | undefined)[]): string {
    const sums = new Map<number, number>();
    for (const cost of costs.flatMap((text) => text?.split('|') ?? [])) {
      const [id, count] = cost.split('_').map(Number);
      const item = this._player.row('mydb_ziyuanmeiju_tbl', id)?.['对应物品|d'] ?? id;
      if (item) sums.set(item, (sums.get(item) ?? 0) + count);
    }
    return Array.from(sums, ([item, count]) => `${item}_${count}`).join('|');
  }
}

import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';

type Table = Parameters<Player['table']>[0];
type Row = Readonly<Record<string, string>>;
type Hero = stSingleCardInfo;

/** What players have put into heroes, as texts of items: that much they get back. */
export class Investment {
  private readonly _levels = this._rows('mydb_yingxiongshengji_tbl');
  private readonly _ranks = this._rows('mydb_yingxiongjinjie_tbl');
  private readonly _skills = this._rows(
    'mydb_juexue_tbl',
    ({ '技能ID|d': id, '技能等级|d': level }) => `${id}_${level}`,
  );
  private readonly _drums = this._rows('mydb_zhangu_tbl', ({ '类型|d': type, '等级|d': level }) => `${type}_${level}`);
  private readonly _currencies = this._rows('mydb_ziyuanmeiju_tbl');

  constructor(private readonly _player: Player) {}

  /** The level and the rank. */
  growthOf({ insqua, lev }: Hero): string {
    const rank = insqua ? this._ranks.get(`${insqua}`) : null;
    return this._asItems(
      this._levels.get(`${lev}`)?.['消耗总计|s'],
      rank?.['消耗阅历总计|s'],
      rank?.['消耗进阶丹总计|s'],
    );
  }

  drumOf({ zhangulev, zhangutype }: Hero): string {
    return zhangulev ? this._asItems(this._drums.get(`${zhangutype}_${zhangulev}`)?.['重置返还道具|s']) : '';
  }

  skillsOf({ juexue = [] }: Hero): string {
    return this._asItems(
      ...juexue.map(({ itemid, itemcount }) => this._skills.get(`${itemid}_${itemcount}`)?.['回退返还|s']),
    );
  }

  /** Costs name currencies by their numbers, items by their own. Each item comes once. */
  private _asItems(...costs: readonly (string | undefined)[]): string {
    const sums = new Map<string, number>();
    for (const cost of costs.flatMap((text) => text?.split('|') ?? [])) {
      const [id, count] = cost.split('_');
      const item = this._currencies.get(id)?.['对应物品|d'] ?? id;
      if (Number(id)) sums.set(item, (sums.get(item) ?? 0) + Number(count));
    }
    return Array.from(sums, ([item, count]) => `${item}_${count}`).join('|');
  }

  private _rows(table: Table, keyOf = (row: Row): string => Object.values(row)[0]): ReadonlyMap<string, Row> {
    return new Map(this._player.table(table).map((row) => [keyOf(row), row]));
  }
}

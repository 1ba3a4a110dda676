import type { stBaseItemInfo, stSingleCardInfo } from '#netData';
import { numbers } from '../lists';
import type { Player } from '../Player';

type Hero = stSingleCardInfo;

/** What players have put into heroes, as texts of items: that much they get back. */
export class Investment {
  constructor(private readonly _player: Player) {}

  /** The level and the rank. */
  growthOf({ insqua, lev }: Hero): string {
    const rank = insqua ? this._player.row('mydb_yingxiongjinjie_tbl', insqua) : null;
    return this.sumOf(
      this._player.row('mydb_yingxiongshengji_tbl', lev)?.['消耗总计|s'],
      rank?.['消耗阅历总计|s'],
      rank?.['消耗进阶丹总计|s'],
    );
  }

  /** What giving a hero up brings: by its star, for its star tasks, and for its level and rank. */
  sacrificeOf(hero: Hero): string {
    const { cardid, task } = hero;
    const star = this._player.row('mydb_cardobj_tbl', cardid)?.['星级|d'];
    const gift = this._player.table('mydb_yingxiongxianji_tbl').find((row) => row['英雄星级|d'] === star);
    return this.sumOf(...[gift?.['奖励1|s'], gift?.['奖励2|s'], this.tasksOf({ cardid, task })], this.growthOf(hero));
  }

  /** Of the star tasks that it has done since its last star. */
  tasksOf({ cardid, task }: Pick<Hero, 'cardid' | 'task'>): string {
    const tasks = numbers(this._player.row('mydb_yingxiongshengxing_tbl', cardid)?.['挂接升星任务|s']).flat();
    const done = tasks.filter((_, i) => (task >> i) & 1).map((id) => this._player.row('mydb_shengxingrenwu_tbl', id));
    return this.sumOf(...done.flatMap((row) => [row?.['奖励1|s'], row?.['奖励2|s']]));
  }

  /** Takes these heroes, and gives back all that went into them. */
  useUp(ids: readonly number[]): stBaseItemInfo[] {
    const { _player: player } = this;
    const heroes = ids.map((id) => player.heroes.get(id)!);
    const invested = this.sumOf(...heroes.flatMap((hero) => [this.growthOf(hero), this.tasksOf(hero)]));
    return [...player.removeHeroes(ids), ...player.gain(invested)];
  }

  /** Costs name currencies by their numbers, items by their own. Each item comes once. */
  sumOf(...costs: readonly (string | undefined)[]): string {
    const sums = new Map<number, number>();
    for (const cost of costs.flatMap((text) => text?.split('|') ?? [])) {
      const [id, count] = cost.split('_').map(Number);
      const item = this._player.row('mydb_ziyuanmeiju_tbl', id)?.['对应物品|d'] ?? id;
      if (item) sums.set(item, (sums.get(item) ?? 0) + count);
    }
    return Array.from(sums, ([item, count]) => `${item}_${count}`).join('|');
  }
}

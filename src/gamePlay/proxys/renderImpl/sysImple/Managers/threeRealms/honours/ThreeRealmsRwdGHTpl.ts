/*
 * Describes a row of the guild reward table, whose getters turn its columns into item lists. Each
 * read builds a new array, and `valued` repeats the count as `value`.
 */
import type { ItemEntry } from '#game';
import { record, VCus } from '#game';

type Reward = ItemEntry & { readonly value: number };
const valued = (item: ItemEntry): Reward => ({ ...item, value: item.dwCount });

/** What guilds get in the war of the three realms. */
export class ThreeRealmsRwdGHTpl extends record(
  'mydb_sanjiejiangliGH_tbl',
  {
    id: '比赛id|d',
    rank: '排名|d',
    score: '百域赛积分|d',
    shl: '激活守护灵|d',
    show: '前端显示|d',
    rwd: '奖励|s',
    mengZhuRwd: '盟主奖励|s',
  },
  { viceKey: 'rank' },
) {
  get rwdArr(): readonly Reward[] {
    return VCus.splitAsItems(this, this.rwd).map(valued);
  }

  /** For the leader alone. */
  get mengZhuRwdArr(): readonly (Reward & { readonly strBelongType: 'mengzhu' })[] {
    return VCus.splitAsItems(this, this.mengZhuRwd).map((item) => ({ ...valued(item), strBelongType: 'mengzhu' }));
  }

  /**
   * `show` is a single item id: 0 gives an empty list, another id one item with count 1.
   */
  get showArr(): readonly Reward[] {
    return this.show ? [valued({ dwBaseId: this.show, dwCount: 1 })] : [];
  }
}

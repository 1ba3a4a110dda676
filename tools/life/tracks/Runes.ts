import type { pbAmuletInfo } from '#netData';
import type { Row } from '#server/Player';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const PLACES = [0, 1];
/** Each gets so many of those that only feed. */
const MEAL = 3;

/** 符文: the best are worn, plain ones are forged into rarer ones, and jade powder feeds those that are worn. */
export class Runes implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, team } = this._keeper;
    const all = this._keeper.heard('3.33')?.amulets ?? [];
    const food = all.filter((rune) => this._rowOf(rune)?.['是否经验仙玉|d']);
    const free = all.filter((rune) => !food.includes(rune)).sort((a, b) => this._scoreOf(b) - this._scoreOf(a));
    const wornBy = (id: number): readonly pbAmuletInfo[] => role.heroes.get(id)?.amulets ?? [];
    for (const { cardonlyid } of team.fighters)
      for (const pos of PLACES) {
        const worn = wornBy(cardonlyid).find((rune) => rune.pos === pos);
        if (free[0] && (!worn || this._scoreOf(free[0]) > this._scoreOf(worn)))
          this._keeper.ask('3.60', { amuletonlyid: free.shift()!.onlyid, cardonlyid, pos });
      }
    this._forge(free);
    for (const { cardonlyid } of team.fighters)
      for (const { onlyid: amuletonlyid } of wornBy(cardonlyid)) {
        const resAmuletonlyid = food.splice(0, MEAL).map(({ onlyid }) => onlyid);
        if (resAmuletonlyid.length) this._keeper.ask('3.146', { cardonlyid, amuletonlyid, resAmuletonlyid });
        this._keeper.repeat('3.148', { cardonlyid, amuletonlyid });
      }
  }

  private _forge(free: readonly pbAmuletInfo[]): void {
    const recipes = this._keeper.role.table('mydb_fuwenhecheng_tbl');
    for (const quality of new Set(recipes.map((row) => row['材料品质|d']))) {
      const same = free.filter((rune) => this._rowOf(rune)?.['符文品质|d'] === quality).map(({ onlyid }) => onlyid);
      const most = Math.max(...recipes.filter((row) => row['材料品质|d'] === quality).map((row) => row['材料数量|d']));
      while (same.length >= most && this._keeper.ask('3.83', { amulets: same.splice(0, most) }));
    }
  }

  private _rowOf({ baseid }: pbAmuletInfo): Row<'mydb_fuwenshuxing_tbl'> | undefined {
    return this._keeper.role.row('mydb_fuwenshuxing_tbl', baseid);
  }

  private _scoreOf(rune: pbAmuletInfo): number {
    return this._rowOf(rune)?.['评分|d'] ?? 0;
  }
}

import type { pbCollectionInfo_WX, pbQueryCollectionsOpt_WX } from '#netData';
import type { Player, Receipt, Row } from '#sample';
import { Coin, less, numbers, oneOf, paidFor, receiptFor } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { ALL } from './chipRules';

/** With what it has taken, where its tables say something else. */
export type Antique = pbCollectionInfo_WX & { readonly paid?: Receipt };
export type ChipRow = Row<'mydb_gudongshuxing_tbl'>;
type LevelRow = Row<'mydb_gudongshengji_tbl'>;

/** Why something isn't done. */
export const SmithRefusal = {
  NOT_FOUND: 1,
  TOO_FEW: 2,
  HIGHEST: 3,
  MISFIT: 4,
  SAME: 5,
  CROWDED: 6,
} as const;
/** Any camp will do. */
const ANY_CAMP = 7;
const RESET_PRICE = 606; // 古玩重置的鸣玉
const GUIDE = 617; // 古玩洗练用的道具
const GUIDES = 618; // 古玩洗练一次用几个道具
const HERO_EXP = 8;
const WHOLE = 10_000;

/** What the server makes of antiques, for what that costs. A number is why it doesn't. */
export class ChipSmith {
  constructor(private readonly _player: Player) {}

  rowOf({ baseid }: Pick<Antique, 'baseid'>): ChipRow {
    return this._player.row('mydb_gudongshuxing_tbl', baseid)!;
  }
  levelOf({ baseid, level }: Pick<Antique, 'baseid' | 'level'>): LevelRow {
    return this._rowAt(baseid, level)!;
  }

  /** The forms that one find can turn out to be. */
  formsOf(find: ChipRow): number[] {
    const rows = this._player.table('mydb_gudongshuxing_tbl');
    const ids = rows.filter((row) => row['古董名称|s'] === find['古董名称|s']).map((row) => row['古董ID|d']);
    return ids.filter((id) => this._rowAt(id, 0));
  }

  /** `food` are antiques of the same name, `clay` stands in for others. */
  enhance(antique: Antique, food: readonly Antique[], clay: number): Antique | number {
    const row = this.levelOf(antique);
    if (!this._rowAt(antique.baseid, antique.level + 1)) return SmithRefusal.HIGHEST;
    const name = this.rowOf(antique)['古董名称|s'];
    const needed = Number(row['消耗古董|s'].split('_')[1] ?? 0);
    const fits = food.every((each) => this.rowOf(each)['古董名称|s'] === name && !each.cardonlyid && each !== antique);
    if (!fits || clay < 0 || food.length + clay !== needed) return SmithRefusal.MISFIT;
    const costs = [row['消耗道具|s'], row['消耗资源|s'], clay ? `${row['消耗古董2|d']}_${clay}` : ''];
    if (!this._pay(costs)) return SmithRefusal.TOO_FEW;
    const raised = { ...antique, level: antique.level + 1 };
    const step = less(this.levelOf(raised)['重置返还|s'], row['重置返还|s']);
    const find = numbers(step).find(([item]) => this._player.row('mydb_gudongshuxing_tbl', item))?.[0];
    // Clay comes back as clay, not as the antiques in whose place it was.
    const swap = clay && find ? [`${find}_${-clay}`, `${row['消耗古董2|d']}_${clay}`] : [];
    return this._with(raised, [this.paidFor(antique), step, ...swap].join('|'));
  }

  /** What a reset gives back. */
  paidFor(antique: Antique): string {
    return paidFor(this.levelOf(antique)['重置返还|s'], antique.paid);
  }

  reset(antique: Antique): Antique | number {
    if (!antique.level) return SmithRefusal.HIGHEST;
    const { _player: player } = this;
    if (!player.pay(`${Coin.JADE}_${player.setting(RESET_PRICE)}`)) return SmithRefusal.TOO_FEW;
    player.gain(this.paidFor(antique));
    return this._with({ ...antique, level: 0 }, '');
  }

  /** Another antique with the same level. */
  turned(antique: Antique, baseid: number): Antique {
    return this._with({ ...antique, baseid }, this.paidFor(antique));
  }

  /** Another form of the same find, which waits until the player keeps it. */
  reroll(antique: Antique, asked: pbQueryCollectionsOpt_WX): Antique | number {
    const { param1, param2, param3, posx: camp, posy: job } = asked;
    const own = this.levelOf(antique);
    const rows = this._player.table('mydb_gudongxilian_tbl').filter((row) => row['类型|d'] === own['类型|d']);
    const now = rows.find((row) => row['古董id|d'] === antique.baseid);
    const isWish = param3 === 1;
    // Without a guide only what it is already can be held fast.
    if (!now || (!isWish && ((camp !== ANY_CAMP && camp !== now['阵营|d']) || (job !== ALL && job !== now['职业|d']))))
      return SmithRefusal.MISFIT;
    const outcomes = rows.filter(
      (row) =>
        row !== now &&
        (camp === ANY_CAMP || row['阵营|d'] === camp) &&
        (job === ALL || row['职业|d'] === job) &&
        (!isWish || (row['阵营属性|d'] === param1 && (!param2 || row['职业属性|d'] === param2))),
    );
    if (!outcomes.length) return SmithRefusal.SAME;
    const locks = [
      ...(camp === ANY_CAMP ? [] : [own['锁定增加道具消耗|s'], own['锁定增加资源消耗|s']]),
      ...(job === ALL ? [] : [own['锁定增加道具消耗1|s'], own['锁定增加资源消耗1|s']]),
    ];
    const guide = `${this._player.setting(GUIDE)}_${this._player.setting(GUIDES)}`;
    const costs = [own['洗炼消耗道具|s'], own['洗炼消耗资源|s'], ...(isWish ? [guide] : locks)];
    if (!this._pay(this._eased(costs))) return SmithRefusal.TOO_FEW;
    return { ...antique, xilianbaseid: oneOf(outcomes)['古董id|d'] };
  }

  private _with(antique: Antique, paid: string): Antique {
    return { ...antique, paid: receiptFor(paid, this.levelOf(antique)['重置返还|s']) };
  }

  private _rowAt(id: number, level: number): LevelRow | undefined {
    return this._player.rowWith('mydb_gudongshengji_tbl', { '古董ID|d': id, '强化等级|d': level });
  }

  /** Techniques lower what it costs of hero experience. */
  private _eased(costs: readonly string[]): string[] {
    const all = costs.flatMap((cost) => numbers(cost));
    const exp = all.reduce((sum, [item, count]) => sum + (item === HERO_EXP ? count : 0), 0);
    const less = exp - Math.floor((exp * this._player.technique(eGongFaEffect.GFE_MIBAO_COSTUP)) / WHOLE);
    return [...all.filter(([item]) => item !== HERO_EXP), [HERO_EXP, less]].map((cost) => cost.join('_'));
  }

  private _pay(costs: readonly string[]): boolean {
    return this._player.pay(costs.filter(Boolean).join('|'));
  }
}

/*
 * Holds what a player has reached with the beauties: claimed tasks, experience, outings and plans,
 * on objects built once from the tables. BeautyCare and BeautyOutings change these objects
 * directly, and tell sends the state of those that changed. Level and friendship are worked out
 * from exp and claimed at each question, so there is no second value to keep in step.
 */
import type { pbBeautyInfo } from '#netData';
import type { Player, Row } from '#sample';
import { Growth, levelOf, PLACES, PLANS } from '../beautyRules';

/** How many know the player who begins at a level, and how well. */
const beginnings = [
  [46, 2, 300],
  [60, 4, 1500],
] as const;
const FIRST = '661300_20|661302_20|661303_12|661306_4';

interface Outing {
  readonly spot: Row<'mydb_meirenjingdian_tbl'>;
  end: number;
  /** When something may happen next. */
  next: number;
  readonly adventures: number[];
}

export interface Beauty {
  readonly row: Row<'mydb_meiren_tbl'>;
  readonly tasks: readonly Row<'mydb_chengjiu_tbl'>[];
  claimed: number;
  /** By `Growth`. */
  readonly exp: [number, number, number];
  outing: Outing | null;
}

/** The beauties, and how well a player knows each of them. */
export class BeautyCircle {
  readonly beauties = this._player.table('mydb_meiren_tbl').map(
    (row): Beauty => ({
      row,
      tasks: row['结交任务|s'].split('|').map((id) => this._player.row('mydb_chengjiu_tbl', Number(id))!),
      claimed: 0,
      exp: [0, 0, 0],
      outing: null,
    }),
  );
  /**
   * Every plan gets its own array, since places are overwritten one by one; 0 is an empty place.
   */
  readonly plans = Array.from({ length: PLANS }, () => Array<number>(PLACES).fill(0));
  /**
   * Looked up by type, so the order here has to match the values of Growth.
   */
  readonly growth = [Growth.FAVOUR, Growth.SKILL, Growth.BONUS].map((type) =>
    this._player
      .table('mydb_meirenyangcheng_tbl')
      .filter((row) => row['养成类型|d'] === type)
      .map((row) => ({ row, lev: row['等级|d'], reqExp: row['升级所需经验|d'] })),
  );

  constructor(private readonly _player: Player) {}

  levOf({ exp }: Beauty, type: number): number {
    return levelOf(this.growth[type], exp[type]);
  }

  /** The row of its level. */
  stepOf(beauty: Beauty, type: number): Row<'mydb_meirenyangcheng_tbl'> | undefined {
    // Undefined when the table has no row for that level.
    return this.growth[type].find(({ lev }) => lev === this.levOf(beauty, type))?.row;
  }

  find(id: number): Beauty | undefined {
    return this.beauties.find(({ row }) => row['美人id|d'] === id);
  }

  /** All its tasks are done. */
  isFriend({ claimed, tasks }: Beauty): boolean {
    // All bits are set: three tasks need 7.
    return claimed === 2 ** tasks.length - 1;
  }

  tell(changed: readonly Beauty[], withPlans = false): void {
    this._player.send('66.1', {
      infos: changed.map((each) => this._infoOf(each)),
      plans: withPlans ? this.plans.map((beautys) => ({ beautys })) : [],
    });
  }

  give(items: string): void {
    this._player.award(items);
  }

  /** Who begins at a higher level knows some of them already. */
  beginAt(level: number): void {
    // Level 50 finds the row of 46, so the first 2 beauties become friends with favour 300. The
    // rows must ascend, since the last match wins; below 46 the count is 0 and nothing is given,
    // not even the items.
    const [, count, favour] = beginnings.findLast(([from]) => level >= from) ?? [0, 0, 0];
    if (!count) return;
    for (const beauty of this.beauties.slice(0, count)) {
      beauty.claimed = 2 ** beauty.tasks.length - 1;
      beauty.exp[Growth.FAVOUR] = favour;
    }
    this._player.gain(FIRST);
  }

  /** Tasks that make friends may have got further. */
  count(what: string): void {
    // Friends are left out: their tasks are all claimed, so further progress changes nothing for
    // them.
    const waiting = this.beauties.filter(
      (beauty) => !this.isFriend(beauty) && beauty.tasks.some((task) => task['目标类型|s'] === what),
    );
    if (waiting.length) this.tell(waiting);
  }

  /**
   * In datas the position in exp becomes the itemid: [300, 0, 5] is sent as ids 0, 1 and 2 with
   * those counts.
   */
  private _infoOf({ claimed, exp, outing, row, tasks }: Beauty): pbBeautyInfo {
    return {
      id: row['美人id|d'],
      task: claimed,
      vals: tasks.map((task) => this._player.done(task['目标类型|s'])),
      datas: exp.map((itemcount, itemid) => ({ itemid, itemcount })),
      spot: outing?.spot['主键|d'] ?? 0,
      end: outing?.end ?? 0,
      advs: outing?.adventures ?? [],
    };
  }
}

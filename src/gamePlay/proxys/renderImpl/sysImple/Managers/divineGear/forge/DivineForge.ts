/*
 * Carries out what a player asks for a piece and answers with a code. Melting takes a list of
 * pieces, while the other requests go through operate with one item. Rules and prices come from
 * DivinePieces; what costs something is checked and paid before the item changes. Rolled entries
 * and skills go into preview fields first, and only a later save puts them in force.
 */
import type { Int64 } from '#netData';
import type { Item, Player } from '#sample';
import { numbers, oneOf } from '#sample';
import type { DivinePieces } from './DivinePieces';
import { joined, SKILL_PARTS } from './DivinePieces';

export const Oper = {
  ROLL_SKILL: 0,
  INTENSIFY: 1,
  RECAST: 2,
  SAVE_SKILL: 3,
  SAVE_RECAST: 4,
  RISE: 5,
  MELT: 6,
} as const;
/**
 * Success is a plain 0 and has no name here.
 */
export const Result = { NOT_FOUND: 1, TOO_FEW: 2, TOP: 4, TOO_PLAIN: 5, FELL: 18 } as const;
const WHOLE = 10_000;
/** From this level on a failure costs one. */
const RISKY = 10;
/** How many entries a piece has, by its stars. */
const ENTRIES = [0, 2, 2, 3, 3, 4];

/** Intensifies, recasts, raises and melts pieces, and gives them skills. */
export class DivineForge {
  constructor(
    private readonly _player: Player,
    private readonly _pieces: DivinePieces,
  ) {}

  melt(ids: readonly Int64[]): number {
    const pieces = this._pieces.lying(ids);
    // One id that is not a divine piece in the bag makes the lists differ in length, and then
    // nothing is melted at all.
    if (!pieces.length || pieces.length !== ids.length) return Result.NOT_FOUND;
    const back = this._meltOf(pieces);
    for (const { i64ItemID } of pieces) this._player.use(i64ItemID);
    this._player.award(back);
    return 0;
  }

  operate(oper: number, item: Item, useprotect: boolean, ids: readonly Int64[]): number {
    if (oper === Oper.INTENSIFY) return this._intensify(item, useprotect);
    if (oper === Oper.RECAST) return this._recast(item);
    if (oper === Oper.ROLL_SKILL) return this._rollSkill(item);
    if (oper === Oper.SAVE_SKILL || oper === Oper.SAVE_RECAST) return this._save(item, oper === Oper.SAVE_SKILL);
    return oper === Oper.RISE ? this._rise(item, ids) : Result.NOT_FOUND;
  }

  /**
   * The price follows the highest level ever reached, but chance and charm follow the present one.
   * At level 13 after a highest of 16, the materials are those of row 16 and the chance is that of
   * row 13. Without a row for the level above, the piece is at its top.
   */
  private _intensify(item: Item, useprotect: boolean): number {
    const { dwBaseID: id, swhislev = 0, swlev = 0 } = item;
    const price = this._pieces.levelOf(id, swhislev);
    const now = this._pieces.levelOf(id, swlev);
    if (!price || !now || !this._pieces.levelOf(id, swlev + 1)) return Result.TOP;
    const charm = useprotect ? now['消耗保护符|s'] : '';
    if (!this._player.pay(joined(price['消耗道具|s'], price['消耗资源|s'], charm))) return Result.TOO_FEW;
    // The rate is out of ten thousand: a roll of 0.25 passes a rate of 2501 but not one of 2500.
    if (Math.random() * WHOLE < now['成功率|d']) {
      // The highest level only ever rises: from 13 to 14 it stays 16.
      this._player.changeItem(item.i64ItemID, { swlev: swlev + 1, swhislev: Math.max(swhislev, swlev + 1) });
      return 0;
    }
    // The price is gone either way. An empty charm means that none was asked for or that this
    // level has no price for one, so the level is not shielded.
    if (swlev >= RISKY && !charm) this._player.changeItem(item.i64ItemID, { swlev: swlev - 1 });
    return Result.FELL;
  }

  private _recast(item: Item): number {
    const rule = this._pieces.ruleOf(item.dwBaseID);
    const star = this._pieces.gearOf(item.dwBaseID)?.['star|d'] ?? 1;
    if (!rule || !this._player.pay(joined(rule['装备重铸消耗道具|s'], rule['装备重铸消耗资源|s'])))
      return Result.TOO_FEW;
    // The filter makes a new array, so taking rows out below does not touch the shared table.
    const free = this._pieces.entries
      .filter((row) => row['star|d'] === star && row['lev|d'] === 0)
      .map((row) => row['id|d']);
    // Each drawn entry leaves the pool, so a piece never gets the same one twice. A piece of five
    // stars draws four.
    const swattridpreview = Array.from({ length: ENTRIES[star] }, () => {
      const id = oneOf(free);
      free.splice(free.indexOf(id), 1);
      return id;
    });
    // Only one kind of roll can wait at a time: a recast drops an unsaved skill, and a skill roll
    // drops unsaved entries. Those in force stay.
    this._player.changeItem(item.i64ItemID, { swattridpreview, swrefinepreview: 1, nparm: 0 });
    return 0;
  }

  private _rollSkill(item: Item): number {
    const rule = this._pieces.ruleOf(item.dwBaseID);
    if (!rule?.['是否随机技能|d']) return Result.TOO_PLAIN;
    if (!this._player.pay(joined(rule['随机技能消耗物品|s'], rule['随机技能消耗资源|s']))) return Result.TOO_FEW;
    // The pool is text of skill and level pairs; skill 12 at level 3 is kept as 12 * 100 + 3 =
    // 1203.
    const [skill, level] = oneOf(numbers(rule['随机技能池|s']));
    this._player.changeItem(item.i64ItemID, {
      nparm: skill * SKILL_PARTS + level,
      swrefinepreview: 0,
      swattridpreview: [],
    });
    return 0;
  }

  private _save(item: Item, isSkill: boolean): number {
    const { nparm, swattridpreview = [], swrefinepreview } = item;
    // Without a waiting roll there is nothing to save, so a second save in a row changes nothing.
    if (isSkill ? !nparm : !swrefinepreview) return Result.NOT_FOUND;
    this._player.changeItem(
      item.i64ItemID,
      isSkill
        ? { swskillinfo: nparm, nparm: 0 }
        : { swattrid: swattridpreview, swattridpreview: [], swrefinepreview: 0 },
    );
    return 0;
  }

  /** What pieces give back; `invested` leaves out what they are worth without their levels. */
  private _meltOf(pieces: readonly Item[], invested = false): string {
    const sums = new Map<number, number>();
    const add = (id: number, level: number, times: number): void => {
      const row = this._pieces.levelOf(id, level);
      for (const [item, count] of numbers(joined(row?.['分解获得道具|s'], row?.['分解获得资源|s'])))
        sums.set(item, (sums.get(item) ?? 0) + count * times);
    };
    for (const { dwBaseID, swhislev = 0 } of pieces) {
      add(dwBaseID, swhislev, 1);
      // Takes off the row of level 0. If a row gives 50 of an item and the row of level 0 gives
      // 20, 30 are left as invested.
      if (invested) add(dwBaseID, 0, -1);
    }
    return Array.from(sums, ([item, count]) => `${item}_${count}`).join('|');
  }

  private _rise(item: Item, ids: readonly Int64[]): number {
    const player = this._player;
    const rule = this._pieces.ruleOf(item.dwBaseID);
    const gear = this._pieces.gearOf(item.dwBaseID);
    const target = rule?.['目标神装id|d'] ?? 0;
    if (!rule || !gear || !this._pieces.gearOf(target)) return Result.TOP;
    // Pieces offered must match in stars and place, and the piece itself cannot be its own
    // material.
    const pieces = this._pieces.lying(ids).filter(({ dwBaseID, i64ItemID }) => {
      const other = this._pieces.gearOf(dwBaseID);
      const isAlike = other?.['star|d'] === gear['star|d'] && other['index|d'] === gear['index|d'];
      return isAlike && `${i64ItemID}` !== `${item.i64ItemID}`;
    });
    // The second comparison catches ids that the filter dropped, so a wrong piece refuses the
    // request instead of being ignored. Both checks come before the payment.
    if (pieces.length !== rule['消耗神装数量|d'] || pieces.length !== ids.length) return Result.TOO_FEW;
    if (!player.pay(rule['消耗道具|s'])) return Result.TOO_FEW;
    for (const { i64ItemID } of pieces) player.use(i64ItemID);
    // The pieces are used up as material, but what their levels cost goes back to the player.
    if (pieces.length) player.award(this._meltOf(pieces, true));
    const { swattrid = [], swskillinfo = 0 } = item;
    // Each entry moves to the row of the same entryId one star higher; without such a row it stays
    // as it is.
    const grown = swattrid.map((id) => {
      const entry = player.row('mydb_shenzhuangcitiao_tbl', id);
      const next = this._pieces.entries.find(
        (row) =>
          row['entryId|d'] === entry?.['entryId|d'] && row['star|d'] === entry['star|d'] + 1 && row['lev|d'] === 0,
      );
      return next?.['id|d'] ?? id;
    });
    // The next level of a skill is the next number, 1203 to 1204, and counts only if the skill
    // table has it.
    const isHigher = player
      .table('mydb_superweaponskill_tbl')
      .some((row) => row['skillId|d'] * SKILL_PARTS + row['skillLev|d'] === swskillinfo + 1);
    // The levels are not named here and so carry over, while unsaved rolls are dropped.
    player.changeItem(item.i64ItemID, {
      dwBaseID: target,
      swattrid: grown,
      swskillinfo: isHigher ? swskillinfo + 1 : swskillinfo,
      nparm: 0,
      swrefinepreview: 0,
      swattridpreview: [],
    });
    return 0;
  }
}

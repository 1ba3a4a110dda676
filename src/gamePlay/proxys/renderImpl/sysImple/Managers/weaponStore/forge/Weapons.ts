/*
 * Keeps the player's weapons and carries out requests to make, raise and melt them. `work` picks
 * the step, which checks its conditions, takes the payment and only then changes `_owned`; success
 * is followed by the new state, a recount of strength and the result code. Deeds arrive through
 * `countDeed` and advance the tasks of the present stars, which add attributes in turn. `spent`
 * and `bought` are shared with the boxes, and `tell` reports everything together.
 */
import type { pbShenbingInfo, pbShenbingQuery, pbShenbingResolve, stBaseItemInfo } from '#netData';
import type { Deed, Player, Row } from '#sample';
import { numbers, Payment } from '#sample';
import { WeaponAsk } from '../WeaponAsk';

const Result = { DONE: 1, NO_WEAPON: 2, TOO_FEW: 3, LAST: 4, WRONG: 5, STAR_FIRST: 6 } as const;
const ORE = 701150;

/** What the tasks of their stars count. */
const TASKS: Partial<Record<Deed, number>> = {
  arenaWin: 2,
  summonTimes: 3,
  guildBoss: 4,
  expedition: 5,
};

const HUNTED = 1;
/** What weapons add to outside battles, in the order of their own kinds: gold, hero experience and experience from hunts. */
const EASED = [8, 9, 1];

/** The weapons that a player has, and what they give. */
export class Weapons {
  /**
   * The field initialisers read `_player`, so the constructor's parameter has to be assigned
   * before they run.
   */
  readonly weapons = this._player.table('mydb_shenbingjichu_tbl_utf8');
  private readonly _stars = this._player.table('mydb_shenbinshengxing_tbl');
  private readonly _payment = new Payment(this._player);
  /**
   * By weapon id, which is also `nId` in the value; a weapon that isn't owned has no entry.
   */
  private readonly _owned = new Map<number, pbShenbingInfo>();
  /** Ore, of all time: it opens boxes. */
  spent = 0;
  /** Boxes for jade, this week. */
  bought = 0;
  /** Of hunts, that make no whole hour yet. */
  private _minutes = 0;
  /**
   * The pieces as last sent, in JSON, for `tellPieces` to compare with.
   */
  private _told = '';

  constructor(private readonly _player: Player) {}

  get attrs(): string {
    return [...this._owned.values()]
      .flatMap((own) => this._attrsOf(own))
      .filter(Boolean)
      .join('|');
  }

  get attrsOfPets(): string {
    return this._rowsOfOwned()
      .map((row) => row['战灵属性|s'])
      .filter(Boolean)
      .join('|');
  }

  /** What they add to something outside battles. */
  easesBy(kind: number): number {
    // The table's kinds count from 1: kind 2 reads `EASED[1]`, which is 9. Kind 0 finds no entry
    // and adds nothing.
    return this._rowsOfOwned().reduce(
      (sum, row) => sum + (EASED[row['特殊类型|d'] - 1] === kind ? row['特殊类型数值|d'] : 0),
      0,
    );
  }

  countDeed(deed: Deed, count: number): void {
    if (deed === 'huntMinutes') {
      // With 50 minutes left over, 100 more make 150: 2 hours are counted and 30 minutes are kept.
      const hours = Math.floor((this._minutes + count) / 60);
      this._minutes = (this._minutes + count) % 60;
      if (hours) this.progress(HUNTED, hours);
    }
    const task = TASKS[deed];
    if (task) this.progress(task, count);
  }

  progress(task: number, count: number): void {
    let isChanged = false;
    let isStronger = false;
    for (const own of this._owned.values()) {
      const row = this._starOf(own.nId, own.nStar, own.nAwake);
      // Skips weapons whose present star has another task or none, and those that have reached its
      // limit.
      if (row?.['任务类型|d'] !== task || own.nTaskVal >= row['任务上限|d']) continue;
      const before = own.nTaskVal;
      own.nTaskVal = Math.min(row['任务上限|d'], before + count);
      isChanged = true;
      // Strength changes only when another full portion is reached: with 10 per portion, going
      // from 8 to 12 counts, going from 12 to 18 doesn't. A portion of 0 becomes infinity, so that
      // both quotients are 0.
      const each = row['任务参数|d'] || Number.POSITIVE_INFINITY;
      isStronger ||= Math.floor(own.nTaskVal / each) > Math.floor(before / each);
    }
    if (isChanged) this.tell();
    if (isStronger) this._player.allStrengthChanged();
  }

  work({ etype, parm, Parm2Item, Parm2OnlyId }: pbShenbingQuery): void {
    const weapon = this._player.row('mydb_shenbingjichu_tbl_utf8', parm);
    if (!weapon) return;
    const own = this._owned.get(parm);
    // Stands unless a step below runs, so raising a weapon that isn't owned ends with this code.
    let code: number = Result.NO_WEAPON;
    if (etype === WeaponAsk.ACTIVATE) code = this._make(weapon);
    else if (own && etype === WeaponAsk.LEVEL_UP) code = this._levelUp(own);
    else if (own && (etype === WeaponAsk.STAR_UP || etype === WeaponAsk.AWAKEN))
      code = this._raise(own, etype === WeaponAsk.STAR_UP, Parm2OnlyId, Parm2Item);
    if (code === Result.DONE) {
      this.tell();
      this._player.allStrengthChanged();
    }
    // Sent for failures too, and after the new state, so that a success finds the weapons up to
    // date.
    this._player.result('3.195', code, { parm1: etype });
  }

  /** Only pieces that their weapon needs no more. */
  melt({ items }: pbShenbingResolve): void {
    // Only the first entry is melted; an empty list becomes item 0 with count 0 and is turned away
    // by the checks below.
    const [{ itemid = 0, itemcount = 0 } = {}] = items;
    const weapon = this.weapons.find((row) => row['指定碎片id|d'] === itemid);
    const own = weapon && this._owned.get(weapon['神兵id|d']);
    const count = Number(itemcount);
    if (!own || !Number.isInteger(count) || count <= 0) return;
    // Pieces are still needed while there is a next star, or while a weapon with an awakening text
    // isn't awakened.
    if (this._starOf(own.nId, own.nStar + 1, 0) || (!own.nAwake && weapon['觉醒描述|s'])) return;
    if (!this._player.pay(`${itemid}_${count}`)) return;
    const [[ore, each]] = numbers(weapon['碎片分解道具|s']);
    // At 5 ore for each piece, 3 pieces give 15.
    this._player.award(`${ore}_${each * count}`);
    this.tell();
  }

  tell(): void {
    const infos = [...this._owned.values()];
    const suipian = this._pieces();
    this._told = JSON.stringify(suipian);
    this._player.send('3.194', {
      infos,
      suipian,
      delRes: this.spent,
      shenbingRes: this._player.count(ORE),
      shenbingOpenBox: this.bought,
    });
  }

  /** Mails, events and shops give pieces as well. */
  tellPieces(): void {
    // `_pieces` follows the order of the table, so equal holdings give equal text and no message
    // is sent.
    if (JSON.stringify(this._pieces()) !== this._told) this.tell();
  }

  private _levelOf(id: number, level: number) {
    return this._player.rowWith('mydb_shenbinshengji_tbl', { '神兵ID|d': id, '神兵等级|d': level });
  }

  private _starOf(id: number, star: number, awake: number) {
    return this._stars.find((row) => row['神兵ID|d'] === id && row['星级|d'] === star && row['是否觉醒|d'] === awake);
  }

  /** What a weapon gives to every hero. */
  private _attrsOf({ nAwake, nId, nLev, nStar, nTaskVal }: pbShenbingInfo): string[] {
    const row = this._starOf(nId, nStar, nAwake);
    // With 25 done and 10 per portion there are 2 full portions, so an attribute of 40 is added as
    // 80. A star without a portion size gives 0, which also avoids dividing by it.
    const times = row?.['任务参数|d'] ? Math.floor(nTaskVal / row['任务参数|d']) : 0;
    const [[type, each] = []] = numbers(row?.['单次任务英雄属性|s'] ?? '');
    return [
      this._levelOf(nId, nLev)?.['属性|s'] ?? '',
      row?.['英雄属性|s'] ?? '',
      times && type ? `${type}_${each * times}` : '',
    ];
  }

  private _rowsOfOwned() {
    // A weapon without a matching row yields an empty array, which `flatMap` drops.
    return [...this._owned.values()].flatMap(({ nAwake, nId, nStar }) => this._starOf(nId, nStar, nAwake) ?? []);
  }

  private _make(weapon: Row<'mydb_shenbingjichu_tbl_utf8'>): number {
    const nId = weapon['神兵id|d'];
    // Ownership is tested before paying, so asking twice costs nothing more.
    if (this._owned.has(nId)) return Result.LAST;
    if (!this._player.pay(weapon['神兵激活|s'])) return Result.TOO_FEW;
    this._owned.set(nId, { nId, nAwake: 0, nLev: 1, nStar: 1, nTaskVal: 0 });
    return Result.DONE;
  }

  private _levelUp(own: pbShenbingInfo): number {
    const next = this._levelOf(own.nId, own.nLev + 1);
    if (!next) return Result.LAST;
    // The star is demanded by the level to be reached, not by the present one.
    if (next['升级所需星级|d'] > own.nStar) return Result.STAR_FIRST;
    const cost = next['升级消耗资源|s'];
    if (!this._player.pay(cost)) return Result.TOO_FEW;
    // Counted only after payment succeeded, and from the first item of the cost; this total is
    // what opens boxes.
    this.spent += numbers(cost)[0]?.[1] ?? 0;
    this._owned.set(own.nId, { ...own, nLev: own.nLev + 1 });
    return Result.DONE;
  }

  private _raise(own: pbShenbingInfo, isStar: boolean, Parm2OnlyId: number[], Parm2Item: number[]): number {
    // Grown means that no higher level exists at all, whatever the star allows at the moment.
    const isGrown = !this._levelOf(own.nId, own.nLev + 1);
    const row = isStar ? this._starOf(own.nId, own.nStar + 1, 0) : this._starOf(own.nId, own.nStar, 1);
    // An awakened weapon is refused further stars as well as a second awakening.
    if (!row || own.nAwake) return Result.LAST;
    if (!isStar && !isGrown) return Result.STAR_FIRST;
    // Heroes alone pay for stars.
    if (isStar && Parm2Item.length) return Result.WRONG;
    const price = { named: '', ofCamp: row['升星材料|s'], items: row['升星碎片|s'] };
    const spent = { Parm1OnlyId: [], Parm1Item: [], Parm2OnlyId, Parm2Item };
    const refusal = this._payment.takeOr(Result.WRONG, 0, price, spent);
    // Any code other than 0 is a refusal and leaves the weapon unchanged.
    if (refusal) return refusal;
    // The copy carries over the level and the task count, which goes on under the new row.
    this._owned.set(own.nId, isStar ? { ...own, nStar: own.nStar + 1 } : { ...own, nAwake: 1 });
    return Result.DONE;
  }

  private _pieces(): stBaseItemInfo[] {
    return this.weapons
      .map(({ '指定碎片id|d': itemid }) => ({ itemid, itemcount: this._player.count(itemid) }))
      .filter(({ itemcount }) => itemcount > 0);
  }
}

import { AchTpl, GamePlayTpl, MyLogicData, QueryTools, SysRef } from '#game';
import type { pbZhenFaCell, pbZhenFaInfo } from '#netData';
import { hasHeroes } from './HeroChoice';
import { ZhenFaActTpl } from './ZhenFaActTpl';
import { ZhenFaUpTpl } from './ZhenFaUpTpl';

const EXP_ITEM = 553; // 升级战阵用的道具
const ITEM_EXP = 554; // 每个战阵道具给的经验

interface TaskState {
  readonly tpl: AchTpl;
  readonly value: number;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** The player's battle arrays: which ones are active, and the level that all of them share. */
export class OwnArrays {
  private _lev = 0;
  private _exp = 0;
  private _zhenfaData: Readonly<Record<number, pbZhenFaCell>> = {};

  get lev(): number {
    return this._lev;
  }
  get exp(): number {
    return this._exp;
  }

  update({ lev, exp, infos }: pbZhenFaInfo): void {
    this.setLevel(lev, exp);
    this._zhenfaData = Object.fromEntries(infos.map((info) => [info.zhenfatype, info]));
  }

  setLevel(lev: number, exp: number): void {
    this._lev = lev;
    this._exp = exp;
  }

  get curTpl(): ZhenFaUpTpl | null {
    return ZhenFaUpTpl.ofLevel(this._lev);
  }
  /** None at the highest level. */
  get nextTpl(): ZhenFaUpTpl | null {
    return ZhenFaUpTpl.ofLevel(this._lev + 1);
  }

  get expItem(): number {
    return GamePlayTpl.queryValueByID(EXP_ITEM);
  }
  get itemExp(): number {
    return GamePlayTpl.queryValueByID(ITEM_EXP);
  }

  isAct(type: number): boolean {
    return this._zhenfaData[type]?.act ?? false;
  }

  /** Whether the player has what activating it takes; its tasks are another matter. */
  canAct(type: number): boolean {
    const tpl = ZhenFaActTpl.ofType(type);
    if (!tpl?.canAct) return false;
    const [item] = tpl.itemCost;
    return (!item || !MyLogicData.isNotEnough([item])) && hasHeroes(tpl);
  }

  /** Whether the player has what one payment takes. */
  canPay(): boolean {
    return this.lack === 0;
  }

  /** What a payment takes that the player hasn't enough of; 0 when there is enough of all. */
  get lack(): number {
    const { itemCost = [], srcCost = [] } = this.curTpl ?? {};
    return MyLogicData.isNotEnough([...itemCost.slice(0, 1), ...srcCost.slice(0, 1)])?.type ?? 0;
  }

  /** Whether the level can rise now: by a payment, or by enough experience items for the whole level. */
  canUp(): boolean {
    const { curTpl, expItem, itemExp } = this;
    if (!curTpl || !this.nextTpl) return false;
    return this.canPay() || QueryTools.getItemCountByID(expItem) * itemExp >= curTpl.reqExp - this._exp;
  }

  /** What is counted for a type that isn't active yet. */
  tasksOf(type: number): TaskState[] {
    return (ZhenFaActTpl.ofType(type)?.task ?? []).flatMap((index) => {
      const tpl = AchTpl.queryByID(index);
      if (!tpl) return [];
      const { nLog, nVal } = SysRef.dailyTaskManager.getAchInfo(index);
      const value = Number(nVal);
      const hasGet = nLog !== 0;
      return { tpl, value, hasGet, canGet: value >= tpl.cnt4Cpl && !hasGet };
    });
  }

  /** Whether a task of a type that isn't active yet has its reward ready. */
  hasReward(type: number): boolean {
    return !this.isAct(type) && this.tasksOf(type).some(({ canGet }) => canGet);
  }

  /** Whether a type can be activated or raised. */
  canGrow(type: number): boolean {
    if (this.isAct(type)) return this.canUp();
    return this.tasksOf(type).every(({ hasGet }) => hasGet) && this.canAct(type);
  }
}

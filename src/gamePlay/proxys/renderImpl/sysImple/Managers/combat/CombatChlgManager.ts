import { report } from '#engine';
import type { FightResult } from '#game';
import { InsTpl, ManagerBase, MapSwitchTool, SysRef, TplTable } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import type { CombatFieldBase } from './CombatFieldBase';
import type { FightRecord } from './FightRecord';

type ResultHandler<C> = (this: C, ret: pbQueryFightResultRet, row: InsTpl) => void;

/** Gives each battle to the field of its mode, and its result to who waits for that. */
export class CombatChlgManager extends ManagerBase {
  private readonly _fields = new Map<number, CombatFieldBase>();
  private readonly _results = new Map<number, { owner: object; handler: ResultHandler<object> }>();

  protected override initManager(): void {
    this.follow({ '7.11': (record) => this.handleChlgCombat(record), '7.13': this._handleResult });
  }

  /** One for each type of `MapActType`. */
  registerChlgField(mapActType: number, field: CombatFieldBase): void {
    this._fields.set(mapActType, field);
  }

  registerChlgRetListener<C extends object>(mapActType: number, owner: C, handler: ResultHandler<C>): void {
    this._results.set(mapActType, { owner, handler: handler as ResultHandler<object> });
  }

  /** Plays a battle. `video` says where a stored one was opened from. */
  handleChlgCombat(record: FightResult, isReplay = false, video = 0): void {
    const row = TplTable.getTbl(InsTpl).getTplInfo(record.insid);
    const field = row && this._fields.get(row.mapActType);
    if (!field) {
      report(`No field plays the battle ${record.insid}`);
      return;
    }
    field.setCombatInfo(record as FightRecord, row, isReplay, false, video);
    if (field.open2Combat || !field.uiLoader?.view) this.show(field);
    else {
      field.open2Combat = true;
      field.startChlgCombat();
    }
  }

  /** Brings the screen of a battle. */
  show(field: CombatFieldBase): void {
    MapSwitchTool.handleMapChange(field.mapActType);
    SysRef.funEntranceManager.changeUI2CombatMode(field);
  }

  /** The field whose screen is open. */
  get curField(): CombatFieldBase | null {
    return [...this._fields.values()].find(({ isOpen }) => isOpen) ?? null;
  }

  getFieldByType(mapActType: number): CombatFieldBase | null {
    return this._fields.get(mapActType) ?? null;
  }

  /** Fields with a battle under way, by their types. */
  get chlgFieldListener(): Readonly<Record<number, CombatFieldBase>> {
    return Object.fromEntries([...this._fields].filter(([, field]) => field.combating));
  }

  /** False while a guided battle holds the player. */
  canJumpOut(): boolean {
    const field = this.curField;
    return !field?.combating || !field.insTpl?.guide;
  }

  /** Ends the battle on the screen. */
  checkFinishChlg(): void {
    this.curField?.checkFinishChlg();
  }

  private _handleResult(ret: pbQueryFightResultRet): void {
    const row = TplTable.getTbl(InsTpl).getTplInfo(ret.insid);
    const listener = row && this._results.get(row.mapActType);
    if (listener) listener.handler.call(listener.owner, ret, row);
  }
}

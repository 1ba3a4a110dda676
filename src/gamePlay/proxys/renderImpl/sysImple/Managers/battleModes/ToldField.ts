import type { stBaseItemInfo } from '#netData';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ChlgRwdPanel } from '../combat/results/ChlgRwdPanel';
import { ItemTool } from '../item/ItemTool';

/** Where battles play whose end and prizes the server has told before they begin, such as those against shared bosses. */
export abstract class ToldField extends CombatFieldBase {
  private _prizes: readonly stBaseItemInfo[] = [];

  /** Of `MapActType`. A getter, as it is asked before fields have their values. */
  protected abstract get playsType(): number;
  /** What the boss has left, in percent. */
  protected abstract get share(): number;

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(this.playsType, this);
    this._reqChlgRet = false;
  }

  /** With `skips`, only what it has brought shows. */
  playCombat(record: FightResult, prizes: readonly stBaseItemInfo[], skips = false): void {
    // One that the player has left still plays.
    if (this.chlgInfo) this.overtake();
    this._prizes = prizes;
    this.resultOnly = skips;
    this.open2Combat = !this.isOpen;
    SysRef.combatChlgManager.left.keep(ItemTool.querySrvItems(prizes), this);
    SysRef.combatChlgManager.handleChlgCombat(record);
  }

  protected override handleChlgStart(): void {
    SysRef.combatInfoManager.updateTargetHPPercent(this.share);
  }

  override finishChlg(noCombat = false): void {
    const { _insTpl: row, isOpen, isReplay } = this;
    SysRef.combatInfoManager.disContinue = false;
    super.finishChlg(noCombat);
    if (!isReplay) SysRef.combatChlgManager.left.told(this);
    if (isReplay || !row) return;
    const rwds = ItemTool.querySrvItems(this._prizes);
    if (isOpen || this.resultOnly) ChlgRwdPanel.getMe().showPanel({ rwds }, this.playsType, false, row.id);
    else SysRef.combatChlgManager.tellBrought(rwds);
  }
}

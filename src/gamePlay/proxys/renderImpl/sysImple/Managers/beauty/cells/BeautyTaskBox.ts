/*
 * Shows one task with its reward and progress, and a button with three states: claimed, claimable
 * or still to do. The setter derives them from hasGet and canGet, with hasGet first, and _press
 * asks in the same order, so a press does what the label says. A claim only goes out as a notice;
 * nothing here marks the task as claimed, which takes a new dataSource.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { codeSkin, GameAction, StrTools, SysRef, Texts } from '#game';
import { BeautyOper } from '../beautyRules';

export interface BeautyTask {
  readonly beautyId: number;
  /** Its place among her tasks. */
  readonly idx: number;
  readonly name: string;
  readonly rwd: ItemEntry;
  readonly cnt4Cpl: number;
  readonly gameactionID: number;
  readonly nVal: number;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** A task that befriends a beauty. */
export class BeautyTaskBox extends Box<BeautyTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._press);
  }

  override get dataSource(): BeautyTask | null {
    return super.dataSource;
  }
  override set dataSource(task: BeautyTask | null) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, cnt4Cpl, gameactionID, hasGet, name, nVal, rwd } = task;
    this.nodes.ctn.dataSource = rwd;
    this.nodes.labDesc.text = `${name} ${nVal}/${cnt4Cpl}`;
    const button = this.nodes.btnOper;
    button.nodes.tip.visible = canGet;
    button.skin = codeSkin(hasGet || canGet ? 'btn_hong1_base.png' : 'btn_lv1_base.png');
    button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : canGet ? Texts.CLAIM : Texts.GO);
    GameAction.showWay(button, hasGet || canGet ? 0 : gameactionID);
    // Some are done where the player comes by anyway.
    button.disabled = hasGet || (!canGet && !gameactionID);
  }

  private _press(): void {
    const { beautyId, canGet, gameactionID, hasGet, idx } = this.dataSource!;
    if (hasGet) return;
    if (canGet) SysRef.sendRpcNotice('2.136', { theoptype: BeautyOper.CLAIM, parm1: beautyId, parm2: idx });
    else GameAction.doAction(gameactionID);
  }
}

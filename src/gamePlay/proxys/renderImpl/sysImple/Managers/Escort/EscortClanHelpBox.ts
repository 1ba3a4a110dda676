/*
 * Draws one mate in the list of helpers; a tap on a mate sends the convoy off with them and closes
 * the list.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, Texts } from '#game';
import type { Mate } from './EscortManager';

const BUSY = 2525; // 护送中
const FREE = 2526; // 空闲

/** A guild mate who could come along. */
export class EscortClanHelpBox extends Box<Mate> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnChoose.on('click', this, () => {
      // A row without data gives NaN and an id of 0 gives 0, so neither sends a convoy off.
      if (!Number(this.dataSource?.onlyId)) return;
      SysRef.escort.depart(this.dataSource);
      SysRef.escortHelp.closeMe();
    });
  }

  override set dataSource(mate: Mate) {
    super.dataSource = mate;
    if (!mate) return;
    const { cretName, cretlevel, fightscore, headframeId, headId, inescortassit } = mate;
    const { getCurrencyStr, getLocalText } = StrTools;
    const name = this.nodes.labName;
    const job = this.nodes.labJob;
    name.text = cretName;
    job.text = getLocalText(inescortassit ? BUSY : FREE);
    job.color = inescortassit ? '#cf4343' : '#2cb48b';
    // Stands 10 to the right of the name as it is shown, so the name's text has to be set before
    // this is worked out.
    job.x = name.x + name.shownWidth + 10;
    this.nodes.btnChoose.disabled = inescortassit;
    this.nodes.labCP.text = getLocalText(Texts.POWER, [getCurrencyStr(Number(fightscore))]);
    FeatureTool.setCosPortBorder(this.nodes.border, headframeId);
    this.nodes.imgHead.skin = FeatureTool.getIcon(headId);
    this.nodes.levl.text = `${cretlevel}`;
  }
}

import { Box, Button, Label, Picture } from '#engine';
import { FeatureTool, StrTools, SysRef } from '#game';
import type { Mate } from './EscortManager';

const BUSY = 2525; // 护送中
const FREE = 2526; // 空闲
const POWER = 633; // 战力：&0&

/** A guild mate who could come along. */
export class EscortClanHelpBox extends Box<Mate> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnChoose')!.on('click', this, () => {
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
    const name = this.getChildByName('labName', Label)!;
    const job = this.getChildByName('labJob', Label)!;
    name.text = cretName;
    job.text = getLocalText(inescortassit ? BUSY : FREE);
    job.color = inescortassit ? '#cf4343' : '#2cb48b';
    job.x = name.x + name.textWidth + 10;
    this.getChildByName('btnChoose', Button)!.disabled = inescortassit;
    this.getChildByName('labCP', Label)!.text = getLocalText(POWER, [getCurrencyStr(Number(fightscore))]);
    FeatureTool.setCosPortBorder(this.getChildByName('border', Picture)!, headframeId);
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId);
    this.getChildByName('levl', Label)!.text = `${cretlevel}`;
  }
}

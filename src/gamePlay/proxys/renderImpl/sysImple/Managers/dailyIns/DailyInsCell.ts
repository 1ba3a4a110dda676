import { Box } from '#engine';
import { ItemTool, StrTools, Texts } from '#game';
import type { DailyInsTpl } from './DailyInsTpl';

/** A difficulty in the list of its dungeon. */
export interface Difficulty {
  readonly tpl: DailyInsTpl;
  readonly pass: boolean;
  readonly next: boolean;
  readonly canChlg: boolean;
  /** The one to choose now. */
  readonly commend: boolean;
  /** Bought and free tries of the day. */
  readonly buys: number;
  readonly free: number;
}

const SOFT = '#5A5A5A';
const LACK = '#C42424';

export class DailyInsCell extends Box<Difficulty> {
  override set dataSource(row: Difficulty) {
    super.dataSource = row;
    if (!row) return;
    const { canChlg, commend, next, pass, tpl } = row;
    this.nodes.labName.text = `${tpl.diff} · ${tpl.diffName}`;
    const power = this.nodes.labNeed;
    // Who is strong enough only has to pass the one before.
    const missing = canChlg ? '先过前一关' : StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [tpl.enterLev]);
    const opens = canChlg && next ? '' : missing;
    power.text = pass ? '已通关' : `战力 ${StrTools.getCurrencyStr(tpl.chlgCP)}　${opens}`;
    power.color = pass || canChlg ? SOFT : LACK;
    this.nodes.labGift.text = pass ? '扫荡可得' : '首通奖励';
    this.nodes.listRwd.array = ItemTool.splitAsItems(pass ? tpl.passrwd : tpl.rwd).map((ctn) => ({
      ctn,
    }));
    this.nodes.imgPass.visible = pass;
    this.nodes.imgLock.visible = !pass && !next;
    this.nodes.labCommend.visible = commend;
    this.alpha = pass || next ? 1 : 0.7;
  }
}

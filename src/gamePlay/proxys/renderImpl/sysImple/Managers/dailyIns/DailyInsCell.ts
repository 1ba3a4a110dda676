import { Box } from '#engine';
import { ItemTool, StrTools, Texts } from '#game';
import type { DailyInsTpl } from './DailyInsTpl';

/** A difficulty in the list of its dungeon. */
export interface Difficulty {
  readonly tpl: DailyInsTpl;
  readonly pass: boolean;
  readonly next: boolean;
  /** The player has the level for it, and the power. */
  readonly isOpen: boolean;
  readonly isStrong: boolean;
  /** The one to choose now. */
  readonly commend: boolean;
  /** Bought and free tries of the day. */
  readonly buys: number;
  readonly free: number;
}

const SOFT = '#5A5A5A';
const LACK = '#C42424';

/** Words for whoever is too low for it. */
export const opensAt = ({ enterLev }: DailyInsTpl): string => StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [enterLev]);

export class DailyInsCell extends Box<Difficulty> {
  override set dataSource(row: Difficulty) {
    super.dataSource = row;
    if (!row) return;
    const { commend, isOpen, isStrong, next, pass, tpl } = row;
    this.nodes.labName.text = `${tpl.diff} · ${tpl.diffName}`;
    const need = this.nodes.labNeed;
    const missing = isOpen
      ? [`战力 ${StrTools.getCurrencyStr(tpl.chlgCP)}`, next ? '' : '先过前一关']
      : [isStrong ? '' : `战力 ${StrTools.getCurrencyStr(tpl.chlgCP)}`, opensAt(tpl)];
    need.text = pass ? '已通关' : missing.filter(Boolean).join('　');
    need.color = pass || (isOpen && isStrong) ? SOFT : LACK;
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

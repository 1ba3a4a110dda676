/*
 * Draws a level of a suit in the suit dialog: its condition, its attributes and whether it is
 * reached, next or further off. The states are worked out beforehand by LianQiSuitTip.
 */
import { Box } from '#engine';
import { linesOf, StrTools, SysRef, showStep, Texts } from '#game';
import type { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

export interface SuitEntry {
  readonly tpl: LianQiTaoZhuangTpl;
  /** Its present level. */
  readonly now: boolean;
  readonly isAct: boolean;
  readonly isNext: boolean;
}

/** A level of a suit. */
export class LianQiSuitBox extends Box<SuitEntry> {
  override set dataSource(level: SuitEntry | null) {
    super.dataSource = level;
    if (!level) return;
    const { isAct, isNext, now, tpl } = level;
    this.nodes.reached.visible = now;
    // The present level is isAct too, so now has to be asked first.
    showStep(this, now ? 'now' : isAct ? 'done' : isNext ? 'next' : 'ahead');
    this.nodes.labTzLv.text = StrTools.getLocalText(Texts.LEVEL, [tpl.lv]);
    this.nodes.labTzCond.text = SysRef.lianQiManager.getSuitCond(tpl);
    this.nodes.labAttr.text = linesOf(tpl.attrArr)
      .map(({ name, words }) => `${name}+${words}`)
      .join('  ');
  }
}

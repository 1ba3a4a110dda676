import { Box } from '#engine';
import { linesOf, StrTools, SysRef, Texts } from '#game';
import type { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

export interface SuitEntry {
  readonly tpl: LianQiTaoZhuangTpl;
  /** Its present level. */
  readonly now: boolean;
  readonly isAct: boolean;
}

/** A level of a suit. */
export class LianQiSuitBox extends Box<SuitEntry> {
  override set dataSource(level: SuitEntry | null) {
    super.dataSource = level;
    if (!level) return;
    const { isAct, now, tpl } = level;
    this.nodes.now.visible = now;
    this.nodes.reached.visible = isAct;
    this.nodes.labTzLv.text = StrTools.getLocalText(Texts.LEVEL, [tpl.lv]);
    this.nodes.labTzCond.text = SysRef.lianQiManager.getSuitCond(tpl);
    this.nodes.labAttr.text = linesOf(tpl.attrArr)
      .map(({ name, words }) => `${name}+${words}`)
      .join('  ');
  }
}

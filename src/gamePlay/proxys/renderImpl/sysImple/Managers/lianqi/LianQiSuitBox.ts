import { Box, Label } from '#engine';
import { linesOf, StrTools, SysRef } from '#game';
import type { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

const LEVEL = 400; // &0&级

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
    this.getChildByName('now')!.visible = now;
    this.getChildByName('reached')!.visible = isAct;
    this.getChildByName('labTzLv', Label)!.text = StrTools.getLocalText(LEVEL, [tpl.lv]);
    this.getChildByName('labTzCond', Label)!.text = SysRef.lianQiManager.getSuitCond(tpl);
    this.getChildByName('labAttr', Label)!.text = linesOf(tpl.attrArr)
      .map(({ name, words }) => `${name}+${words}`)
      .join('  ');
  }
}

/*
 * Opens for a grade and shows its artifacts together with the levels of its suit, each marked
 * against the level reached.
 */
import { SysRef, TipsBase } from '#game';
import { zhujuelianqi2UI } from '#views';
import type { SuitEntry } from './LianQiSuitBox';
import { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

/** What a grade's suit gives at each of its levels. */
export class LianQiSuitTip extends TipsBase<zhujuelianqi2UI, { readonly grade: number }> {
  constructor() {
    super(zhujuelianqi2UI);
  }

  protected override renderInfo(): void {
    const { grade } = this._info;
    const { artifacts } = SysRef.lianQiManager;
    // 0 stands for no suit yet, and then level 1 is next. With 2 reached, 1 and 2 are active and 3
    // is next.
    const reached = artifacts.getSuitByGrade(grade)?.lv ?? 0;
    const levels = LianQiTaoZhuangTpl.getlistBySign(grade);
    const { boxDesc, labTitle, listTz } = this._ui;
    labTitle.text = levels[0]?.name ?? '';
    listTz.array = artifacts.getSuitDataByGrade(grade);
    boxDesc.array = levels.map(
      (tpl): SuitEntry => ({ tpl, now: tpl.lv === reached, isAct: tpl.lv <= reached, isNext: tpl.lv === reached + 1 }),
    );
  }
}

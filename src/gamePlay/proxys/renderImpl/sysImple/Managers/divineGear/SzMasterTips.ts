/*
 * Compares the set bonus that is reached with the next one. The lowest of the pieces' highest
 * levels picks both rows from SZMasterTpl, and the labels, attribute pairs and piece cells follow
 * from them. Without a next row the panel shows that the top is reached.
 */
import type { ItemRecord } from '#game';
import { IntroPanel, linesOf, risePairs, StrTools, TipsBase } from '#game';
import { shenzhuang9UI } from '#views';
import { SZMasterTpl } from './SZMasterTpl';

const RULES = 1177; // 1. 神装全部强化到指定等级，可以激活大师加成。 2. 大师等级越高，加成越多。
const ALL_TO = 1361; // 全部强化至&0&级
const FULL = 1360; // 已达到最高大师等级

/** What four pieces give together, now and from the next level on. */
export class SzMasterTips extends TipsBase<shenzhuang9UI, { readonly equips: readonly ItemRecord[] }> {
  constructor() {
    super(shenzhuang9UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { equips } = this._info;
    // Highest levels 7, 8, 9 and 10 give 7. A piece without one counts as 0, and 99 is the
    // ceiling.
    const lowest = Math.min(99, ...equips.map(({ swhislev = 0 }) => swhislev));
    const { next, now } = SZMasterTpl.reachedBy(lowest);
    _ui.labLev.text = `${now?.lev ?? 0}级`;
    _ui.labLev2.text = next ? `${next.lev}级` : '';
    _ui.jiantouTop.visible = next !== null;
    _ui.labFull.visible = !next;
    _ui.labLevTotal.text = next ? StrTools.getLocalText(ALL_TO, [next.intenLev]) : StrTools.getLocalText(FULL);
    const shown = (row: SZMasterTpl | null) => linesOf((row?.attr ?? []).filter(({ value }) => value > 0));
    _ui.listPairs.array = risePairs(shown(now), shown(next));
    // At the top there is no next row, so the cells measure against the row already reached.
    const maxLev = (next ?? now)?.intenLev ?? 0;
    _ui.listEquip.array = equips.map((piece) => ({ piece, maxLev }));
  }
}

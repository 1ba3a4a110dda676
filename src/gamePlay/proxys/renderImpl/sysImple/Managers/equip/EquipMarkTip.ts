import type { AttrPair } from '#game';
import { onInk, StrTools, TipsBase } from '#game';
import { tips01UI } from '#views';
import { EquipMarkTpl } from './EquipMarkTpl';

const WHEN = 1560; // 点数达到[0]时，响到第[1]层

/** What an entry gives: one row of the table, or what the player has of it and what comes next. */
export class EquipMarkTip extends TipsBase<tips01UI, { readonly tpl?: EquipMarkTpl; readonly effect?: AttrPair }> {
  constructor() {
    super(tips01UI);
  }

  showIntro(tpl: EquipMarkTpl): void {
    this.open({ tpl });
  }

  showEffect(effect: AttrPair): void {
    this.open({ effect });
  }

  protected override renderInfo(): void {
    const { effect, tpl } = this._info;
    const { boxNext, labDesc, labName, labNext, labState } = this._ui;
    const [id, points] = tpl ? [tpl.id, tpl.condition] : [effect?.type ?? 0, effect?.value ?? 0];
    const active = EquipMarkTpl.getByCondition(id, points);
    const next = tpl ? null : EquipMarkTpl.getByNextLv(id, points);
    labName.text = EquipMarkTpl.nameOf(id);
    const condition = (active ?? next)?.nextDesc.replace('[0]', `${points}`) ?? '';
    labState.innerHTML = tpl ? StrTools.formatHTMLById(WHEN, [tpl.condition, tpl.lev]) : onInk(condition, 20);
    labDesc.innerHTML = onInk(active?.desc ?? '');
    labDesc.visible = active !== null;
    boxNext.visible = next !== null;
    labNext.innerHTML = onInk(next?.desc ?? '', 20);
    this.fit(labDesc);
    this.fit(labNext);
  }
}

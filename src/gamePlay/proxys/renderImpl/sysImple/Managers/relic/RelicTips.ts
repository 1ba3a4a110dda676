import { AttrType, linesOf, StrTools, Texts, TipsBase } from '#game';
import { shenqitipsUI } from '#views';
import type { ShownRelic } from './relicText';
import { skillText } from './relicText';
import { RelicSkillTpl } from './tpl/RelicSkillTpl';
import { RelicUpTpl } from './tpl/RelicUpTpl';

interface Info extends ShownRelic {
  /** As it works inside another relic. */
  readonly sub?: boolean;
}

/** Explains a relic. */
export class RelicTips extends TipsBase<shenqitipsUI, Info> {
  constructor() {
    super(shenqitipsUI);
  }

  protected override renderInfo(): void {
    const { data, sub, tpl } = this._info;
    const { _ui } = this;
    const lev = data?.lev || 1;
    _ui.labName.text = tpl.name;
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [lev]);
    _ui.imgIcon.resID = tpl.icon;
    _ui.htmlDesc.innerHTML = skillText(this._info, true, 0, sub, '#EDEEF0', 22);
    this.fit(_ui.htmlDesc);
    _ui.listAttr.array = linesOf(AttrType.getRoundAttrs(RelicUpTpl.of(tpl.id, lev)?.attrs ?? []));
    this.fit(_ui.listAttr);
    _ui.listSpAttr.array = RelicSkillTpl.gifts(tpl.id).map(({ desc, level }) => ({
      desc,
      level,
      isReached: (data?.skilllev ?? 0) >= level,
    }));
    this.fit(_ui.listSpAttr);
  }
}

/*
 * Fills a popup with the art it is given: icon, name, stars and the text of its skill. A click on
 * the panel closes it.
 */
import type { ZhuJueDaofaTpl } from '#game';
import { SkillTpl, TipsBase } from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { zhujuejiesuoUI } from '#views';
import { STARS, showStars } from './showStars';

/** Announces an art that was activated or has a new star. */
export class ZhuJueLockTip extends TipsBase<zhujuejiesuoUI, ZhuJueDaofaTpl> {
  constructor() {
    super(zhujuejiesuoUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    const { _info: art, _ui } = this;
    _ui.imgIcon.resID = art.daIcon;
    // Star 0 means newly learned; from 1 on the art has risen.
    _ui.labTitle.text = art.star ? '道法升星' : '习得道法';
    _ui.labName.text = art.daofaName;
    showStars(_ui.boxStars, art.star, STARS + 1);
    const skill = SkillTpl.queryByIDNLevel(art.skillId, art.skillLev);
    _ui.htmlSkill.innerHTML = formatHTML(skill?.effDesc ?? '', '#EDEEF0', 22);
    // The gap above the text is added twice, to leave as much below: text 60 high that starts 10
    // down makes a box of 80.
    _ui.boxWords.height = _ui.htmlSkill.textHeight + 2 * (_ui.htmlSkill.y - _ui.boxWords.y);
  }
}

/*
 * Shows the talent's present description and below it a stack of cells, one for each entry that
 * talentEntries gives. renderInfo reads the opened hero's data, returns the old cells to the pool,
 * fills new ones, and then fits the panel to the resulting height up to a limit. The cells are
 * shared through Pool under the CELL key.
 */
import { Pool } from '#engine';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { yingxiongtianfuUI } from '#views';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardTpl } from '../card/tpl/CardTpl';
import { TipsBase } from '../tips/TipsBase';
import { CardSkillTipCell } from './CardSkillTipCell';
import { talentEntries } from './talentEntries';

interface Shown {
  readonly showSkillCard: Card;
  readonly star: number;
  readonly sign: number;
}

const CELL = 'CardSkillTipCell';
const AT_ONCE = 10;
const GAP = 12;
const TALENT = 3;

/** A hero's talent: what it does now, and how it grows with the stars. */
export class CardSkillTips extends TipsBase<yingxiongtianfuUI, Shown> {
  constructor() {
    super(yingxiongtianfuUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    for (let i = 0; i < AT_ONCE; i++) Pool.give(CELL, new CardSkillTipCell());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The panel may have closed itself in renderInfo for want of a talent, so the scroll bar is
    // only reset while it is open.
    if (this.isOpen) this._ui.panelDesc.vScrollBar.value = 0;
  }

  protected override renderInfo(): void {
    const { showSkillCard: card, sign, star } = this._info;
    const skill = card.showSkills[TALENT];
    if (!skill?.baseInfo) {
      NetUtils.submitErrorInfo(['展示天赋技能时找不到第四技能', card.CardID].join('\n'));
      this.closeMe();
      return;
    }
    const { boxBody, boxTips, htmlDesc, imgNoAct, labSkillName, panelDesc, talentSkill } = this._ui;
    talentSkill.nodes.imgTalentSkill.resID = `${skill.baseInfo.resID}.png`;
    talentSkill.nodes.labTanlentSkillLev.text = `${skill.dwLevel}`;
    labSkillName.text = skill.baseInfo.name;
    htmlDesc.innerHTML = formatHTML(skill.baseInfo.effDesc, '#EDEEF0', 22);
    htmlDesc.height = Math.ceil(htmlDesc.textHeight);
    // The shown card can be a later form than the hero owns: a card of star 5 for a hero of star 3
    // shows the mark.
    imgNoAct.visible = card.Star > star;
    for (const cell of [...boxTips.children]) {
      boxTips.removeChild(cell);
      Pool.give(CELL, cell);
    }
    boxTips.y = htmlDesc.height + GAP;
    let height = 0;
    for (const entry of talentEntries(CardTpl.queryBySign(sign), star, card, CardTool.getNewCard)) {
      const cell = boxTips.addChild(Pool.take(CELL, CardSkillTipCell));
      // Data goes in first, because the setter computes the height that the next cell's position
      // depends on.
      cell.dataSource = entry;
      cell.y = height;
      height += cell.height + GAP;
    }
    boxTips.height = height;
    // As high as it needs; longer ones scroll.
    const { height: most } = panelDesc.ui;
    panelDesc.height = Math.min(Number(most), boxTips.y + height);
    // Whatever the scroll area gives up, the body gives up too: a laid-out body of 600 with an
    // area of 400 shrinks to 450 when the content needs 250. Both start values come from ui, so
    // repeated renders don't add up.
    boxBody.height = Number(boxBody.ui.height) - Number(most) + panelDesc.height;
    panelDesc.refresh();
  }
}

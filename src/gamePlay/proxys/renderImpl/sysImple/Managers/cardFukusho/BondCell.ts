/*
 * Fills a list cell with a hero's icon, its name and stars, and the name and description of the
 * skill it lends.
 */
import { Box } from '#engine';
import type { CardTpl, SkillTpl } from '#game';
import { CardTool } from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';

/** A hero, and the skill that it lends as a deputy. */
export interface Bond {
  readonly skill: SkillTpl;
  readonly card: CardTpl;
}

export class BondCell extends Box<Bond> {
  override set dataSource(bond: Bond) {
    super.dataSource = bond;
    if (!bond) return;
    const { card, skill } = bond;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    // A bond holds a hero's template, not an owned card, so the icon goes by the template's id.
    icon.dataSource = { dwBaseId: 0, dwCount: 1, cardId: card.id };
    this.nodes.labHero.text = `${card.name} · ${CardTool.starWords(card.star)}`;
    this.nodes.labSkill.text = skill.name;
    this.nodes.desc.innerHTML = formatHTML(skill.effDesc, '#5A5A5A', 20);
  }
}

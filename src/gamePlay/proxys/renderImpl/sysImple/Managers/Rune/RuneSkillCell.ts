/*
 * Fills a cell with the icon, name, level and description of one skill.
 */
import { Box } from '#engine';
import { onInk, QualityType } from '#game';
import type { SkillRoll } from './Rune';
import { skillRow } from './Rune';

/** A skill of a rune, with what it does. */
export class RuneSkillCell extends Box<SkillRoll> {
  override set dataSource(skill: SkillRoll) {
    super.dataSource = skill;
    const row = skill && skillRow(skill);
    // Without a skill or its table row the nodes keep what they showed; a row at level 3 ends its
    // name in 3级.
    if (!row) return;
    this.nodes.grid.dataSource = { baseInfo: row, act: true };
    const name = this.nodes.name;
    name.text = `${row.name} ${row.level}级`;
    name.color = QualityType.getPaleColor(row.quality);
    this.nodes.desc.innerHTML = onInk(row.effDesc, 20);
  }
}

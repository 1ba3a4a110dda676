/*
 * Shows the skill of a line, or 待选 without an icon while none is chosen. With no data at all, the
 * nodes keep what they showed last.
 */
import { Box } from '#engine';
import type { SkillTpl } from '#game';
import { QualityType } from '#game';

/** A line of a rune, and the skill chosen for it. */
export class ChosenSkillCell extends Box<{ readonly skill: SkillTpl | null }> {
  override set dataSource(line: { readonly skill: SkillTpl | null }) {
    super.dataSource = line;
    if (!line) return;
    const { skill } = line;
    const grid = this.nodes.grid;
    grid.visible = skill !== null;
    // Set only with a skill; otherwise the hidden grid keeps its last one.
    if (skill) grid.dataSource = { baseInfo: skill, act: true };
    const name = this.nodes.name;
    name.text = skill ? `${skill.name} ${skill.level}级` : '待选';
    name.color = QualityType.getDeepColor(skill?.quality ?? 0);
  }
}

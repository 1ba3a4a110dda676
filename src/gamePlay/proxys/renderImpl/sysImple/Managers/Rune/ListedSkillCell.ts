import { Box } from '#engine';
import { QualityType } from '#game';
import type { ListedSkill } from './RuneSkillPanel';

/** A skill in the list of all, with what it is good for. */
export class ListedSkillCell extends Box<ListedSkill> {
  override set dataSource(listed: ListedSkill) {
    super.dataSource = listed;
    if (!listed) return;
    const { mark, skill } = listed;
    this.nodes.grid.dataSource = { baseInfo: skill, act: true };
    const name = this.nodes.name;
    name.text = skill.name;
    name.color = QualityType.getDeepColor(skill.quality);
    this.nodes.mark.text = mark;
  }
}

import { Box, Label } from '#engine';
import { QualityType, SkillGrid } from '#game';
import type { ListedSkill } from './RuneSkillPanel';

/** A skill in the list of all, with what it is good for. */
export class ListedSkillCell extends Box<ListedSkill> {
  override set dataSource(listed: ListedSkill) {
    super.dataSource = listed;
    if (!listed) return;
    const { mark, skill } = listed;
    this.getChildByName('grid', SkillGrid)!.dataSource = { baseInfo: skill, act: true };
    const name = this.getChildByName('name', Label)!;
    name.text = skill.name;
    name.color = QualityType.getDeepColor(skill.quality);
    this.getChildByName('mark', Label)!.text = mark;
  }
}

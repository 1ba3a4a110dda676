import { Box } from '#engine';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { SkillTips } from './SkillTips';

interface Skill {
  readonly act: boolean;
  readonly baseInfo: SkillTpl;
}

/** A skill; a tap explains it. */
export class SkillIcon extends Box<Skill> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SkillTips.getMe().open(this.dataSource));
  }

  override set dataSource(skill: Skill) {
    super.dataSource = skill;
    this.nodes.icon.resID = skill ? `${skill.baseInfo.resID}.png` : '';
  }
}

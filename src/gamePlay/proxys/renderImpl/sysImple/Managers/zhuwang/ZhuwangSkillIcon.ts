/*
 * Shows a skill's picture and opens its tips on a tap. The listener is added once and reads
 * `dataSource` at the tap, so a cell that got another skill explains the current one.
 */
import { Box } from '#engine';
import type { SkillTpl } from '#game';
import { EditorImg, SkillTips } from '#game';

interface Skill {
  readonly act: boolean;
  readonly baseInfo: SkillTpl;
}

/** A skill of a lent hero; a tap explains it. */
export class ZhuwangSkillIcon extends Box<Skill> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SkillTips.getMe().open(this.dataSource!));
  }

  override set dataSource(skill: Skill) {
    super.dataSource = skill;
    this.getChildByName('icon', EditorImg)!.resID = skill ? `${skill.baseInfo.resID}.png` : '';
  }
}

/*
 * Draws a skill's icon and level, both blank without baseInfo, and opens the skill's tip on a tap.
 */
import { Box } from '#engine';
import { SkillTips } from '#game';
import type { ViewedSkill } from './viewedSkills';

/** A skill of somebody's hero; a tap explains it. */
export class CardSkillBox extends Box<ViewedSkill> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      // A skill that doesn't mention act counts as active; an empty box opens nothing.
      const { act = true, baseInfo } = this.dataSource ?? {};
      if (baseInfo) SkillTips.getMe().open({ act, baseInfo });
    });
  }

  override set dataSource(skill: ViewedSkill) {
    super.dataSource = skill;
    this.nodes.icon.resID = skill?.baseInfo ? `${skill.baseInfo.resID}.png` : '';
    this.nodes.level.text = skill?.baseInfo ? `${skill.dwLevel}` : '';
  }
}

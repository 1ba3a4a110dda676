/*
 * Shows a skill on offer; ticking it makes it the window's choice, and tapping its icon opens the
 * details.
 */
import { Box } from '#engine';
import type { QueryTools } from '#game';
import { SkillTips, SysRef } from '#game';

type SkillEntry = ReturnType<typeof QueryTools.readSkillTemplate>;

/** A skill to choose. */
export class OverLordSelectSkillCell extends Box<SkillEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.checkMask.on('click', this, () => {
      // Going through the setter refreshes the list, so the former choice loses its tick.
      SysRef.overlordSelectSkill.skillId = this.dataSource!.dwBaseId;
    });
    this.nodes.imgSkill.on('click', this, () => SkillTips.getMe().open(this.dataSource!));
  }

  override set dataSource(skill: SkillEntry | null) {
    super.dataSource = skill;
    if (!skill) return;
    this.nodes.imgSkill.resID = `${skill.baseInfo?.resID}.png`;
    this.nodes.name.text = skill.baseInfo?.name ?? '';
    this.nodes.checkMask.selected = skill.dwBaseId === SysRef.overlordSelectSkill.skillId;
  }

  /**
   * Overriding the setter alone would hide the inherited getter, and the click handlers would read
   * undefined.
   */
  override get dataSource(): SkillEntry | null {
    return super.dataSource;
  }
}

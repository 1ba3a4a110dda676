import { Box, CheckBox, Label } from '#engine';
import type { QueryTools } from '#game';
import { EditorImg, SkillTips, SysRef } from '#game';

type SkillEntry = ReturnType<typeof QueryTools.readSkillTemplate>;

/** A skill to choose. */
export class OverLordSelectSkillCell extends Box<SkillEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('checkMask')!.on('click', this, () => {
      SysRef.overlordSelectSkill.skillId = this.dataSource!.dwBaseId;
    });
    this.getChildByName('imgSkill')!.on('click', this, () => SkillTips.getMe().open(this.dataSource!));
  }

  override set dataSource(skill: SkillEntry | null) {
    super.dataSource = skill;
    if (!skill) return;
    this.getChildByName('imgSkill', EditorImg)!.resID = `${skill.baseInfo?.resID}.png`;
    this.getChildByName('name', Label)!.text = skill.baseInfo?.name ?? '';
    this.getChildByName('checkMask', CheckBox)!.selected = skill.dwBaseId === SysRef.overlordSelectSkill.skillId;
  }

  override get dataSource(): SkillEntry | null {
    return super.dataSource;
  }
}

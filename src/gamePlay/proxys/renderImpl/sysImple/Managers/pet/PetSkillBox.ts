/*
 * Shows a pet's skill with its icon, skin, coloured type name and, where the layout has a place
 * for it, its level. Both the icon and the tip that a tap opens get the skill's id and level from
 * entryOf.
 */
import { Box } from '#engine';
import { QueryTools, SkillTips, SkillTpl, ViewSwitcher } from '#game';
import type { ShownPetSkill } from './petSkills';

/** A skill of a pet. A tap explains it. */
export class PetSkillBox extends Box<ShownPetSkill> {
  override set dataSource(skill: ShownPetSkill | null) {
    super.dataSource = skill;
    if (!skill) return;
    const { dwBaseId, dwLevel } = entryOf(skill);
    this.nodes.icon.resID = `${SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.resID}.png`;
    this.nodes.boxDi.getComponent(ViewSwitcher)?.changeView(skill.skin);
    const name = this.nodes.name;
    Object.assign(name, { text: skill.typeName, color: skill.color });
    const level = this.nodes.level;
    if (level) level.text = `${dwLevel}`;
  }
  override get dataSource(): ShownPetSkill | null {
    return super.dataSource;
  }

  override onTap(): void {
    if (this.dataSource)
      SkillTips.getMe().open({ ...QueryTools.readSkillTemplate(entryOf(this.dataSource)), act: true });
  }
}

function entryOf({ data }: ShownPetSkill): { dwBaseId: number; dwLevel: number } {
  // The text is split at '_': '1203_4' gives id 1203 at level 4, and '1203' alone means level 1.
  const [dwBaseId, dwLevel = 1] = data.split('_').map(Number);
  return { dwBaseId, dwLevel };
}

/*
 * Shows one super skill with its share of the choices. Setting dataSource reads the skill's
 * template at a fixed level and keeps it, so that a click can open the tips without reading it
 * again.
 */
import { Box } from '#engine';
import { QueryTools, SkillTips } from '#game';
import type { SkillShare } from './superSkills';

/** Skills are shown as they are here. */
const LEVEL = 4;

/** A super skill, and how many chose it. */
export class ListSkillBox extends Box<SkillShare> {
  /**
   * Null until the first share arrives; a click before that does nothing.
   */
  private _skill: ReturnType<typeof readSkill> | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this._skill && SkillTips.getMe().open(this._skill));
  }

  override set dataSource(share: SkillShare | null) {
    super.dataSource = share;
    if (!share) return;
    this._skill = readSkill(share.skillID);
    const { baseInfo } = this._skill;
    // An id without a template leaves icon and name blank, but the share still shows.
    this.nodes.imgskill.resID = baseInfo ? `${baseInfo.resID}.png` : '';
    this.nodes.skillName.text = baseInfo?.name ?? '';
    this.nodes.labelUse.text = share.labUse;
  }
}

const readSkill = (dwBaseId: number) => QueryTools.readSkillTemplate({ dwBaseId, dwLevel: LEVEL });

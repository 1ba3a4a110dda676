/*
 * Fills a skill cell with icon, level and name from the skill's baseInfo each time dataSource is
 * set. The tap listener is attached once, in onAwake, so new data never adds another.
 */
import type { Label } from '#engine';
import { Box } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { ShownSkill } from '../tips/SkillTips';
import { SkillTips } from '../tips/SkillTips';

/** A skill's icon, grey until the hero has it. A tap explains it. */
export class SkillGrid extends Box<ShownSkill> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.icon.on('click', this, () => SkillTips.getMe().open(this.dataSource));
  }

  override set dataSource(skill: ShownSkill) {
    super.dataSource = skill;
    // The empty object stands in for a null skill, so destructuring does not throw and the next
    // check ends the setter.
    const { act, baseInfo } = skill ?? {};
    if (!baseInfo) return;
    const icon = this.nodes.icon;
    if (icon) icon.skin = ResUrls.getMe().getFullResUrl('icon', `${baseInfo.resID}.png`) ?? '';
    const parts: SkillGrid['nodes'] & { readonly level?: Label } = this.nodes;
    setTexts(parts, { level: baseInfo.level, name: baseInfo.name });
    this.gray = !act;
  }
}

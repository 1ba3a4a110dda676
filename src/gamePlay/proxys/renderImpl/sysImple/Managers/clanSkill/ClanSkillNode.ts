import { Box } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { SkillState } from './ClanSkillManager';

/** An attribute or a skill: grey until the player has it. */
export class ClanSkillNode extends Box<SkillState> {
  override set dataSource(state: SkillState) {
    super.dataSource = state;
    if (!state) return;
    const { gray, lev, tpl } = state;
    const icon = this.nodes.icon;
    icon.skin = ResUrls.getMe().getFullResUrl('icon', `${tpl.pic.split('|')[0]}.png`) ?? '';
    icon.gray = gray;
    icon.alpha = gray ? 0.6 : 1;
    this.nodes.name.text = tpl.desc.split('·').at(-1)!;
    const level = this.nodes.num;
    if (level) level.text = lev ? `${lev}级` : '未学';
  }
}

import { Box } from '#engine';
import { setVisible } from '#game';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { SkillState } from './ClanSkillManager';

/** A base step in the sky: it burns, comes next, or is only guessed at. */
export class ClanSkillStar extends Box<SkillState> {
  override set dataSource(state: SkillState) {
    super.dataSource = state;
    if (!state) return;
    const { gray, isNext = false, tpl } = state;
    const { icon, name } = this.nodes;
    setVisible(this.nodes, { lit: !gray, next: isNext, far: gray && !isNext, icon: !gray || isNext });
    icon.skin = ResUrls.getMe().getFullResUrl('icon', `${tpl.pic.split('|')[0]}.png`) ?? '';
    // "第3层·气血" stands on its floor already.
    name.text = !gray || isNext ? tpl.desc.split('·').at(-1)! : '';
  }
}

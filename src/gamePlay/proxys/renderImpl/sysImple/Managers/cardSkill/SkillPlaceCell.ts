import { Box } from '#engine';
import type { SkillPlace } from './skillPlaces';
import { wordsOf } from './skillPlaces';

/** A place for a skill: what is learned there, or when it opens. */
export class SkillPlaceCell extends Box<SkillPlace> {
  override set dataSource(place: SkillPlace) {
    super.dataSource = place;
    if (!place) return;
    const { closed, dot, skill } = place;
    this.nodes.lock.visible = closed !== '';
    this.nodes.dot.visible = dot;
    this.nodes.plus.visible = !closed && !skill;
    const icon = this.nodes.icon;
    icon.visible = !!skill;
    if (skill) icon.resID = `${wordsOf(skill).resID}.png`;
    this.nodes.level.text = skill ? `${skill.lev}` : '';
  }
}

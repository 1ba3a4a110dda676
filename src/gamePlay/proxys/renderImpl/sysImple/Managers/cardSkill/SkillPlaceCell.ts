import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import type { SkillPlace } from './skillPlaces';
import { wordsOf } from './skillPlaces';

/** A place for a skill: what is learned there, or when it opens. */
export class SkillPlaceCell extends Box<SkillPlace> {
  override set dataSource(place: SkillPlace) {
    super.dataSource = place;
    if (!place) return;
    const { closed, skill } = place;
    this.getChildByName('lock')!.visible = closed !== '';
    this.getChildByName('plus')!.visible = !closed && !skill;
    const icon = this.getChildByName('icon', EditorImg)!;
    icon.visible = !!skill;
    if (skill) icon.resID = `${wordsOf(skill).resID}.png`;
    this.getChildByName('level', Label)!.text = skill ? `${skill.lev}` : '';
  }
}

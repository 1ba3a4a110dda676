import { Box, Label } from '#engine';
import { EditorImg, SkillTpl } from '#game';
import type { Constellation } from '../consTypes';
import type { PetConstellationBox } from './PetConstellationBox';

/** Heads a panel about a constellation. */
export class PetConsDowInfoBox extends Box<Constellation> {
  override set dataSource(shown: Constellation | null) {
    super.dataSource = shown;
    if (!shown) return;
    const { lv, name, skill } = shown;
    (this.getChildByName('boxXingxiu') as PetConstellationBox).dataSource = shown;
    const [first] = skill;
    const row = first && SkillTpl.queryByIDNLevel(first.type, first.value);
    this.getChildByName('iconSkill', EditorImg)!.resID = row ? `${row.resID}.png` : '';
    this.getChildByName('dowName', Label)!.text = name;
    this.getChildByName('lev', Label)!.text = `${lv}星`;
  }
}

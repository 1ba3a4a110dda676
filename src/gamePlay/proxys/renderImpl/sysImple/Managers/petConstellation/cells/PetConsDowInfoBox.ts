/*
 * Shows a constellation's box, name and star, and the icon of the first of its skills.
 */
import { Box } from '#engine';
import { SkillTpl } from '#game';
import type { Constellation } from '../consTypes';

/** Heads a panel about a constellation. */
export class PetConsDowInfoBox extends Box<Constellation> {
  override set dataSource(shown: Constellation | null) {
    super.dataSource = shown;
    if (!shown) return;
    const { lv, name, skill } = shown;
    this.nodes.boxXingxiu.dataSource = shown;
    const [first] = skill;
    // `first` is undefined for an empty skill list, and then no row is looked up.
    const row = first && SkillTpl.queryByIDNLevel(first.type, first.value);
    this.nodes.iconSkill.resID = row ? `${row.resID}.png` : '';
    this.nodes.dowName.text = name;
    this.nodes.lev.text = `${lv}星`;
  }
}

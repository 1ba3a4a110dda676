/*
 * Shows the effect text of one star of a constellation, coloured by whether the player has passed,
 * reached or not yet reached that star. Its height follows the text.
 */
import { Box } from '#engine';
import { StrTools } from '#game';

export interface ConsSkill {
  /** From 0 on. */
  readonly star: number;
  readonly effDesc: string;
  /** The constellation has this star now. */
  readonly now: boolean;
  readonly sign: number;
  readonly isActivated: boolean;
  readonly maxStar: number;
  readonly currLv: number;
}

const PASSED = '242424';
const NOW = '3BBF98';
const AHEAD = '969696';
/**
 * Matches the opening of a colour mark, as in `{c:ff0000 `, so the colour can be swapped and the
 * marked text kept.
 */
const COLOUR_MARK = /\{c:\w+ /g;
const FOOT = 10;

/** What a constellation does at one of its stars. */
export class PetConsSkillTipBox extends Box<ConsSkill> {
  override set dataSource(skill: ConsSkill | null) {
    super.dataSource = skill;
    if (!skill) return;
    const { currLv, effDesc, isActivated, maxStar, now, star } = skill;
    const stars = this.nodes.listStar;
    stars.onRender(this, (each, i) => {
      each.nodes.lit.visible = i <= star;
    });
    stars.array = Array.from({ length: maxStar }, (_, i) => i);
    this.nodes.now.visible = isActivated && now;
    // `star` counts from 0 and `currLv` from 1: at `currLv` 3, star 1 is passed, star 2 is the
    // present one and star 3 lies ahead.
    const colour = !isActivated || star + 1 > currLv ? AHEAD : star + 1 === currLv ? NOW : PASSED;
    const title = this.nodes.title;
    title.innerHTML = StrTools.formatHTML(effDesc.replace(COLOUR_MARK, `{c:${colour} `), `#${colour}`, title.fontSize);
    // Read after the text is set, since the height depends on it.
    const bottom = title.y + title.textHeight + FOOT;
    this.nodes.imgBg.height = bottom;
    this.height = bottom;
  }
}

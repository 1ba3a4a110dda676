/*
 * Draws one skill of a list with its icon, coloured name, attributes and chosen mark. Setting
 * `dataSource` fills the nodes, and `onTap` only calls the entry's `toggle`: the choice itself is
 * kept by whoever supplies the entries, and `isChosen` is read again when an entry is set.
 */
import { Box } from '#engine';
import type { SkillTpl } from '#game';
import { AttrType, linesOf, QualityType } from '#game';

/** A skill that can be chosen. */
interface SelectableSkill {
  readonly skill: SkillTpl;
  readonly isChosen: boolean;
  toggle(): void;
}

const attrWords = ({ attrs }: SkillTpl): string =>
  linesOf(AttrType.splitAsPair(attrs))
    .map(({ name, words }) => `${name} +${words}`)
    .join('  ');

/** A tap on its icon explains the skill, one beside it chooses it. */
export class SelectRuneBox extends Box<SelectableSkill> {
  override get dataSource(): SelectableSkill | null {
    return super.dataSource;
  }
  override set dataSource(entry: SelectableSkill | null) {
    super.dataSource = entry;
    // An emptied box keeps its last texts, but a tap on it does nothing, because `onTap` finds no
    // entry.
    if (!entry) return;
    const { isChosen, skill } = entry;
    this.nodes.grid.dataSource = { baseInfo: skill, act: true };
    const name = this.nodes.name;
    name.text = skill.name;
    name.color = QualityType.getDeepColor(skill.quality);
    this.nodes.words.text = attrWords(skill);
    this.nodes.chosen.visible = isChosen;
  }

  override onTap(): void {
    this.dataSource?.toggle();
  }
}

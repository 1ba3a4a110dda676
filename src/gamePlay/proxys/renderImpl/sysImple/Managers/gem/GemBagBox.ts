import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { AttrType, QualityType, SkillTips, SkillTpl, StrTools } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { GemEntry } from './GemEntry';
import { gemPower } from './GemEntry';
import { GemTips } from './GemTips';

/** Whoever keeps what is chosen. */
export interface GemPicker {
  readonly isEnough: boolean;
  isInUpArr(gem: GemEntry): boolean;
  /** Takes it in or out; false when there is no room. */
  setInUpArr(gem: GemEntry): boolean;
}

interface Choosable {
  /** Alike ones. */
  readonly pile: readonly GemEntry[];
  readonly picker: GemPicker;
}

/** Gems that can be chosen, with all that one of them gives: each tap takes one more, and the next after the last puts all back. */
export class GemBagBox extends Box<Choosable> {
  override get dataSource(): Choosable {
    return super.dataSource as Choosable;
  }
  override set dataSource(row: Choosable) {
    super.dataSource = row;
    if (!row) return;
    const { data, tpl } = row.pile[0];
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { ...data, dwCount: 1 };
    this.nodes.labName.text = tpl.name;
    this.nodes.labScore.text = `评分 ${groupDigits(gemPower(tpl))}`;
    const attrs = AttrType.filterAttrName(AttrType.combineAttrs([], tpl.allAttrs));
    this.nodes.labAttr.text = attrs
      .map(({ type, value }) => `${AttrType.toName(type, false)} ${AttrType.toStr(type, value)}`)
      .join('  ');
    const { _skill: skill } = this;
    this.nodes.labSkill.innerHTML = skill
      ? StrTools.formatHTML(`{c:${QualityType.getDeepColor(skill.quality)} [${skill.name}]}`, '#242424', 20)
      : '';
    this._showChosen();
  }

  override onTap({ target }: PointerInput): void {
    const { _skill: skill } = this;
    const { data } = this.dataSource.pile[0];
    if (target === this.nodes.ctn) GemTips.getMe().open(data, null, false);
    else if (target === this.nodes.labSkill && skill) SkillTips.getMe().open({ baseInfo: skill, act: true });
    else this.change();
  }

  change(): void {
    const { picker, pile } = this.dataSource;
    const { _taken: taken } = this;
    const next = pile.find((gem) => !taken.includes(gem));
    if (next && !(picker.isEnough && taken.length)) picker.setInUpArr(next);
    else for (const gem of taken) picker.setInUpArr(gem);
    this._showChosen();
  }

  private get _taken(): readonly GemEntry[] {
    const { picker, pile } = this.dataSource;
    return pile.filter((gem) => picker.isInUpArr(gem));
  }

  private _showChosen(): void {
    const { length: taken } = this._taken;
    const { length: held } = this.dataSource.pile;
    this.nodes.chosen.visible = taken > 0;
    this.nodes.labTaken.text = held > 1 ? `${taken}/${held}` : '';
  }

  private get _skill(): SkillTpl | null {
    const [skill] = this.dataSource.pile[0].tpl.skill;
    return skill ? SkillTpl.queryByIDNLevel(skill.dwBaseId, skill.dwLevel) : null;
  }
}

import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { AttrType, QualityType, SkillTips, SkillTpl, StrTools } from '#game';
import type { GemEntry } from './GemEntry';
import { gemPower } from './GemEntry';
import { GemTips } from './GemTips';

/** Whoever keeps what is chosen. */
export interface GemPicker {
  isInUpArr(gem: GemEntry): boolean;
  /** Takes it in or out; false when there is no room. */
  setInUpArr(gem: GemEntry): boolean;
}

interface Choosable {
  readonly gem: GemEntry;
  readonly picker: GemPicker;
}

/** A gem that can be chosen, with all that it gives. */
export class GemBagBox extends Box<Choosable> {
  override get dataSource(): Choosable {
    return super.dataSource as Choosable;
  }
  override set dataSource(row: Choosable) {
    super.dataSource = row;
    if (!row) return;
    const { gem, picker } = row;
    const { data, tpl } = gem;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { ...data, dwCount: 1 };
    this.nodes.labName.text = tpl.name;
    this.nodes.labScore.text = `评分 ${Math.round(gemPower(tpl)).toLocaleString('en-US')}`;
    const attrs = AttrType.filterAttrName(AttrType.combineAttrs([], tpl.allAttrs));
    this.nodes.labAttr.text = attrs
      .map(({ type, value }) => `${AttrType.toName(type, false)} ${AttrType.toStr(type, value)}`)
      .join('  ');
    const { _skill: skill } = this;
    this.nodes.labSkill.innerHTML = skill
      ? StrTools.formatHTML(`{c:${QualityType.getDeepColor(skill.quality)} [${skill.name}]}`, '#242424', 20)
      : '';
    this.nodes.chosen.visible = picker.isInUpArr(gem);
  }

  override onTap({ target }: PointerInput): void {
    const { _skill: skill } = this;
    const { data } = this.dataSource.gem;
    if (target.name === 'ctn') GemTips.getMe().open(data, null, false);
    else if (target.name === 'labSkill' && skill) SkillTips.getMe().open({ baseInfo: skill, act: true });
    else this.change();
  }

  change(): void {
    const { gem, picker } = this.dataSource;
    if (picker.setInUpArr(gem)) this.nodes.chosen.visible = picker.isInUpArr(gem);
  }

  private get _skill(): SkillTpl | null {
    const [skill] = this.dataSource.gem.tpl.skill;
    return skill ? SkillTpl.queryByIDNLevel(skill.dwBaseId, skill.dwLevel) : null;
  }
}

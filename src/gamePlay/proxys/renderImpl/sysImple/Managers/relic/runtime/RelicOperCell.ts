import { StrTools, TakenRow, Texts } from '#game';
import type { RelicChoice } from '../RelicOperPanel';
import { RelicTips } from '../RelicTips';
import { skillText } from '../relicText';

const TAKE = 960; // 装备
const INACTIVE = 962; // 未激活

/** A relic that a line-up can take along. */
export class RelicOperCell extends TakenRow<RelicChoice> {
  protected override getName(): string {
    return this.dataSource!.tpl.name;
  }
  protected override getLev(): string {
    const { acted, data } = this.dataSource!;
    return acted && data ? StrTools.getLocalText(Texts.LEVEL, [data.lev]) : '';
  }
  protected override getSkill(entry: RelicChoice): string {
    return skillText(entry, true, 1, false, '#5A5A5A', 20);
  }

  protected override render({ acted, isEquiped, leftEquip, teamEquip, tpl }: RelicChoice): void {
    this.nodes.icon.resID = tpl.icon;
    const act = this.nodes.act;
    act.visible = !isEquiped;
    act.disabled = !acted;
    act.label = StrTools.getLocalText(acted ? TAKE : INACTIVE);
    this.nodes.drop.visible = isEquiped;
    const owner = teamEquip || leftEquip;
    this.nodes.team.text = owner ? `${StrTools.num2Char(owner)}队` : '';
  }

  protected override onActClick(): void {
    const { fmtType, teamEquip, tpl } = this.dataSource!;
    this.dataSource!.take?.(fmtType, tpl.id, teamEquip);
  }
  protected override onDropClick(): void {
    this.dataSource!.take?.(this.dataSource!.fmtType, 0, 0);
  }
  protected override onTipClick(): void {
    RelicTips.getMe().open(this.dataSource!);
  }
}

import { Box, Button, Label, RichText } from '#engine';
import { EditorImg, StrTools } from '#game';
import type { RelicChoice } from '../RelicOperPanel';
import { RelicTips } from '../RelicTips';
import { skillText } from '../relicText';

const [LEVEL, TAKE, INACTIVE] = [400, 960, 962];

/** A row of a picker: who it is, what it does, and buttons to take it along or leave it behind. */
export class RelicOperCell<E = RelicChoice> extends Box<E> {
  protected static readonly LINE_H = 30;

  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('act')?.on('click', this, this.onActClick);
    this.getChildByName('drop')?.on('click', this, this.onDropClick);
    this.getChildByName('tip')?.on('click', this, this.onTipClick);
  }

  override get dataSource(): E | null {
    return super.dataSource;
  }
  override set dataSource(entry: E | null) {
    super.dataSource = entry;
    if (!entry) return;
    this.getChildByName('labName', Label)!.text = this.getName();
    this.getChildByName('labLev', Label)!.text = this.getLev();
    const desc = this.getChildByName('pDesc')!.getChildByName('desc', RichText)!;
    desc.leading = RelicOperCell.LINE_H - desc.fontSize;
    desc.innerHTML = this.getSkill(entry);
    this.render(entry);
  }

  protected getName(): string {
    return this._choice.tpl.name;
  }
  protected getLev(): string {
    const { acted, data } = this._choice;
    return acted && data ? StrTools.getLocalText(LEVEL, [data.lev]) : '';
  }
  protected getSkill(_entry: E): string {
    return skillText(this._choice, true, 1, false, '#5A5A5A', 20);
  }

  /** Its picture, and which buttons it offers. */
  protected render(_entry: E): void {
    const { acted, isEquiped, leftEquip, teamEquip, tpl } = this._choice;
    this.getChildByName('icon', EditorImg)!.resID = tpl.icon;
    const act = this.getChildByName('act', Button)!;
    act.visible = !isEquiped;
    act.disabled = !acted;
    act.label = StrTools.getLocalText(acted ? TAKE : INACTIVE);
    this.getChildByName('drop')!.visible = isEquiped;
    const owner = teamEquip || leftEquip;
    this.getChildByName('team', Label)!.text = owner ? `${StrTools.num2Char(owner)}队` : '';
  }

  protected onActClick(): void {
    const { fmtType, teamEquip, tpl } = this._choice;
    this._choice.take?.(fmtType, tpl.id, teamEquip);
  }
  protected onDropClick(): void {
    this._choice.take?.(this._choice.fmtType, 0, 0);
  }
  protected onTipClick(): void {
    RelicTips.getMe().open(this._choice);
  }

  /** Subclasses with other data answer for themselves. */
  private get _choice(): RelicChoice {
    return this.dataSource as unknown as RelicChoice;
  }
}

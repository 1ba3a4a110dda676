/*
 * Fills a row of BeautyOperPanel with a beauty's name, favour level and skill, and turns its
 * buttons into the panel's take. Who holds the place gets the button to leave it, the others the
 * one to enter.
 */
import { SkillTips, SkillTpl, StrTools, SysRef, TakenRow, Texts } from '#game';
import type { BeautyChoice } from '../BeautyOperPanel';
import { BeautyOperPanel } from '../BeautyOperPanel';

/** A beauty who can take a place in a plan. */
export class BeautyOperCell extends TakenRow<BeautyChoice> {
  protected override getName(): string {
    const { lev, name } = this.dataSource!;
    return `${name}·Lv${lev}`;
  }
  /**
   * Blank, because getName already puts the level after the name.
   */
  protected override getLev(): string {
    return '';
  }
  protected override getSkill({ id }: BeautyChoice): string {
    return SysRef.beautyManager.skillTextOf(id, '#5A5A5A', 20);
  }

  protected override render({ fighting, qHead }: BeautyChoice): void {
    this.nodes.icon.resID = qHead;
    this.nodes.team.text = '';
    const { act, drop } = this.nodes;
    act.visible = !fighting;
    act.label = StrTools.getLocalText(Texts.PUT_IN);
    drop.visible = fighting;
    drop.label = StrTools.getLocalText(Texts.TAKE_OFF);
  }

  protected override onActClick(): void {
    BeautyOperPanel.getMe().take(this.dataSource!.id);
  }
  protected override onDropClick(): void {
    // 0 stands for nobody, so this empties the place.
    BeautyOperPanel.getMe().take(0);
  }
  protected override onTipClick(): void {
    const { skill, skillLev } = this.dataSource!;
    // Shows the skill at the level she has now, as noted when the panel opened.
    SkillTips.getMe().open({ baseInfo: SkillTpl.queryByIDNLevel(skill, skillLev), act: true });
  }
}

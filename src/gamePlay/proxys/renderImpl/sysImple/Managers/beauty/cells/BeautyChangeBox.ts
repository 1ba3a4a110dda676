/*
 * Shows one plan in the list of BeautyChangePanel, with its number, its three heads and a button.
 * The line-up itself is changed by the man that comes with the data: the button calls its
 * setBeauty and closes the panel.
 */
import { Box } from '#engine';
import { SendMsgTools, SkillTips, StrTools, SysRef, Texts } from '#game';
import type { PlanChoice } from '../BeautyChangePanel';
import { BeautyChangePanel } from '../BeautyChangePanel';

const EMPTY = 757; // 该方案还没有佳人
const PLAN = 2493; // 方案&0&
const NONE = -1;

/** A plan that a line-up can go by. */
export class BeautyChangeBox extends Box<PlanChoice> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._take);
    for (const [i, head] of this._heads.entries()) head.on('click', this, () => this._explain(i));
  }

  /**
   * Declared again beside the setter, because a setter alone would make reads undefined, and the
   * click handlers read it.
   */
  override get dataSource(): PlanChoice | null {
    return super.dataSource;
  }
  override set dataSource(plan: PlanChoice | null) {
    super.dataSource = plan;
    if (!plan) return;
    this.nodes.labNum.text = StrTools.getLocalText(PLAN, [plan.index + 1]);
    this.nodes.btnOper.label = StrTools.getLocalText(plan.equip ? Texts.TAKE_OFF : Texts.PUT_IN);
    for (const [i, head] of this._heads.entries()) {
      // An empty place gives 0, for which the question mark picture stands in.
      const tpl = SysRef.beautyManager.getTpl(plan.beautys[i] ?? 0);
      const icon = head.nodes.icon;
      icon.codeUI = !tpl;
      icon.resID = tpl?.qHead ?? 'img_wenhao1.png';
    }
  }

  private get _heads() {
    const { head0, head1, head2 } = this.nodes;
    return [head0, head1, head2];
  }

  private _explain(place: number): void {
    const baseInfo = SysRef.beautyManager.skillOf(this.dataSource!.beautys[place] ?? 0);
    if (baseInfo) SkillTips.getMe().open({ baseInfo, act: true });
  }

  private _take(): void {
    const { equip, fmtType, hasBeauty, index, man } = this.dataSource!;
    // An empty plan can't be put in, but one already in use can still be taken off.
    if (!equip && !hasBeauty) {
      SendMsgTools.messageLocalText(EMPTY);
      return;
    }
    man.setBeauty(fmtType, equip ? NONE : index);
    BeautyChangePanel.getMe().closeMe();
  }
}

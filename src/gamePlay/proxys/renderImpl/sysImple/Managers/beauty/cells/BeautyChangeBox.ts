import { Box } from '#engine';
import { EditorImg, SendMsgTools, SkillTips, StrTools, SysRef, Texts } from '#game';
import type { PlanChoice } from '../BeautyChangePanel';
import { BeautyChangePanel } from '../BeautyChangePanel';
import { PLACES } from '../beautyRules';

const EMPTY = 757; // 该方案还没有佳人
const TAKE = 772; // 上阵
const PLAN = 2493; // 方案&0&
const NONE = -1;

/** A plan that a line-up can go by. */
export class BeautyChangeBox extends Box<PlanChoice> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._take);
    for (let i = 0; i < PLACES; i++) this._head(i).on('click', this, () => this._explain(i));
  }

  override get dataSource(): PlanChoice | null {
    return super.dataSource;
  }
  override set dataSource(plan: PlanChoice | null) {
    super.dataSource = plan;
    if (!plan) return;
    this.nodes.labNum.text = StrTools.getLocalText(PLAN, [plan.index + 1]);
    this.nodes.btnOper.label = StrTools.getLocalText(plan.equip ? Texts.TAKE_OFF : TAKE);
    for (let i = 0; i < PLACES; i++) {
      const tpl = SysRef.beautyManager.getTpl(plan.beautys[i] ?? 0);
      const icon = this._head(i).getChildByName('icon', EditorImg)!;
      icon.codeUI = !tpl;
      icon.resID = tpl?.qHead ?? 'img_wenhao1.png';
    }
  }

  private _head(index: number): Box {
    return this.getChildByName(`head${index}`, Box)!;
  }

  private _explain(place: number): void {
    const baseInfo = SysRef.beautyManager.skillOf(this.dataSource!.beautys[place] ?? 0);
    if (baseInfo) SkillTips.getMe().open({ baseInfo, act: true });
  }

  private _take(): void {
    const { equip, fmtType, hasBeauty, index, man } = this.dataSource!;
    if (!equip && !hasBeauty) {
      SendMsgTools.messageLocalText(EMPTY);
      return;
    }
    man.setBeauty(fmtType, equip ? NONE : index);
    BeautyChangePanel.getMe().closeMe();
  }
}

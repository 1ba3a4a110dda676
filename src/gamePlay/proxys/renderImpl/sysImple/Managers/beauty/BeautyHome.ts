/*
 * Shows the beauty selected in BeautyManager: her tasks until she is a friend, then her favour,
 * skill and bonus with the buttons that raise them. It keeps no state of its own. Clicks either
 * change the shared beautyId or send 2.136, and beautyChanged, raised by a new selection or by
 * notice 66.1, draws the open page again.
 */
import type { Button, Label, ProgressBar } from '#engine';
import type { CostHtml } from '#game';
import { ManagerBase, SkillTips, SysRef } from '#game';
import { meiren1UI } from '#views';
import { BeautyGiftPanel } from './BeautyGiftPanel';
import { BeautyOper, Growth } from './beautyRules';
import { tasksOf } from './beautyTasks';
import type { BeautyTask } from './cells/BeautyTaskBox';
import { BeautyTpl } from './tpl/BeautyTpl';
import { BeautyYcTpl } from './tpl/BeautyYcTpl';

const OUTINGS = 2;

/** The court where a beauty is won and grows. */
export class BeautyHome extends ManagerBase<meiren1UI> {
  constructor() {
    super(meiren1UI);
  }

  protected override initManager(): void {
    this.followOpen({ beautyChanged: this._render });
  }

  /**
   * BeautyManager.checkTip asks this for every beauty, also while the page is closed, so it must
   * not touch the UI. Without a template or a server record there are no tasks.
   */
  tasksOf(id: number): readonly BeautyTask[] {
    const { beautyManager } = SysRef;
    const tpl = beautyManager.getTpl(id);
    const info = beautyManager.dataOf(id);
    return tpl && info ? tasksOf(tpl, info) : [];
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const { beautyManager } = SysRef;
    // Builds a handler for one track; the beauty is read at the click, so the handler stays right
    // when the selection changes.
    const grow = (parm2: number) => (): void =>
      this.sendRpcNotice('2.136', { theoptype: BeautyOper.GROW, parm1: beautyManager.beautyId, parm2 });
    _ui.listBeauty.on('select', this, (index: number) => {
      const tpl = BeautyTpl.all()[index];
      // Setting selectedIndex in _render may raise this event again; the setter ignores an
      // unchanged id, which keeps that from going round in circles.
      if (tpl) beautyManager.beautyId = tpl.id;
    });
    _ui.btnInfo.on('click', this, () =>
      SkillTips.getMe().open({ baseInfo: beautyManager.skillOf(beautyManager.beautyId), act: true }),
    );
    _ui.btnSpot.on('click', this, () => beautyManager.openTab(OUTINGS));
    _ui.btnGift.on('click', this, () =>
      BeautyGiftPanel.getMe().showMe(this._tpl.likeItem.dwBaseId, (items) =>
        this.sendRpcNotice('2.136', { theoptype: BeautyOper.GIVE, parm1: beautyManager.beautyId, items: [...items] }),
      ),
    );
    _ui.btnSkill.on('click', this, grow(Growth.SKILL));
    _ui.btnBonus.on('click', this, grow(Growth.BONUS));
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _tpl(): BeautyTpl {
    // The setter of beautyId refuses ids without a template, so the lookup holds as long as the
    // table has the initial id 1.
    return SysRef.beautyManager.getTpl(SysRef.beautyManager.beautyId)!;
  }

  private _render(): void {
    const { _tpl: tpl, _ui } = this;
    const { beautyManager } = SysRef;
    const all = BeautyTpl.all();
    // A level of -1 marks a beauty who is not a friend yet; the tip shows that one of her tasks
    // can be claimed.
    _ui.listBeauty.array = all.map((each) => ({
      tpl: each,
      lev: beautyManager.isFriend(each.id) ? beautyManager.getBeautyHgLev(each.id) : -1,
      tip: this.tasksOf(each.id).some(({ canGet }) => canGet),
    }));
    // The index is found by identity, so all() must give the same object that getTpl found.
    _ui.listBeauty.selectedIndex = all.indexOf(tpl);
    _ui.imgFigure.resID = `tall_${tpl.model}.webp`;
    _ui.labName.text = tpl.name;
    const skill = beautyManager.skillOf(tpl.id);
    _ui.imgSkill.resID = `${skill?.resID}.png`;
    _ui.labArt.text = skill?.name ?? '';
    const isFriend = beautyManager.isFriend(tpl.id);
    _ui.boxGrow.visible = _ui.btnSpot.visible = isFriend;
    _ui.boxTasks.visible = !isFriend;
    if (isFriend) this._renderGrowth(tpl.id);
    else _ui.listTask.array = this.tasksOf(tpl.id);
  }

  private _renderGrowth(id: number): void {
    const { _ui } = this;
    const { beautyManager } = SysRef;
    const favour = beautyManager.stepOf(id, Growth.FAVOUR);
    _ui.labFavour.text = `好感${favour.lev}级`;
    // The limit is asked of the selected beauty, not of the id passed in; they agree because
    // _render passes the selection.
    _ui.btnGift.visible = !beautyManager.isMax(Growth.FAVOUR);
    this._showExp(id, Growth.FAVOUR, _ui.barFavour, _ui.labFavourExp);
    _ui.labSkillLev.text = `${beautyManager.stepOf(id, Growth.SKILL).lev}级`;
    _ui.labSkill.text = `技能${beautyManager.getBeautySkillLev(id)}级`;
    _ui.labBonusLev.text = `${beautyManager.stepOf(id, Growth.BONUS).lev}级`;
    _ui.labBonus.text = `威力+${beautyManager.getBeautySkillAdd(id)}%`;
    this._showExp(id, Growth.SKILL, _ui.barSkill, _ui.labSkillExp);
    this._showExp(id, Growth.BONUS, _ui.barBonus, _ui.labBonusExp);
    this._showStep(id, Growth.SKILL, _ui.costSkill, _ui.labNeedsSkill, _ui.btnSkill);
    this._showStep(id, Growth.BONUS, _ui.costBonus, _ui.labNeedsBonus, _ui.btnBonus);
  }

  /** Between this level and the next. */
  private _showExp(id: number, type: number, bar: ProgressBar, label: Label): void {
    const { beautyManager } = SysRef;
    const { lev, reqExp } = beautyManager.stepOf(id, type);
    // Experience adds up over all levels, while the bar starts afresh at each. If the level below
    // ends at 100 and this one at 250, 160 points show as 60/150 and fill 0.4 of the bar. The
    // lowest level has none below it and starts from 0.
    const from = BeautyYcTpl.ofType(type).find((step) => step.lev === lev - 1)?.reqExp ?? 0;
    const exp = Number(beautyManager.dataOf(id)?.datas[type]?.itemcount ?? 0);
    // A reqExp of 0 means that nothing more is asked: the bar is full, and the division is
    // avoided.
    bar.value = reqExp ? (exp - from) / (reqExp - from) : 1;
    label.text = reqExp ? `${exp - from}/${reqExp - from}` : '已满';
  }

  private _showStep(id: number, type: number, cost: CostHtml, needs: Label, button: Button): void {
    const { beautyManager } = SysRef;
    const step = beautyManager.stepOf(id, type);
    const next = BeautyYcTpl.ofType(type).find(({ lev }) => lev === step.lev + 1);
    // The favour needed stands in the next step, the cost in the present one: going from 3 to 4
    // pays upCost of step 3 and needs reqHg of step 4. If that is 10, favour 9 disables the button
    // and names the need, and favour 10 clears both.
    const isWon = !next || beautyManager.getBeautyHgLev(id) >= next.reqHg;
    // At the top there is no next step, so cost and button disappear and only the closing text
    // remains.
    cost.visible = button.visible = !!next;
    if (next) cost.setItem(step.upCost[0]);
    button.disabled = !isWon;
    needs.text = !next ? '已经到最高' : isWon ? '' : `需要好感${next.reqHg}级`;
  }
}

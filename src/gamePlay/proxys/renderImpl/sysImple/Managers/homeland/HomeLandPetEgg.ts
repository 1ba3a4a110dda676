/*
 * Shows the eggs held by quality, hatches those of the chosen one and hands out the reward of the
 * keeper's wish. The chosen quality, the count last drawn, the task and the running effect are the
 * state its methods share. A hatch begins in playEffect, waits for the effect and is sent by
 * _hatch, which reads the chosen quality at that moment. Bag changes and task news both end in
 * _bagChanged, which redraws an open window and renews the red dots even when it is closed.
 */
import { timer } from '#engine';
import {
  EffBox,
  ItemTpl,
  ManagerBase,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  SysRef,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { pbPetEggTask } from '#netData';
import { jiayuan4UI } from '#views';
import { MOST_EGGS } from './eggRules';
import { HomeLandBuildType } from './HomeLandBuildType';
import type { HomeLandPetEggBox } from './HomeLandPetEggBox';
import { HomeLandPetEggRate } from './HomeLandPetEggRate';
import { HomeLandPetEggTpl } from './HomeLandPetEggTpl';
import { HomeLandTools } from './HomeLandTools';
import { CITY_DOT, HOME_DOT } from './homeDots';
import { PetEggOper } from './PetEggOper';

const BUSY = 66116010; // 蛋壳正在裂，别催它

/** The nest: eggs are hatched, and the keeper wishes for more of them. */
export class HomeLandPetEgg extends ManagerBase<jiayuan4UI> {
  static override readonly FUN_ID = 218;
  private _selQuality = 0;
  /** How many of that quality there were when it was drawn. */
  private _shown = 0;
  private _petEggTaskInfo: pbPetEggTask | null = null;
  /**
   * True from the start of the effect until _hatch sends the request; meanwhile playEffect starts
   * no second one.
   */
  private _isPlayEff = false;

  constructor() {
    super(jiayuan4UI);
  }

  protected override initManager(): void {
    const look = (): void => timer.callLater(this, this._bagChanged);
    this.follow({
      '2.47': this.checkTips,
      '2.213': this._sync,
      itemCmdUpdateBagItem: look,
      masterLevelChange: look,
    });
  }

  get isPlayEff(): boolean {
    return this._isPlayEff;
  }
  get MaxQuality(): number {
    return Math.max(...this._eggs.map(({ quality }) => quality));
  }
  get LastIndex(): number {
    return Math.max(0, this._selQuality - 1);
  }
  get nextIndex(): number {
    return Math.min(this.MaxQuality, this._selQuality + 1);
  }

  /** How many open at once. */
  getOpenNumByQuality(quality: number): number {
    return Math.min(MOST_EGGS, this._held(quality));
  }
  getOpenNumAll(): number {
    return this._eggs.reduce((sum, { quality }) => sum + this._held(quality), 0);
  }
  /** Whether the keeper's wish is fulfilled. */
  getTaskRd(): boolean {
    const total = this._target?.taskTotal ?? 0;
    // The total must be above 0, because without a known target both numbers fall back to 0 and 0
    // >= 0 would count as done.
    return total > 0 && (this._petEggTaskInfo?.points ?? 0) >= total;
  }
  isCanOpen(tip = false): boolean {
    return SysRef.funcopenManager.panelCanOpen(this.FUN_ID, tip);
  }

  refreshPetEgg(quality: number): void {
    if (!this.isOpen) return;
    this._selQuality = quality;
    const { _ui } = this;
    for (const tpl of this._eggs) {
      const box = _ui.boxPetEgg.getChildByName(`${tpl.quality}`) as HomeLandPetEggBox | null;
      const have = this._held(tpl.quality);
      if (box) box.dataSource = { tpl, have, tip: have > 0, selectSelf: tpl.quality === quality };
    }
    const have = this._held(quality);
    // Kept for _bagChanged, which compares it with the new count to notice that the last egg shown
    // is gone.
    this._shown = have;
    _ui.btnPrev.visible = quality > 0;
    _ui.btnNext.visible = quality < this.MaxQuality;
    _ui.labNum.text = `×${have}`;
    _ui.labName.text = ItemTpl.queryByID(HomeLandPetEggTpl.getFirstByQuality(quality)?.id ?? 0)?.name ?? '';
    _ui.imgOpenTip.visible = have > 0;
    // The text comes from `ui.label`, not from the label written last time, so the `[]` can be
    // filled again at each redraw. With no egg held it reads 1.
    _ui.btnOpen.label = `${_ui.btnOpen.ui.label}`.replace('[]', `${Math.max(1, this.getOpenNumByQuality(quality))}`);
    UITools.showViewSwitcherByName(_ui.boxEgg, `${quality}`);
  }

  refreshTask(targetId: number): void {
    if (!this.isOpen) return;
    const { _ui, _petEggTaskInfo: task } = this;
    _ui.boxPetEggTask.visible = !!task;
    const tpl = this._eggs.find(({ id }) => id === targetId);
    if (!tpl || !task) return;
    const { points } = task;
    const isDone = points >= tpl.taskTotal;
    // With 30 of 100 points the bar stands at 0.3 and 70 are missing; with 120 it stops at 1 and
    // the wish counts as done.
    _ui.barProgress.value = Math.min(1, points / tpl.taskTotal);
    _ui.labTaskCurr.text = `${points}`;
    _ui.labTaskCurr.color = isDone ? '#3BBF98' : '#EDEEF0';
    _ui.labTaskTotal.text = `/${tpl.taskTotal}`;
    _ui.labTaskDiffe.text = isDone ? '点一下，收下谢礼' : `再孵一些，还差${tpl.taskTotal - points}点`;
    UITools.showViewSwitcherByName(_ui.boxEggName, `${tpl.quality}`);
    _ui.imgCtn.dataSource = tpl.taskAward[0];
    _ui.imgTipRed.visible = _ui.effCtn.visible = isDone;
    // Once the wish is done the box takes the click that leads to _claim, and the prize icon no
    // longer answers the mouse; before that it is the other way round.
    _ui.boxCtn.mouseThrough = !isDone;
    _ui.imgCtn.mouseEnabled = !isDone;
  }

  /** Hatches those of the chosen quality. */
  playEffect(): void {
    if (this._isPlayEff) {
      SendMsgTools.messageLocalText(BUSY);
      return;
    }
    const tpl = HomeLandPetEggTpl.getFirstByQuality(this._selQuality);
    if (!tpl || !QueryTools.isObjectEnough({ arrCost: [[tpl.id, 1]] }, true).enough) return;
    const { boxEgg, boxOpenEggEff } = this._ui;
    // Must be set before the effect is tried, since _hatch does nothing without it and may be
    // called at once below.
    this._isPlayEff = true;
    boxOpenEggEff.visible = true;
    boxEgg.visible = false;
    const effect = boxOpenEggEff.getComponent(EffBox);
    // Without its pictures the egg opens all the same.
    if (!effect.playOnce('texiao', null, () => this._hatch())) this._hatch();
  }

  checkTips(): void {
    const waits = this.isCanOpen() && (this.getOpenNumAll() > 0 || this.getTaskRd());
    const own = [RDType.HOME_LAND_DANGHUN_1, RDType.HOME_LAND_DANGHUN_2];
    const nest = HomeLandBuildType.getRedType(HomeLandBuildType.DANGHUNSHAN);
    for (const dot of [...own, nest, HOME_DOT, CITY_DOT]) RDBinder.sendTip(this, dot, waits);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.btnPrev.on('click', this, () => this.refreshPetEgg(this.LastIndex));
    _ui.btnNext.on('click', this, () => this.refreshPetEgg(this.nextIndex));
    _ui.btnOpen.on('click', this, this.playEffect);
    _ui.btnRateShow.on('click', this, () => HomeLandPetEggRate.getMe().openMe());
    _ui.btnBack.on('click', this, this.closeMe);
    _ui.boxCtn.on('click', this, this._claim);
  }

  protected override afterOpen(): void {
    this.refreshPetEgg(this._best);
    this.refreshTask(this._petEggTaskInfo?.target ?? 0);
  }

  protected override afterClose(): void {
    // Closing cuts the effect short but not the hatch: the request goes out now, and a late
    // callback finds the flag already cleared.
    if (this._isPlayEff) this._hatch();
  }

  private get _eggs(): readonly HomeLandPetEggTpl[] {
    return TplTable.getTbl(HomeLandPetEggTpl).getAll();
  }
  /** The best that there is. */
  private get _best(): number {
    // The last row with eggs in hand wins, so "best" relies on the table running from low quality
    // to high. With none in hand the choice stays.
    return this._eggs.findLast(({ quality }) => this._held(quality) > 0)?.quality ?? this._selQuality;
  }
  private get _target(): HomeLandPetEggTpl | undefined {
    return this._eggs.find(({ id }) => id === this._petEggTaskInfo?.target);
  }

  private _held(quality: number): number {
    return QueryTools.getQuantityOfItems(HomeLandPetEggTpl.getFirstByQuality(quality)?.id ?? 0).have;
  }

  private _hatch(): void {
    // The end of the effect, a missing effect and the closing window all lead here. The first to
    // come clears the flag and sends; later ones stop at this line.
    if (!this._isPlayEff) return;
    this._isPlayEff = false;
    this._ui.boxOpenEggEff.visible = false;
    this._ui.boxEgg.visible = true;
    const quality = this._selQuality;
    this.sendRpcNotice('2.212', {
      operate: PetEggOper.OPEN,
      param1: quality,
      param2: this.getOpenNumByQuality(quality),
    });
  }

  private _claim(): void {
    if (!this._petEggTaskInfo || !this.getTaskRd()) return;
    const claim = (): void => this.sendRpcNotice('2.212', { operate: PetEggOper.CLAIM, param1: this._selQuality });
    if (this._petEggTaskInfo.target === HomeLandTools.redPetEggId) HomeLandTools.showPetEggTips(claim, this);
    else claim();
  }

  private _bagChanged(): void {
    // If 3 eggs were drawn and 0 are left, the view moves on to the best quality still held. While
    // the effect runs it stays, because _hatch has yet to read the choice.
    const haveHatched = this._shown > 0 && !this._held(this._selQuality);
    this.refreshPetEgg(haveHatched && !this._isPlayEff ? this._best : this._selQuality);
    this.checkTips();
  }

  private _sync(task: pbPetEggTask): void {
    // A target of 0 is stored as null, and stored first, because refreshTask reads the field to
    // show or hide the task box.
    this._petEggTaskInfo = task.target ? task : null;
    this.refreshTask(task.target);
    this._bagChanged();
  }
}

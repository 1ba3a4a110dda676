/*
 * Draws the strip that lies over both hunts and battles, from state that the manager keeps even
 * while the panel is closed. Message 7.16 brings the adventure info, and the render methods derive
 * stage, progress and gifts from it. Other managers push the milestone row, the energy share and
 * the visibility of orders, which are stored first and drawn once the panel can show them.
 * Newcomer gifts take precedence over milestones. A claim goes out as 7.14, and its answer on 7.15
 * shows the gains remembered when it was sent.
 */
import type { PointerInput } from '#engine';
import type { Gain } from '#game';
import {
  AutoHuntingTpl,
  ItemGetPanel,
  ManagerBase,
  openPanel,
  RDBinder,
  RDType,
  ResGetTools,
  StrTools,
  SysRef,
  TimerServer,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { pbAdventureInfo } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { PfApi } from '#src/pf/PfApi';
import { zhandou5UI } from '#views';
import { AdventureOptType } from './AdventureOptType';
import { neighbours } from './neighbours';
import { StageNoobRwdTpl } from './StageNoobRwdTpl';
import type { StageRwdTpl } from './StageRwdTpl';

const CLAIMABLE = 62822002; // 可领取
const REST = 62822003; // 还差&0&关
const STAGE = 62822004; // 第&0&关·&1&
const CLAIM_EFFECT = '1292';
/** Widths of what the next gift is for: alone, and beside its button, which shines. */
const WORDS = 322;
const WORDS_BESIDE = 186;
const PASS_DOT = 424;
const WHITE = '#EDEEF0';
/** Top of the stage's name. */
const HUNT_TOP = 22;
/** In battles it stands below the round. */
const BATTLE_TOP = 84;
/**
 * Period of the refresh that keeps the countdown of the online gift moving.
 */
const SECOND = 1000;

/** Lies above the hunt: the stage, the rewards that it leads to, and the day's errands. */
export class HuntHeadManager extends ManagerBase<zhandou5UI> {
  protected override readonly isPart = true;
  private _huntInfo: pbAdventureInfo | null = null;
  private _spStageRwd: StageRwdTpl | null = null;
  /** What the last claim brings. */
  private _asked: readonly Gain[] = [];
  /**
   * Kept apart from the label, since a share can be set before the view exists.
   */
  private _orderEnergy = 0;
  private _hasOrders = true;

  constructor() {
    super(zhandou5UI);
  }

  protected override initManager(): void {
    this.follow({
      '7.16': (info) => (this._huntInfo = info),
      '7.15': ({ opttype, thecode }) => {
        // The handler reads just the kind and the code of the answer, so the gains shown are those
        // that _claim put aside. A code other than 0 shows nothing.
        if (opttype === AdventureOptType.AOT_NEWPLAYERPRIZE && thecode === 0) ItemGetPanel.showPanel(this._asked);
      },
    });
    this.followOpen({ '7.16': this._render });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const config = { uiStage: OrvRender.myMain, fixUI: true, noTween: true, strict4Close: true, noShield: true };
    UIStage.getMe().setStagePosConfig(_ui, config);
    _ui.btnMini.visible = false;
    for (const node of [_ui.boxStageRwd, _ui.btnStageRwd]) node.on('click', this, this._openMilestones);
    _ui.btnOrder.on('click', this, () => openPanel(neighbours.orderManager ?? null));
    _ui.btnQuanMin.on('click', this, () => openPanel(neighbours.quanMinRewardManager));
    _ui.btnDailyTask.on('click', this, () => openPanel(neighbours.dailyTaskManager ?? null));
    _ui.boxOnline.on('click', this, this.openOnline);
    // The whole box takes the click, but it claims only while the button shows, which
    // renderNoobRwd ties to hasGift.
    _ui.boxStageNoobRwd.on('click', this, (event) => _ui.btnGetNoobRwd.visible && this._claim(event));
    RDBinder.bindRD(_ui.btnStageRwd, RDType.STAGE_RWD_SHOW);
    RDBinder.bindRD(_ui.imgTipStageRwd, RDType.STAGE_RWD);
    RDBinder.bindRD(_ui.imgTipOrder, RDType.ORDER_TIP);
    RDBinder.bindRD(_ui.imgTipDailyTask, RDType.DAILY_TASK);
    RDBinder.bindRD(_ui.imgTipQuanMin, PASS_DOT);
    ResGetTools.playSkEffect(_ui.btnGetNoobRwd, CLAIM_EFFECT, 'texiao', true);
    // Runs the setter once more, now that there is a label, to draw a share that was merely stored
    // before.
    this.OrderEnergy = this._orderEnergy;
  }

  protected override afterOpen(): void {
    this._ui.btnQuanMin.visible = neighbours.quanMinRewardManager.getIsShow();
    this._render();
    // _render leaves out the stage's name while the stage field is open, so a panel that has just
    // opened fetches it here in either case.
    this.renderStageInfo();
    this.every(SECOND, this.refreshRwd);
  }

  /**
   * 0 until the first info has come; renderStageInfo leaves the label empty when no row is found.
   */
  get _stageID(): number {
    return this._huntInfo?.curroundindex ?? 0;
  }

  /** The strip has something for the player. */
  get hasGift(): boolean {
    // Compares the stages cleared with the first unclaimed gift: 12 cleared against a reqStage of
    // 10 gives true, 9 gives false. With all gifts claimed there is no row, and the answer is
    // false.
    const row = this._aimNoobRwdTpl;
    return row !== null && (this._huntInfo?.finishedroundindex ?? 0) >= row.reqStage;
  }

  /** The next reward for stages cleared. */
  set spStageRwd(row: StageRwdTpl | null) {
    // Stored even while closed; afterOpen draws it later through _render.
    this._spStageRwd = row;
    if (this.isOpen) this.renderSpStageRwd();
  }

  /** Of the orders: their energy, as a share of what it can be. */
  set OrderEnergy(share: number) {
    this._orderEnergy = share;
    // Rounds down, so 0.456 reads 45%, and a share of 0 leaves the label empty instead of showing
    // 0%.
    if (this.uiLoader?.view) this._ui.labEnergy.text = share ? `${Math.floor(100 * share)}%` : '';
  }

  /** A button shows or hides by the red dot of its feature. */
  funcVis(type: number, show: boolean): void {
    // Types other than ORDER are ignored. The flag outlives a closed panel, and checkShow combines
    // it with canPay, so the button needs both.
    if (type !== RDType.ORDER) return;
    this._hasOrders = show;
    if (this.isOpen) this.checkShow();
  }

  openOnline(): void {
    openPanel(neighbours.onlineRwdManager ?? null);
  }

  private _render(): void {
    this.checkShow();
    // After a victory the next stage waits until the player goes on.
    if (!SysRef.stageField.isOpen) this.renderStageInfo();
    this.renderNoobRwd();
    this.renderSpStageRwd();
    this.refreshRwd();
  }

  /** Battles leave room for the stage's name alone. */
  private checkShow(): void {
    const { _ui } = this;
    // The hunt being open decides the layout: the name sits at 22 with the errands below it, or at
    // 84 without them.
    const isHunting = SysRef.autoHuntingManager.isOpen;
    _ui.imgMap.top = isHunting ? HUNT_TOP : BATTLE_TOP;
    _ui.boxErrands.visible = _ui.imgShade.visible = isHunting;
    _ui.btnOrder.visible = this._hasOrders && PfApi.getMe().canPay();
  }

  renderStageInfo(): void {
    const row = AutoHuntingTpl.queryByID(this._stageID);
    this._ui.labStage.text = row ? StrTools.getLocalText(STAGE, [row.id, row.insName]) : '';
  }

  private renderNoobRwd(): void {
    const { boxNoobItem, boxNoobProg, boxStageNoobRwd, btnGetNoobRwd, labNoobDesc, labProg, progNoobRwd } = this._ui;
    const row = this._aimNoobRwdTpl;
    boxStageNoobRwd.visible = row !== null;
    // The box is hidden by now, so its children may keep their old content.
    if (!row) return;
    const { finishedroundindex = 0 } = this._huntInfo ?? {};
    const isReached = this.hasGift;
    // The strip has room for the first item only, whereas a claim announces the whole list.
    boxNoobItem.dataSource = row.rwd[0];
    boxNoobItem.canOperate = !isReached;
    labNoobDesc.width = isReached ? WORDS_BESIDE : WORDS;
    labNoobDesc.innerHTML = StrTools.formatHTML(row.rwdDesc, WHITE, 20);
    btnGetNoobRwd.visible = isReached;
    boxNoobProg.visible = !isReached;
    labProg.text = `${finishedroundindex}/${row.reqStage}`;
    // Held at 1 once the goal is passed: 3 of 10 gives 0.3, 12 of 10 gives 1.
    progNoobRwd.value = Math.min(1, finishedroundindex / row.reqStage);
  }

  private renderSpStageRwd(): void {
    const { boxStageRwd, imgStageRwdBg, imgTipNext, labStageRwd } = this._ui;
    const row = this._spStageRwd;
    // Both gifts are never shown together: the milestone waits until no newcomer gift is left
    // unclaimed. Claiming the last one makes room at the next render.
    boxStageRwd.visible = row !== null && !this._aimNoobRwdTpl;
    if (!row) return;
    // Takes the first entry, so a row must bring at least one reward.
    const [{ dwBaseId, dwCount }] = row.rwdInfo;
    UITools.fillIcon2CtnCheck(imgStageRwdBg, dwBaseId, dwCount).canOperate = false;
    // Stages still to clear: a reqStage of 30 with 27 cleared leaves 3 and names that number. At 0
    // or below the gift reads as claimable.
    const rest = row.reqStage - (this._huntInfo?.finishedroundindex ?? 0);
    labStageRwd.text = StrTools.getLocalText(rest > 0 ? REST : CLAIMABLE, [rest]);
    imgTipNext.text = rest > 0 ? '下一份关卡礼' : '关卡礼';
  }

  private refreshRwd(): void {
    const { boxOnline, imgIcon, imgTipRwd, labState } = this._ui;
    // Asked anew each second, because the rest shrinks without any message. No manager or no
    // further gift hides the box.
    const next = neighbours.onlineRwdManager?.next ?? null;
    boxOnline.visible = next !== null;
    if (!next) return;
    imgTipRwd.visible = next.rest === 0;
    labState.text = next.rest
      ? TimerServer.formatByMiniSec('[mm]:[ss]', next.rest, true)
      : StrTools.getLocalText(CLAIMABLE);
    imgIcon.canOperate = false;
    // Compares by identity, so the icon is filled again only when another gift comes up and not at
    // every tick.
    if (imgIcon.dataSource !== next.gift) imgIcon.dataSource = next.gift;
  }

  /** The first that is not claimed. */
  private get _aimNoobRwdTpl(): StageNoobRwdTpl | null {
    // Before any info has come nothing counts as claimed, so the first row of the table is the
    // aim. The order of the table decides which gift is next.
    const claimed = this._huntInfo?.newplayerprize ?? [];
    const rows = TplTable.getTbl(StageNoobRwdTpl).getAll();
    return rows.find(({ id }) => !claimed.includes(id)) ?? null;
  }

  private _claim(event: PointerInput): void {
    event.stopPropagation();
    const row = this._aimNoobRwdTpl;
    // Must be remembered before sending: once the claim is listed in the info, the getter already
    // points to the next gift. Without a row the list is empty and nothing is sent.
    this._asked = row?.rwd ?? [];
    if (row) this.sendRpcNotice('7.14', { opttype: AdventureOptType.AOT_NEWPLAYERPRIZE, param: row.id });
  }

  private _openMilestones(event: PointerInput): void {
    // Box and button share this handler; stopping the event keeps a click on one from reaching the
    // other if they are nested.
    event.stopPropagation();
    SysRef.stageRwdManager.openMe();
  }
}

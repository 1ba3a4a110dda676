import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import {
  ActivityImpl,
  ActivitySubTpl,
  ActivityType,
  IntroPanel,
  ItemTool,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
} from '#game';
import type { stLeftRedDot, stQueryDetailOAInfo_RET, stSyncXxtaskData } from '#netData';
import { xunxianUI } from '#views';
import { FindGodRewardPanel } from './FindGodRewardPanel';
import { FindGodScorePanel } from './FindGodScorePanel';
import { FindGodTpl } from './FindGodTpl';
import type { MilestoneLine, TaskLine } from './questRules';
import { CHARGE, currentOf, listed, milestones, SCORE, taskLines } from './questRules';

const TYPE = ActivityType.FIND_GOD;
/** Red dots of its tracks, and of the tasks, which are its tab. */
const Dot = { SCORE: 52, CHARGE: 53, TASK: 54 } as const;
const SCORE_TITLE = 531; // 积分奖励
const CHARGE_TITLE = 532; // 充值奖励
const RULES = 1076; // 1. 每日换一批任务，当天做完才算步数，沿途领取奖励。 2. 到达里程碑可以领取…
const DONE = 1;

/** Seven days on the track of a god: tasks leave footprints, and those lead to gifts. */
export class FindGodManager extends ActivityImpl<xunxianUI> {
  private _state: stSyncXxtaskData | null = null;
  private readonly _details = new Map<number, stQueryDetailOAInfo_RET>();

  constructor(type: number = TYPE, subType: number = Dot.TASK, master: ActFrameManager = SysRef.findGodAct) {
    super(type, subType, master, xunxianUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.75': this.setPanelData });
    this.followOpen({
      '28.12': ({ mainid }) => (mainid === SCORE || mainid === CHARGE) && this._askFor(mainid),
      '28.20': this.refreshPanel,
      '28.76': ({ nRet }) => nRet > DONE && SendMsgTools.msgByOper('28.76', nRet),
    });
  }

  // --- What the server tells
  setPanelData(state: stSyncXxtaskData): void {
    const { resVal, rmbVal } = this._state ?? {};
    this._state = state;
    this._changed();
    // What has grown may have reached the next milestone.
    if (this.isOpen && (resVal !== state.resVal || rmbVal !== state.rmbVal)) this._askForTracks();
  }

  refreshPanel({ mainid }: stLeftRedDot): void {
    if (mainid === TYPE) this._askForTracks();
  }

  override updateInfo(detail: stQueryDetailOAInfo_RET): void {
    super.updateInfo(detail);
    if (detail.thecode !== 0 || (detail.subid !== SCORE && detail.subid !== CHARGE)) return;
    this._details.set(detail.subid, detail);
    this._changed();
  }

  askScoreData(): void {
    this._askFor(SCORE);
  }
  private _askForTracks(): void {
    this._askFor(SCORE);
    this._askFor(CHARGE);
  }
  private _askFor(subid: number): void {
    this.sendRpcNotice('28.21', { mainid: TYPE, subid });
  }

  // --- What it shows
  protected override afterOpen(): void {
    super.afterOpen();
    this._askForTracks();
    this._changed();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnReward) FindGodScorePanel.getMe().open(StrTools.getLocalText(SCORE_TITLE));
    else if (target === _ui.more) FindGodRewardPanel.getMe().open(StrTools.getLocalText(CHARGE_TITLE));
    else if (target === _ui.gotoCharge) SysRef.rechargeManager.openMe();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.mainget) this._claimCurrent();
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    _ui.hadGetScore.text = `${this._state?.resVal ?? 0}`;
    _ui.listSteps.array = this._tasks;
    _ui.road.show(this._state?.resVal ?? 0, this._linesOf(SCORE));
    _ui.scoreRD.visible = waits(this._linesOf(SCORE));
    _ui.chargeRD.visible = waits(this._linesOf(CHARGE));
    this._renderCurrent();
  }

  /** The next gift for recharges. */
  private _renderCurrent(): void {
    const { _ui } = this;
    const line = currentOf(this._linesOf(CHARGE));
    if (!line) return;
    const { canget, current, isget, max, tpl } = line;
    _ui.historyCharge.innerHTML = StrTools.formatHTML(tpl.desc);
    _ui.step.text = `(${current}/${max})`;
    _ui.listRwd.array = ItemTool.splitAsItems(tpl.rwd0);
    _ui.gotoCharge.visible = !canget && !isget && !SysRef.rechargeManager.isShut;
    _ui.mainget.visible = canget || isget;
    _ui.mainget.disabled = isget;
    _ui.mainget.label = StrTools.getLocalText(isget ? Texts.CLAIMED : Texts.CLAIM);
  }

  private _claimCurrent(): void {
    const line = currentOf(this._linesOf(CHARGE));
    if (line?.canget) this.sendRpcNotice('28.12', { mainid: CHARGE, subid: line.btnindex, num: 1 });
  }

  private get _tasks(): TaskLine[] {
    const { dayVal = 0, tasks = [] } = this._state ?? {};
    return taskLines(TplTable.getTbl(FindGodTpl).getFlattenList(), dayVal + 1, tasks);
  }

  private _linesOf(entry: number): MilestoneLine[] {
    const { resVal = 0, rmbVal = 0 } = this._state ?? {};
    const states = this._details.get(entry)?.infos ?? [];
    return milestones(ActivitySubTpl.queryByMainID(entry), states, entry === SCORE ? resVal : rmbVal);
  }

  private _changed(): void {
    FindGodScorePanel.getMe().lines = listed(this._linesOf(SCORE));
    FindGodRewardPanel.getMe().lines = listed(this._linesOf(CHARGE));
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  protected override checkTip(): void {
    const { Master } = this;
    Master.updateSubActTip(TYPE, Dot.SCORE, waits(this._linesOf(SCORE)));
    Master.updateSubActTip(TYPE, Dot.CHARGE, waits(this._linesOf(CHARGE)));
    // Its own tab leads to all of them.
    const all = [this._tasks, this._linesOf(SCORE), this._linesOf(CHARGE)];
    Master.updateSubActTip(TYPE, Dot.TASK, all.some(waits));
  }
}

const waits = (lines: readonly Pick<TaskLine, 'canget' | 'isget'>[]): boolean =>
  lines.some(({ canget, isget }) => canget && !isget);

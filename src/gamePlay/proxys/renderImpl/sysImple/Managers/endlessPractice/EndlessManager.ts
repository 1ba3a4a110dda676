/*
 * Runs the daily endless trial from its main window and keeps the one state that the server syncs.
 * A run begins with 13.10; each offer of blessings goes to BuffPanel, the confirmed choice comes
 * back to _chosen, and that asks for the wave with 13.8. EndlessField then asks for the next offer
 * after a won wave, which closes the circle. The window, the reward panel and the red dots are all
 * drawn from the synced state, so each sync refreshes them.
 */
import type { LeftToday } from '#game';
import {
  AdvFmtType,
  CardFormatType,
  FeatureTool,
  IntroPanel,
  ItemTool,
  isWanted,
  ManagerBase,
  RDBinder,
  RDType,
  RoleBox,
  SendMsgTools,
  StrTools,
  SysRef,
} from '#game';
import type { stEndlessfightBuffList, stEndlessfightIngData, stSyncEndlessfightData } from '#netData';
import { fubenshilianUI } from '#views';
import { BuffPanel } from './BuffPanel';
import { BuffRwdPanel } from './BuffRwdPanel';
import { ENDLESS_FUNCTION, ENDLESS_RANKING, EndlessCmd, knownWave } from './EndlessCmd';
import { EndlessRankPanel } from './EndlessRankPanel';
import { EndlessSupport } from './EndlessSupport';
import { EndlessTpl } from './EndlessTpl';
import { RwdPanel } from './RwdPanel';

const RULES = 65254000; // 1. 每天出发一次，一波接着一波，英雄的伤不会自己好。 2. 每波开战前挑一个祝…
const WAVE = 1078; // 第&0&波

/** Wave after wave with the same heroes, who keep their wounds. One run a day. */
export class EndlessManager extends ManagerBase<fubenshilianUI> {
  static override readonly FUN_ID = ENDLESS_FUNCTION;
  private _info: stSyncEndlessfightData | null = null;

  constructor() {
    super(fubenshilianUI);
  }

  protected override initManager(): void {
    this.follow({
      [EndlessCmd.MSG_FORMAT]: (line) => {
        if (line.formationType === AdvFmtType.ENDLESS_PRACTICE) BuffPanel.getMe().lineUpTold(line);
      },
      '13.4': this._synced,
      '13.5': this.offer,
      '13.7': this._chosen,
      [EndlessCmd.MSG_FIGHT_CONTINUE]: ({ wave }) =>
        SendMsgTools.message(`昨日的无尽试炼走到了第${wave}波，奖励在信里`),
      '16.2': ({ _type, info, retmsgValid }) => {
        const panel = EndlessRankPanel.getMe();
        // A ranking answer is dropped unless it is valid, is about this ranking and finds this
        // window still open, so a late one can't pop up elsewhere.
        if (retmsgValid && _type === ENDLESS_RANKING && this.isOpen && isWanted('16.1', panel)) panel.showPanel(info);
      },
      '2.47': this.checkTip,
      '28.29': this._newDay,
    });
    this.followOpen({ formatCPFfresh: this._render });
    SysRef.trainingManager.registerSysMan(ENDLESS_FUNCTION, this, RDType.ENDLESS_PRACTICE);
    // The dots depend on the function being available, so they are worked out again when it opens.
    SysRef.funcopenManager.registerFunOpenListener(ENDLESS_FUNCTION, () => this.checkTip());
  }

  /** The best wave ever. */
  get topWave(): number {
    return this._info?.topwave ?? 0;
  }
  /** The run of the day goes on, or has not begun. */
  private get _canRun(): boolean {
    // Before the first sync there is no count of fights, which reads as a run still to be had.
    // After that, a used run counts only while it is under way.
    return !this._info?.fighttimes || this._isRunning;
  }
  private get _isRunning(): boolean {
    return !!this._info?.ing;
  }

  get leftToday(): LeftToday {
    return { left: this._canRun ? 1 : 0, all: 1 };
  }

  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.endlessField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnGo.on('click', this, this._run);
    _ui.btnRwd.on('click', this, this.showRewards);
    _ui.btnRank.on('click', this, () => this.sendRpcNotice('16.1', { _type: ENDLESS_RANKING }));
    _ui.btnSupport.on('click', this, () => EndlessSupport.getMe().openByIndex(0));
    _ui.btnFormat.on('click', this, () => SysRef.cardFormatManager.openID(CardFormatType.HUNT));
    RDBinder.bindRD(_ui.imgTipRwd, RDType.ENDLESS_RWD);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  showRewards(): void {
    const { prizelog = [] } = this._info ?? {};
    const rows = EndlessTpl.getAll().filter(({ firstRwd }) => firstRwd);
    // The daily list starts at today's wave, or before any run today at the wave a new run would
    // skip to: a best of 23 gives 16.1, cut down to 15.
    RwdPanel.getMe().showMe(prizelog, this.topWave, rows, this._info?.daywave || knownWave(this.topWave));
  }

  /** Three blessings, one of which goes with the heroes into the next wave. Who is elsewhere has it chosen for them. */
  offer(offer: stEndlessfightBuffList): void {
    // With neither the field nor this window open, the offer only starts a countdown in the bar,
    // and nothing covers what the player is doing.
    if (SysRef.endlessField.isOpen || this.isOpen) BuffPanel.getMe().showPanel(offer);
    else BuffPanel.getMe().autoSelect(offer);
  }

  private _run(): void {
    // Set before the request, so that the field is already allowed to open when the answer brings
    // the fight.
    SysRef.endlessField.open2Combat = true;
    this.sendRpcNotice('13.10');
  }

  /** The blessing is there: the wave comes. */
  private _chosen({ buffs, wave }: stEndlessfightIngData): void {
    const { endlessField: field } = SysRef;
    // Who is elsewhere stays there while it is fought.
    field.open2Combat = field.isOpen || this.isOpen || BuffPanel.getMe().isOpen;
    // This must come after the line above: it closes BuffPanel, and whether that panel was open
    // decides if the player is taken into the fight. It also stops the countdown, so that no
    // second choice is sent.
    BuffPanel.getMe().done();
    const buff = buffs.at(-1);
    if (buff)
      BuffRwdPanel.getMe().info = { index: wave, buff: { itemid: buff.itemid, itemcount: Number(buff.itemcount) } };
    // Asked for last, when the wave and its blessing are already stored for the bar over battles.
    this.sendRpcNotice('13.8');
  }

  /** Yesterday's run is over: nobody waits for its next wave. */
  private _newDay(): void {
    // Besides stopping the countdown, this marks an open panel so that its closing sends no choice
    // for the finished run.
    BuffPanel.getMe().done();
    const { endlessField: field } = SysRef;
    // A fight still in progress is left alone here; its result reaches EndlessField in the usual
    // way.
    if (field.isOpen && !field.combating) field.checkCloseFieldRelative();
  }

  private _synced(info: stSyncEndlessfightData): void {
    // The new state is stored first, because the getters, the window and the dots below all read
    // it.
    this._info = info;
    if (this.isOpen) this._render();
    if (RwdPanel.getMe().isOpen) {
      const rows = EndlessTpl.getAll().filter(({ firstRwd }) => firstRwd);
      // The first wave of the daily list isn't passed, so that list keeps the start it was opened
      // with.
      RwdPanel.getMe().refresh(info.prizelog, info.topwave, rows);
    }
    this.checkTip();
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(ENDLESS_FUNCTION);
    const { prizelog = [] } = this._info ?? {};
    // A reward is due when its wave has been reached and isn't in the claimed list. With a best of
    // 12 and only 5 claimed, a reward at wave 10 is due and one at 15 isn't.
    const isDue = EndlessTpl.getAll().some(
      ({ firstRwd, wave }) => firstRwd && wave <= this.topWave && !prizelog.includes(wave),
    );
    RDBinder.sendTip(this, RDType.ENDLESS_RWD, isOpen && isDue);
    RDBinder.sendTip(this, RDType.ENDLESS_PRACTICE, isOpen && isDue);
    // The invitation is separate from the dots: it follows whether a run is left today, even with
    // no reward waiting.
    RDBinder.invite(this, RDType.ENDLESS_PRACTICE, isOpen && this._canRun);
  }

  private _render(): void {
    const { _info: info, _ui } = this;
    const { curwave = 0, daywave = 0 } = info ?? {};
    // On the way the wave that comes, afterwards the last one won.
    const wave = StrTools.getLocalText(WAVE, [this._isRunning ? curwave + 1 : daywave]);
    _ui.labWave.text = this._isRunning ? wave : daywave ? `今日${wave}` : '今日未出发';
    _ui.labBest.text = this.topWave ? `最高${StrTools.getLocalText(WAVE, [this.topWave])}` : '还没有人走到头';
    _ui.labPower.text = StrTools.getCurrencyStr(SysRef.cardFormatManager.getCP(CardFormatType.HUNT));
    // In a run with 7 waves won this is the row of wave 8, the same wave the label names. Before a
    // run with a best of 23 it is wave 16, the first after the skipped 15.
    const next = EndlessTpl.queryByWave((this._isRunning ? curwave : knownWave(this.topWave)) + 1);
    _ui.listRwd.array = ItemTool.splitAsItems(next?.rwd ?? '').map((ctn) => ({ ctn }));
    _ui.labNext.visible = _ui.listRwd.visible = this._canRun;
    // A run under way is asked about first, since _canRun is true for it as well.
    _ui.btnGo.label = this._isRunning ? '继续上路' : this._canRun ? '出发' : '明日再来';
    _ui.btnGo.disabled = !this._canRun;
    _ui.boxMe.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
  }
}

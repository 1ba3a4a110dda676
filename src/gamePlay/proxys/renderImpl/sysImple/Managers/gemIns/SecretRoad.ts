/*
 * Runs the secret passage on top of StageBoard. The server's "28.158" feeds updateInfo, which
 * replaces mode, difficulty, victories, claimed chests and star rows, then redraws the board and
 * its red dots. A challenge goes through the line-up editor and the battle field before "28.157"
 * is sent. Claims use the same message, and nothing is marked as claimed until the next sync.
 */
import { CardFormatType, RDBinder, SendMsgTools, StrTools, SysRef, TimerCountMode, TimerServer, TplTable } from '#game';
import type { stSecretPassageSync } from '#netData';
import { guanfuxuanshang5UI } from '#views';
import { GemFightPanel } from './GemFightPanel';
import type { StarRow } from './gemRules';
import { heroesIn, PassageAsk, strongest } from './gemRules';
import { SecretFmtPanel } from './SecretFmtPanel';
import { SecretRoadTpl } from './SecretRoadTpl';
import { SecretStarTpl } from './SecretStarTpl';
import type { BoardStage } from './StageBoard';
import { StageBoard } from './StageBoard';

const FUNCTION = 122;
const RULES = 1220;
const DIFFICULTY = 1088; // 难度&0&
const SECOND = 1000;
/** The dots of its tab and its door. */
const dots = [407, 37_000];

/** The secret passage: for some days it lets in one hero, then three, then six. */
export class SecretRoad extends StageBoard<guanfuxuanshang5UI> {
  static override readonly FUN_ID = FUNCTION;
  protected override readonly rules = RULES;
  /**
   * Stays 0 until the first sync, which keeps the red dots off in checkTip.
   */
  private _mode = 0;
  private _difficulty = 1;
  private _starRows: readonly StarRow[] = [];
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(guanfuxuanshang5UI);
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  protected override initManager(): void {
    this.follow({
      '28.158': this.updateInfo,
      '28.157': ({ errcode }) => SendMsgTools.msgByOper('28.157', errcode),
      masterLevelChange: this.checkTip,
    });
  }

  /** The rows of the current mode and difficulty. */
  private get _stages(): readonly SecretRoadTpl[] {
    const { _difficulty: dif, _mode: lev } = this;
    return TplTable.getTbl(SecretRoadTpl).getTplInfo(0, { lev, dif }).list;
  }

  override stagesOf(chapter: number): readonly SecretRoadTpl[] {
    return this._stages.filter((row) => row.chapter === chapter);
  }
  protected override get starRows(): readonly StarRow[] {
    return this._starRows;
  }

  /** The line-up may be one of wider days. Before there is any, the main one is offered. */
  override get power(): number {
    // Any saved passage line-up takes precedence over HUNT. If it holds more heroes than may
    // enter, only the strongest count: with six saved and room for three, the result is the sum of
    // three Cp values.
    const { HUNT, SECRET_ROAD } = CardFormatType;
    const { cardFormatManager: teams } = SysRef;
    const count = heroesIn(this._mode);
    const type = teams.getCardsOfType(SECRET_ROAD).length ? SECRET_ROAD : HUNT;
    const heroes = teams.getCardsOfType(type);
    if (heroes.length <= count) return teams.getCP(type);
    return strongest(heroes, count).reduce((sum, { Cp }) => sum + Cp, 0);
  }

  /**
   * The row is looked up again by index because BoardStage has no pass1, the number the server
   * expects. The second callback opens this line-up again for the same stage.
   */
  override challenge(chosen: BoardStage): void {
    const stage = TplTable.getTbl(SecretRoadTpl).getTplInfo(chosen.index)!;
    const editor = SecretFmtPanel.getMe();
    editor.stage = stage;
    editor.showMe(heroesIn(this._mode), () =>
      SysRef.secretField.challenge(
        () => this.sendRpcNotice('28.157', { optype: PassageAsk.OP_FIGHT, index: stage.pass1 }),
        () => this.challenge(chosen),
      ),
    );
  }

  override claimStars(stars: number): void {
    this.sendRpcNotice('28.157', { optype: PassageAsk.OP_STAR, stars });
  }

  /**
   * The combat check runs only if the base class already agrees to open.
   */
  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.secretField.openByCombating();
  }

  override renderPanel(): void {
    super.renderPanel();
    if (!this.isOpen) return;
    this._ui.labTypeName.text = this.getDesc();
    this._ui.labDif.text = StrTools.getLocalText(DIFFICULTY, [this._difficulty]);
    this._timer.checkTikTok(true);
  }

  /** How wide the passage is now. */
  getDesc(): string {
    return `这几日只容${heroesIn(this._mode)}人通过`;
  }

  /**
   * Panels must close before _mode is overwritten, since the comparison needs the old mode. Mode
   * and difficulty must in turn be set before _stages is read, because they select its rows. A
   * difficulty of 0 is taken as 1.
   */
  updateInfo({ difficulty, gamelevel, refreshtime, stars, type }: stSecretPassageSync): void {
    // Another stage waits now where the player was about to go.
    if (this.isOpen && type !== this._mode)
      for (const panel of [GemFightPanel.getMe(), SecretFmtPanel.getMe()]) panel.closeMe();
    this._mode = type;
    this._difficulty = difficulty || 1;
    this._claimed = stars;
    const stages = this._stages;
    this._won = new Map(
      gamelevel.flatMap(({ doneinfo, insindex }) => {
        // The server counts stages from 1 within the current list, so insindex 3 is stages[2].
        // _won is keyed by the row's own index instead, and numbers without a row are dropped.
        const stage = stages[insindex - 1];
        return stage ? [[stage.index, doneinfo] as const] : [];
      }),
    );
    const { _difficulty: dif, _mode: lev } = this;
    this._starRows = TplTable.getTbl(SecretStarTpl)
      .getTplInfo(0, { lev, dif })
      .list.map(({ group, star: need, stageRwd: rwd }) => ({ need, group, rwd }));
    // refreshtime arrives in seconds and the timer takes milliseconds; 0 stops the countdown.
    if (refreshtime) this._timer.startCount(refreshtime * SECOND);
    else this._timer.stopCount();
    this.renderPanel();
    this.checkTip();
  }

  checkTip(): void {
    const isDue = SysRef.funcopenManager.sysAvailable(FUNCTION) && this._mode > 0 && this.starsAreDue;
    for (const dot of dots) RDBinder.sendTip(this, dot, isDue);
  }
}

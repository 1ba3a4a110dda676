/*
 * Shows a single floor before its battle: guards, rewards, recommended power and whether it is
 * done, next or still ahead. showPanel stores the floor and opens the window, and renderPanel
 * fills it from the tower's tables and the state in OverLordPagoda. That manager also calls
 * renderPanel when news arrives, which restarts the wait for help.
 */
import {
  DefaultStyle,
  foesOf,
  ItemTool,
  ManagerBase,
  ModelBox,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import { bazhezhita10UI } from '#views';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { HERO_COIN, PagodaAsk } from './pagodaRules';

/** A floor of the overlord tower before its battle: who guards it, and what it brings. */
export class OverLordPagodaCha extends ManagerBase<bazhezhita10UI> {
  private _floor = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(bazhezhita10UI);
    this._timer.timerListener = (left, text) => this._renderAsk(left, text);
  }

  showPanel(floor: number): void {
    // Stored before opening, because afterOpen draws from it.
    this._floor = floor;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCha, btnFmt, btnHelp } = this._ui;
    const { overlordPagoda } = SysRef;
    UIStage.getMe().setFree(this);
    btnCha.on('click', this, () => {
      this.closeMe();
      overlordPagoda.challenge();
    });
    btnFmt.on('click', this, () => {
      this.closeMe();
      overlordPagoda.editTeam();
    });
    // The button starts no countdown itself. The new wait comes with the next tower message, which
    // makes OverLordPagoda draw this window again.
    btnHelp.on('click', this, () =>
      this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, { nType: PagodaAsk.HELP_ME }),
    );
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  renderPanel(): void {
    const { _floor: floor, _ui } = this;
    const { overlordPagoda, overlordSkill } = SysRef;
    const { cp, insId, rankVal, resVal, rwd } = overlordPagoda.getTplByFloor(floor);
    const foes = foesOf(insId);
    const isNext = floor === overlordPagoda.floor + 1;
    _ui.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [floor]);
    _ui.boxModel.getComponent(ModelBox).show(foes.first?.sceneModel ?? '');
    _ui.listCard.array = foes.seats;
    _ui.labZhenfa.text = foes.array;
    // The coins are added to the reward string as one more entry, so a resVal of 50 appends
    // HERO_COIN, an underscore and 50 after a bar.
    _ui.listRwd.array = ItemTool.splitAsItems(`${rwd}|${HERO_COIN}_${resVal}`);
    _ui.labPoints.text = `${rankVal}`;
    _ui.labRecCp.text = StrTools.getCurrencyStr(cp);
    const { power } = overlordSkill;
    _ui.labMyCp.text = StrTools.getCurrencyStr(power);
    _ui.labMyCp.color = power >= cp ? DefaultStyle.FONT_COLOR_POSITIVE : DefaultStyle.FONT_COLOR_NEGATIVE;
    // Exactly one of the three marks shows. With 10 floors won, floor 10 is done, 11 is next and
    // 12 is ahead.
    _ui.imgDone.visible = floor <= overlordPagoda.floor;
    _ui.labAhead.visible = floor > overlordPagoda.floor + 1;
    _ui.boxNext.visible = isNext;
    // The wait only matters on the next floor; elsewhere a count left from an earlier floor is
    // stopped.
    if (isNext) this._timer.startCount(overlordPagoda.askTime);
    else this._timer.stopCount();
  }

  /** Help can be asked for now and then. */
  private _renderAsk(left: number, text: string): void {
    const { btnHelp, labAsk } = this._ui;
    // The button comes back and the text empties as soon as nothing is left of the wait.
    btnHelp.disabled = left > 0;
    labAsk.text = left > 0 ? `${text}后可再求助` : '';
  }
}

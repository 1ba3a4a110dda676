import type { Sprite } from '#engine';
import { ManagerBase, MyLogicData, neighboursOf, SendMsgTools, SysRef, Texts, UIStage } from '#game';
import { CreateRolePanel } from '#src/game/orv/login/view/CreateRolePanel';
import { dianbingziUI } from '#views';
import { SideGame } from '../SideGame';
import { GuyRotteTip } from './GuyRotteTip';
import { GuysFailPanel } from './GuysFailPanel';
import { GuysGame } from './GuysGame';
import { GuysTpl } from './GuysTpl';

/** Guides to steering and to the gates. */
const HOW_TO_STEER = 3012;
const HOW_TO_CHOOSE = 3013;
/** Where the middle of the left one of two buttons stands. */
const LEFT = 174;
/** Where the middle of a single button stands. */
const MIDDLE = 300;
/** Where the middle of the right one of two stands. */
const RIGHT = 426;

const neighbours = neighboursOf<{
  readonly guideManager?: { pushGuide(id: number, again?: boolean): void; removeGuide(id: number): void };
}>();

/** A crowd runs up a road, and grows or shrinks at its gates. */
export class GuysManager extends ManagerBase<dianbingziUI> {
  private _stage = 0;
  /** Roads that are behind the player. */
  private _won = 0;
  private _game: GuysGame | null = null;

  constructor() {
    super(dianbingziUI);
  }

  protected override initManager(): void {
    this.follow({ '120.2': ({ roads }) => (this._won = roads) });
    SysRef.mgCenterView.register(this, () => ({
      name: '点兵过雾',
      words: '人要多，刀也要快，算不清就凭手气',
      picture: 'ui/mini/doorRun.webp',
      gifts: GuysTpl.find(this._won + 1)?.rwds ?? [],
      today: `第${this._reached}程`,
    }));
  }

  override get runsAlone(): boolean {
    return true;
  }

  /** Without a stage, where the player left off. */
  open(stage: number, _again = true): void {
    this._stage = stage;
    if (this.isOpen) this._begin();
    else this.openMe();
  }

  pause(): void {
    GuysGame.paused = true;
  }
  resume(): void {
    GuysGame.paused = false;
  }
  /** Where guides find its nodes. */
  getEventView(): Sprite | null {
    return this.isOpen ? this._ui : null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.mgCenterView);
    _ui.btnNext.on('click', this, () => {
      if (this._isFirstOfAll) this._chooseRole();
      else if (this._mayRun(this._stage + 1)) this.open(this._stage + 1);
    });
    _ui.btnBack.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Whoever begins with it would see the picture of the login above it.
    SysRef.actEntranceManager.hideLoading();
    this._begin();
  }

  protected override afterClose(): void {
    super.afterClose();
    if (this._game?.isWon) this._count();
    this._game?.stop();
    this._game = null;
    this._stage = 0;
    GuysFailPanel.getMe().closeMe();
    GuyRotteTip.getMe().drop();
  }

  /** Nobody has a role yet: some channels begin with a run. */
  private get _isFirstOfAll(): boolean {
    return MyLogicData.getLevel() === 0;
  }

  /** The next road, or the last one that the story has opened. */
  private get _reached(): number {
    let stage = Math.min(this._won + 1, GuysTpl.count);
    while (stage > 1 && !isOpen(stage)) stage--;
    return stage;
  }

  private _begin(): void {
    const { _ui } = this;
    this._game?.stop();
    this._stage ||= this._reached;
    const tpl = GuysTpl.find(this._stage);
    _ui.boxWin.visible = false;
    _ui.btnClose.visible = _ui.btnBack.visible = !this._isFirstOfAll;
    _ui.labStage.text = `第${this._stage}程`;
    this.resume();
    if (!tpl) return;
    const { isGuide } = this;
    this._game = new GuysGame(_ui, tpl, (win) => this._over(win), isGuide ? () => this._explainGates() : null);
    if (isGuide) neighbours.guideManager?.pushGuide(HOW_TO_STEER);
  }

  /** The first run of a player is a guided one. */
  get isGuide(): boolean {
    return this._stage === 1 && !!neighbours.guideManager && !SysRef.othersManager.checkGuide(HOW_TO_CHOOSE);
  }

  private _explainGates(): void {
    neighbours.guideManager?.removeGuide(HOW_TO_STEER);
    neighbours.guideManager?.pushGuide(HOW_TO_CHOOSE, true);
    this.pause();
  }

  private _over(win: boolean): void {
    this._game?.stop();
    if (!win) {
      GuysFailPanel.getMe().open({ id: this._stage });
      return;
    }
    const { boxWin, btnBack, btnNext } = this._ui;
    this._count();
    boxWin.visible = true;
    btnNext.visible = this._isFirstOfAll || this._stage < GuysTpl.count;
    btnNext.label = this._isFirstOfAll ? '到了' : '下一程';
    btnNext.x = btnBack.visible ? RIGHT : MIDDLE;
    btnBack.x = btnNext.visible ? LEFT : MIDDLE;
  }

  /** The server may hear of it later: the next road counts all the same. */
  private _count(): void {
    if (this._isFirstOfAll || this._stage !== this._won + 1) return;
    this._won++;
    SysRef.earned.send('120.1', { game: SideGame.ROADS, level: this._stage });
  }

  private _mayRun(stage: number): boolean {
    if (isOpen(stage)) return true;
    SendMsgTools.messageLocalText(Texts.NEEDS_STORY, [GuysTpl.find(stage)?.condi ?? 0]);
    return false;
  }

  private _chooseRole(): void {
    this.closeMe();
    SysRef.actEntranceManager.showLoading(true);
    SysRef.funEntranceManager.hideByCmder(SysRef.stageField, false);
    CreateRolePanel.getMe().openMe();
  }
}

/** The story has come far enough. */
const isOpen = (stage: number): boolean => (GuysTpl.find(stage)?.condi ?? 0) < SysRef.autoHuntingManager.stageID;

import type { PointerInput } from '#engine';
import { mainLoop, Timer } from '#engine';
import { ManagerBase, SysRef, UIStage } from '#game';
import { pindaoUI } from '#views';
import { KnifeDebug } from './KnifeDebug';
import type { KnifeField } from './KnifeField';
import { FRAME } from './KnifeField';
import { KnifeMap } from './KnifeMap';
import { KILLS } from './MGknifelevelTpl';

/** The game has a clock of its own, which doesn't jump after a stall. */
const clock = new Timer(true);

/** The screen of the knife game: a finger leads the player over the field. */
export class MGKnifeManager extends ManagerBase<pindaoUI> {
  private _map: KnifeMap | null = null;
  private _debug: KnifeDebug | null = null;
  private _field: KnifeField | null = null;
  /** Ms that were shown already. */
  private _shown = 0;

  constructor() {
    super(pindaoUI);
  }

  /** Null before it has loaded. */
  get map(): KnifeMap | null {
    return this._map;
  }

  override get runsAlone(): boolean {
    return true;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._map = new KnifeMap(_ui);
    this._debug = new KnifeDebug(_ui);
    _ui.boxPaused.on('click', this, this.resume);
    _ui.joystick.on('joyChange', this, ({ x, y }) => this._field?.player.moveTo(x, y));
    _ui.joystick.on('joyChangeEnd', this, () => this._field?.player.stopMove());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Some players begin with this game: the picture of the login would lie above it.
    SysRef.actEntranceManager.hideLoading();
    SysRef.mgKnifeMain.begin();
  }

  /** Another field, or the same one once more. */
  init(field: KnifeField): void {
    this._field = field;
    this._ui.labPass.text = field.passTpl.name;
    this._map?.creatMap(field);
    SysRef.soundCtrl.enterMusic(this, field.passTpl.bgm);
    this.refreshInteg();
    this.resume();
  }

  pause(): void {
    this.stop();
    this._showButtons(true);
  }

  /** Nothing moves any more. */
  stop(): void {
    clock.clear(this, this._step);
  }

  resume(): void {
    this._shown = clock.now;
    clock.frameLoop(1, this, this._step);
    this._showButtons(false);
  }

  refreshInteg(): void {
    const { _field: field } = this;
    if (!field) return;
    const score = `得分 ${SysRef.mgKnifeMain.killIntegral}`;
    this._ui.labCount.text = field.passTpl.type === KILLS ? `还剩${Math.max(0, field.left)}人 · ${score}` : score;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnClose, btnPause, btnresume } = this._ui;
    if (target === btnPause) this.pause();
    else if (target === btnresume) this.resume();
    else if (target === btnClose) this.closeMe();
    else this._debug?.clicked(target, this._field);
  }

  /** Who leaves a run sees how it ended, also by the back button. */
  override closeMe(): void {
    const { mgKnifeMain } = SysRef;
    if (this.isOpen && mgKnifeMain.currPass && !UIStage.getMe().makesRoom) mgKnifeMain.gameOver(!!this._field?.isWon);
    else super.closeMe();
  }

  protected override afterClose(): void {
    super.afterClose();
    this.stop();
    this._field = null;
    this._map?.recover();
    SysRef.soundCtrl.leaveMusic(this);
    SysRef.mgKnifeMain.left();
  }

  /** As many frames of the game as have passed, whatever the screen shows. */
  private _step(): void {
    const { _field: field } = this;
    if (!field) return;
    if (mainLoop.hidden) {
      // Nobody is cut down while they look away.
      this.pause();
      return;
    }
    for (; this._shown + FRAME <= clock.now; this._shown += FRAME) field.step();
    this._map?.creamUpdate(field);
    this._debug?.update(field);
    this.refreshInteg();
    SysRef.mgKnifeMain.walkThrough();
  }

  private _showButtons(isPaused: boolean): void {
    this._ui.btnPause.visible = !isPaused;
    this._ui.btnresume.visible = this._ui.boxPaused.visible = isPaused;
  }
}

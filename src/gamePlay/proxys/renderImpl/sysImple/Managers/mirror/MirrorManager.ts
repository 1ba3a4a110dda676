/*
 * Hosts a MirrorGame on its panel and decides what follows when a game ends or the player wants to
 * quit. A stage comes in through open, every start goes through restart, and the game reports back
 * through onOver. The outcome then goes to MirrorResult, whose callbacks restart the stage or
 * close this screen.
 */
import { ManagerBase, MessageBoxTree, StrTools, SysRef, UIStage } from '#game';
import { Framework } from '#src/kelto/framework/Framework';
import { xiaoxiaoleUI } from '#views';
import { starsOf } from './board/starsOf';
import { MirrorGame } from './MirrorGame';
import { MirrorResult } from './MirrorResult';
import type { MirrorTpl } from './MirrorTpl';

const ASK = 703; // 现在离开，这一局就不算了，要怎么做？
const LEAVE = 704; // 离开
const STAY = 705; // 继续
const AGAIN = 706; // 重来

/** The screen on which a stage is played. */
export class MirrorManager extends ManagerBase<xiaoxiaoleUI> {
  private _tpl: MirrorTpl | null = null;
  private _game!: MirrorGame;

  constructor() {
    super(xiaoxiaoleUI);
  }

  open(tpl: MirrorTpl): void {
    // Stored before anything opens, because both ways end in restart, which reads it: at once when
    // the screen is open, otherwise from afterOpen.
    this._tpl = tpl;
    if (this.isOpen) this.restart();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._game = new MirrorGame(this._ui);
    this._game.onOver = (missing, point) => this._over(missing, point);
    this._ui.listLog.visible = Framework.getMe().isDebug;
    this._ui.btnClose.on('click', this, this._ask);
  }

  override get runsAlone(): boolean {
    return true;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.restart();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._game.gameOver();
  }

  restart(): void {
    if (this._tpl) this._game.initGame(this._tpl);
  }

  private _ask(): void {
    const [ask, leave, stay, again] = [ASK, LEAVE, STAY, AGAIN].map((id) => StrTools.getLocalText(id));
    const close = (): void => this.closeMe();
    MessageBoxTree.getMe().showMe(ask, leave, stay, again, close, null, () => this.restart());
  }

  private _over(missing: number, score: number): void {
    const tpl = this._tpl!;
    // Unmet goals give no star, however high the score.
    const star = missing ? 0 : starsOf(score, tpl);
    MirrorResult.getMe().show({ tpl, missing, score, star, again: () => this.restart(), leave: () => this.closeMe() });
    // Sent only for a win, and after show, which empties the prizes that the reply to this message
    // fills in.
    if (star) SysRef.earned.send('28.136', { index: tpl.id, score, star });
  }
}

/*
 * Shows how a riddle ended and leads on from there. showRet stores the outcome before it opens the
 * window, because afterOpen fills the whole view from these fields.
 */
import type { ItemEntry } from '#game';
import { ManagerBase, SysRef, UIStage } from '#game';
import { mini10UI } from '#views';
import { MiniGameTpl } from './MiniGameTpl';
import { lampOf } from './riddleLamps';

/** How a riddle ended, and the way to the next one. */
export class GameOverManager extends ManagerBase<mini10UI> {
  private _win = false;
  private _id = 0;
  private _rewards: readonly ItemEntry[] = [];

  constructor() {
    super(mini10UI);
  }

  showRet(win: boolean, id: number, rewards: readonly ItemEntry[] = []): void {
    this._win = win;
    this._id = id;
    this._rewards = rewards;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGo.on('click', this, () => {
      this.closeMe();
      // After a win the riddle whose turn it is now, after a loss the same one again.
      if (this._win) SysRef.miniGame.play();
      else SysRef.miniGame.play(this._id);
    });
    this._ui.btnBack.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _rewards, _ui, _win } = this;
    _ui.labTitle.text = _win ? '猜着了' : '差一点';
    _ui.labWords.text = _win ? (MiniGameTpl.find(this._id)?.tip ?? '') : '时间到了，谜还在，人也还在';
    _ui.listRwd.array = _rewards;
    const { cellWidth, parent, spaceX } = _ui.listRwd;
    // Centres the row; cellWidth includes the gap, and the last gap comes off. Two cells of 110
    // with a gap of 10 in a parent of 600 start at (600 - 220 + 10) / 2 = 195.
    _ui.listRwd.x = (parent!.width - _rewards.length * cellWidth + spaceX) / 2;
    const { lit, off } = lampOf(MiniGameTpl.find(this._id)?.type ?? 0);
    _ui.imgLamp.skin = _win ? lit : off;
    _ui.imgRays.visible = _win;
    _ui.btnGo.label = _win ? '下一题' : '再猜一次';
    // After a win stageId is expected to be at the next riddle; behind the last one canPlay finds
    // none, and the button goes.
    _ui.btnGo.visible = !_win || SysRef.miniGame.canPlay(SysRef.miniGame.stageId);
  }
}

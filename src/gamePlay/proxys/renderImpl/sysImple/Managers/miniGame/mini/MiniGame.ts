import { ManagerBase, SysRef } from '#game';
import { miniGameUI } from '#views';
import { MiniGamePlay } from './MiniGamePlay';

/** The window of the stone courts. */
export class MiniGame extends ManagerBase<miniGameUI> {
  private _play: MiniGamePlay | null = null;

  constructor() {
    super(miniGameUI);
  }

  protected override initManager(): void {
    SysRef.mgCenterView.register(this, () => ({
      name: '推石出院',
      words: '石头不会自己走，人会',
      picture: 'ui/mini/doorCourt.webp',
      gifts: '',
      today: `第${MiniGamePlay.reached + 1}院`,
    }));
  }

  override get runsAlone(): boolean {
    return true;
  }

  protected override initPanel(): void {
    this._play = new MiniGamePlay(this._ui, () => this.closeMe());
  }

  /** Runs when all courts are behind the player, in place of closing the window. */
  registerClearanceCallback(cb: () => void): void {
    if (this._play) this._play.cb = cb;
  }
}

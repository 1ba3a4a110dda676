import { ManagerBase, SysRef } from '#game';
import { miniGameUI } from '#views';
import { SideGame } from '../SideGame';
import { CourtTpl } from './CourtTpl';
import { levels } from './MiniGameCnf';
import { MiniGamePlay } from './MiniGamePlay';

/** The window of the stone courts. */
export class MiniGame extends ManagerBase<miniGameUI> {
  private _play: MiniGamePlay | null = null;
  /** Courts that are behind the player. */
  private _won = 0;
  /** Who has seen all walks through them again, and is here now. */
  private _again = 0;

  constructor() {
    super(miniGameUI);
  }

  protected override initManager(): void {
    this.follow({ '120.2': ({ courts }) => (this._won = courts) });
    SysRef.mgCenterView.register(this, () => ({
      name: '推石出院',
      words: '石头不会自己走，人会',
      picture: 'ui/mini/doorCourt.webp',
      gifts: CourtTpl.find(this._won + 1)?.rwd ?? [],
      today: `第${this._reached + 1}院`,
    }));
  }

  override get runsAlone(): boolean {
    return true;
  }

  /** From 0. */
  private get _reached(): number {
    return this._won < levels.length ? this._won : this._again;
  }

  protected override initPanel(): void {
    this._play = new MiniGamePlay(
      this._ui,
      (court) => this._passed(court),
      () => this.closeMe(),
    );
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._play?.goTo(this._reached);
  }

  private _passed(court: number): void {
    this._again = (court + 1) % levels.length;
    if (court !== this._won) return;
    // The server may hear of it later: the next court counts all the same.
    this._won++;
    SysRef.earned.send('120.1', { game: SideGame.COURTS, level: this._won });
  }

  /** Runs when all courts are behind the player, in place of closing the window. */
  registerClearanceCallback(cb: () => void): void {
    if (this._play) this._play.cb = cb;
  }
}

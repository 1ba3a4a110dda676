import type { Sprite, View } from '#engine';
import { ManagerBase, OldView, SysRef } from '#game';
import { BootView } from '#src/game/orv/bootstrap/BootView';
import { juqing2UI, juqing3UI, juqingUI } from '#views';
import { StoryDescPanel } from './StoryDescPanel';

type StoryView = View & { readonly boxBgEff: Sprite };

/** The first battle that anybody sees. */
const OPENING = 100;

/** Tells the stories that come before a player has a role. */
export class StoryManager extends ManagerBase {
  /** Of the story that is told now. */
  private _done: (() => void) | null = null;
  private _panels: ManagerBase[] = [];

  protected override initManager(): void {
    // The login begins anew, and the story with it.
    this.follow({ logicShowOffLine: this.stop });
  }

  /** The night when the bell broke: pictures, a battle, pictures. Each can be skipped. */
  playOpening(done: () => void): void {
    const { storyField } = SysRef;
    this._begin(done);
    storyField.warm(OPENING);
    const pictures = this._show(juqingUI, 'juqing', () => {
      storyField.endOpenPanel = this._show(juqing2UI, 'juqing2', () => this._end(), false);
      storyField.play(OPENING);
    });
    pictures.staysInSight = true;
  }

  /** What leads to the game of running. */
  playFerry(done: () => void): void {
    this._begin(done);
    this._show(juqing3UI, 'juqing3', () => this._end());
  }

  /** Nobody hears of its end. */
  stop(): void {
    if (!this._done) return;
    this._done = null;
    SysRef.storyField.endOpenPanel = null;
    SysRef.storyField.checkFinishChlg(true);
    for (const panel of this._panels) panel.closeMe();
    OldView.getMe().cross();
    this._uncover(false);
  }

  private _begin(done: () => void): void {
    this.stop();
    this._done = done;
    this._panels = [];
    OldView.getMe().keep(undefined, this._isCovered);
    this._uncover(true);
  }

  private _show<V extends StoryView>(view: new () => V, scene: string, then: () => void, open = true) {
    const done = this._done;
    const panel = StoryDescPanel.showDesc(view, scene, () => this._done === done && then(), open);
    this._panels.push(panel);
    return panel;
  }

  private _end(): void {
    const done = this._done;
    this._done = null;
    this._uncover(false);
    done?.();
  }

  /** The picture of the login lies above all panels until the city stands. */
  private get _isCovered(): boolean {
    return !SysRef.funEntranceManager.isOpen;
  }
  private _uncover(on: boolean): void {
    if (BootView.self && this._isCovered) BootView.self.loading = !on;
  }
}

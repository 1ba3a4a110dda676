/*
 * Keeps at most one view for a panel. The first opening makes the view and wires it in
 * `initPanel`; another opening while it is there only runs `afterOpen` again. Closing destroys it,
 * so the next opening starts with a new view, and subclasses can compare views to notice that an
 * answer comes too late.
 */
import type { View } from '#engine';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { whenDrawable } from '#src/game/orv/login/view/whenDrawable';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';

/** A panel that shows before the game has loaded. */
export abstract class BootPanel<V extends View> {
  protected _view: V | null = null;

  protected constructor(private readonly _make: () => V) {}

  get isOpen(): boolean {
    return !!this._view;
  }
  get view(): V | null {
    return this._view;
  }

  openMe(): void {
    whenDrawable(this, () => {
      if (!this._view) {
        this._view = this._make();
        this.initPanel(this._view);
        // Above the picture of loading, which goes on meanwhile.
        LoginMessage.layer.addChild(this._view);
      }
      this.afterOpen(this._view);
    });
  }

  closeMe(): void {
    LoaderTask.letGo(this);
    this._view?.destroy();
    this._view = null;
  }

  protected abstract initPanel(view: V): void;
  protected afterOpen(_view: V): void {}
}

/*
 * Shows whichever heroes the caller hands over, in a scrolling list. Enter through showHeros: it
 * stores them before opening, and afterOpen puts a copy into the list. Opening it directly shows
 * the heroes of the last call.
 */
import type { LivingHero } from '#game';
import { ManagerBase, UIStage, UITools } from '#game';
import { yuanzheng1UI } from '#views';

/** Everybody on the way, with their wounds. */
export class HeroListPanel extends ManagerBase<yuanzheng1UI> {
  private _heroes: readonly LivingHero[] = [];

  constructor() {
    super(yuanzheng1UI);
  }

  showHeros(heroes: readonly LivingHero[]): void {
    this._heroes = heroes;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listHeros, this._ui.imgTipMore, null, true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listHeros.array = [...this._heroes];
  }
}

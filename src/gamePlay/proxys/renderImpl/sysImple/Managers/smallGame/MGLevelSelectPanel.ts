/*
 * Fills a list with the level rows of one game: `open` stores the request before it opens the
 * panel, because `afterOpen` and `_render` read it from `_info`.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { xiaoyouxi1UI } from '#views';
import { MGBaseTpl } from './MGBaseTpl';
import { MGLevelTpl } from './MGLevelTpl';

/** The levels of a small game. */
export class MGLevelSelectPanel extends ManagerBase<xiaoyouxi1UI> {
  private _info: { readonly gameId: number; readonly levelId?: number } = { gameId: 1 };

  constructor() {
    super(xiaoyouxi1UI);
  }

  /** With a level, that one is in sight; else the first that wasn't won. */
  open(info: { readonly gameId: number; readonly levelId?: number }): void {
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override initManager(): void {
    this.followOpen({ '28.253': this._render });
  }

  protected override afterOpen(): void {
    this._render();
    const { gameId, levelId = 0 } = this._info;
    const levels = MGLevelTpl.getTplsByGameId(gameId);
    const next = levels.findIndex((level) => !SysRef.mgData.isPass(gameId, level.levelId));
    const played = levels.findIndex((level) => level.levelId === levelId);
    // The row above the wanted level is scrolled to, so index 4 gives 3 and the level before it
    // can be seen too. With no match and all levels won, both indexes are -1, and the list starts
    // at 0.
    this._ui.list.scrollTo(Math.max(0, (played < 0 ? next : played) - 1));
  }

  private _render(): void {
    const { gameId } = this._info;
    this._ui.labTitle.text = MGBaseTpl.getTplByGameId(gameId)?.name ?? '';
    this._ui.list.array = MGLevelTpl.getTplsByGameId(gameId);
  }
}

import type { Sprite, View } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { isBar, mainScreen } from './MainBars';
import type { ManagerBase } from './ManagerBase';
import type { PanelState, StagePosConfig } from './StagePosConfig';

/** The middle of a window's title. */
const TITLE = 60;

/** How each panel shows, and how the open ones lie above each other. `UIStage` changes it; all others ask. */
export abstract class PanelStack {
  protected readonly _panels = new Map<View, PanelState>();
  /** Open ones that are not fixed, last opened last. */
  protected _open: readonly View[] = [];

  // --- Settings, made in `initPanel`
  setStagePosConfig(panel: View, config: StagePosConfig): void {
    Object.assign(this._stateOf(panel), config);
  }

  getStagePosConfig(panel: View): Readonly<PanelState> | null {
    return this._panels.get(panel) ?? null;
  }

  /** The panels of an icon frame show in another box from now on. */
  updateStagePosConfig(bottomViewId: number, box: Sprite | null): void {
    for (const state of this._panels.values()) if (state.bottomViewId === bottomViewId) state.uiStage = box;
  }

  /** There is no such panel any more. */
  forget(panel: View): void {
    this._panels.delete(panel);
  }

  // --- What lies where
  /** The window on top, while the player sees one. */
  get topWindow(): View | undefined {
    return this._open.findLast((panel) => panel.visible && !isBar(panel));
  }

  /** Whether no other window lies above its panel. */
  isOnTop(manager: ManagerBase): boolean {
    const top = this._open.findLast((panel) => !isBar(panel));
    return !!top && this._cmderOf(top) === manager;
  }

  /** Whether a window lies above the one that holds this. */
  covers(sprite: Sprite): boolean {
    const top = this.topWindow;
    return !!top && !isWithin(sprite, top);
  }

  /** The open window that holds this. */
  windowAround(sprite: Sprite): ManagerBase | null {
    let above: Sprite | null = sprite;
    while (above && !this._open.includes(above as View)) above = above.parent;
    return above && this._cmderOf(above as View);
  }

  /** The open ones of a kind. */
  windowsOf(kind: abstract new (...given: never[]) => ManagerBase): ManagerBase[] {
    return this._open.flatMap((panel) => this._cmderOf(panel) ?? []).filter((cmder) => cmder instanceof kind);
  }

  /** Those that open in this one. */
  pagesIn(panel: View): ManagerBase[] {
    return [...this._panels.values()].flatMap(({ cmder, uiStage }) =>
      cmder && uiStage && isWithin(uiStage, panel) ? cmder : [],
    );
  }

  hasFloatUI(besides?: ManagerBase): boolean {
    return this._floatPanels.some((panel) => !isBar(panel) && (!besides || this._cmderOf(panel) !== besides));
  }

  /**
   * From the head of the screen to the middle of what is told there for a moment: below the first row of icons in the city and
   * the head of battles, and across the title of windows, which is the one thing there that nobody needs just then.
   */
  get headline(): number {
    const { topWindow } = this;
    if (topWindow) return Number(topWindow.ui.headline ?? TITLE);
    return mainScreen().funEntranceManager?.HomeMode ? 290 : 204;
  }

  // --- What the player does there
  /** A game is played that needs no connection. */
  get playsAlone(): boolean {
    return this._open.some((panel) => this._cmderOf(panel)?.runsAlone);
  }

  /** A game is played that goes on after the connection was lost. */
  get playsOn(): boolean {
    return this._open.some((panel) => this._cmderOf(panel)?.outlastsLine);
  }

  /** Somewhere the player hasn't saved yet what they do. */
  get holdsEdits(): boolean {
    return this._open.some((panel) => this._cmderOf(panel)?.holdsEdits);
  }

  // --- For the stage itself
  protected _stateOf(panel: View): PanelState {
    let state = this._panels.get(panel);
    if (!state) {
      state = { isOpen: false, cmder: null, tween: null };
      this._panels.set(panel, state);
    }
    return state;
  }

  /** Whose panel it is, or was last. */
  protected _cmderOf(panel: View): ManagerBase | null {
    return this._panels.get(panel)!.cmder;
  }

  protected _layerOf({ fixUI, uiStage }: PanelState): Sprite {
    return uiStage ?? (fixUI ? OrvRender.myMain : OrvRender.myFloat);
  }

  protected _isFloat(state: PanelState): boolean {
    return !state.fixUI && this._layerOf(state) === OrvRender.myFloat;
  }

  protected get _floatPanels(): View[] {
    return this._open.filter((panel) => this._isFloat(this._panels.get(panel)!));
  }

  /** Those that others close, lowest first. */
  protected get _easyClose(): View[] {
    return this._floatPanels
      .filter((panel) => !this._panels.get(panel)!.strict4Close)
      .sort((a, b) => a.zOrder - b.zOrder);
  }
}

export function isWithin(sprite: Sprite, panel: View): boolean {
  let above: Sprite | null = sprite;
  while (above && above !== panel) above = above.parent;
  return above !== null;
}

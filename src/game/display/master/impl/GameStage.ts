import type { Sprite, Stage } from '#engine';
import { debugOverlay } from '#engine';
import type { GameState } from '#src/game/orv/render/CoreNotices';
import { UILayer } from '../ui/components/UILayer';
import { LayerProxy } from './LayerProxy';
import { paintBands } from './safeAreaBars';

const DEBUG_LINES = 30;

/** The layers of the stage, and which of them show. */
export class GameStage {
  /** From bottom to top. */
  private readonly _layers = {
    map: new LayerProxy(),
    module: new LayerProxy(),
    sky: new LayerProxy(),
    main: new UILayer(),
    float: new UILayer(),
    tips: new UILayer(),
    mainMask: new LayerProxy(),
    boot: new UILayer(),
    maploader: new LayerProxy(),
    preloader: new LayerProxy(),
    alert: new UILayer(),
    debug: new LayerProxy(),
  };
  private _state: GameState = 'preloading';
  private _debugTxt: readonly string[] = [];
  private _showsDebugTxt = false;

  constructor(private readonly _stage: Stage) {
    for (const [name, layer] of Object.entries(this._layers)) {
      layer.name = name;
      _stage.addChild(layer);
    }
    this.updateState(this._state);
  }

  get state(): GameState {
    return this._state;
  }

  setState(state: GameState): void {
    this._state = state;
    this.updateState(state);
  }

  updateState(state: GameState): void {
    this._lockAll(state === 'lock' || state === 'lockalert');
    switch (state) {
      case 'preloading':
        this._show({ game: false, boot: false, maploader: false, preloader: true });
        break;
      case 'login':
        this._show({ game: false, boot: true, maploader: false, preloader: false });
        break;
      case 'maploading':
        this._show({ game: false, maploader: true, preloader: false });
        break;
      case 'normal':
        this._show({ game: true, maploader: false, preloader: false });
        // Phones are turned and unfolded, and some hosts tell of their edges late.
        this._stage.on('resize', this, this.renderSafeArea);
        this.renderSafeArea();
    }
  }

  renderSafeArea(): void {
    paintBands(this._layers.alert);
  }

  addDebugTxt(line: string): void {
    this._debugTxt = [...this._debugTxt, line].slice(-DEBUG_LINES);
    if (this._showsDebugTxt) debugOverlay.text = this._debugTxt.join('\n');
  }

  toggleShowDebugTxt(): void {
    this._showsDebugTxt = !this._showsDebugTxt;
    debugOverlay.text = this._showsDebugTxt ? this._debugTxt.join('\n') : '';
  }

  getStage(): Stage {
    return this._stage;
  }
  getMap(): Sprite {
    return this._layers.map;
  }
  getModule(): Sprite {
    return this._layers.module;
  }
  getSky(): Sprite {
    return this._layers.sky;
  }
  getMain(): UILayer {
    return this._layers.main;
  }
  getFloat(): UILayer {
    return this._layers.float;
  }
  getTips(): UILayer {
    return this._layers.tips;
  }
  getMainMask(): Sprite {
    return this._layers.mainMask;
  }
  getBoot(): UILayer {
    return this._layers.boot;
  }
  getMaploader(): Sprite {
    return this._layers.maploader;
  }
  getPreloader(): Sprite {
    return this._layers.preloader;
  }
  getAlert(): UILayer {
    return this._layers.alert;
  }
  getDebug(): Sprite {
    return this._layers.debug;
  }

  /** Layers that are not named stay as they are. */
  private _show({ game, ...others }: { game: boolean; boot?: boolean; maploader: boolean; preloader: boolean }): void {
    const { map, module, main, float, tips } = this._layers;
    for (const layer of [map, module, main, float, tips]) layer.visible = game;
    for (const [name, on] of Object.entries(others)) this._layers[name as keyof typeof others].visible = on;
  }

  private _lockAll(locked: boolean): void {
    for (const layer of Object.values(this._layers)) layer.mouseEnabled = !locked;
  }
}

import { Label, Picture, stage, timer } from '#engine';
import { single } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { UILayer } from '../../display/master/ui/components/UILayer';
import { startText } from '../../orv/render/sysTools/utils/startText';

/** Covers the whole stage with a picture while something loads. */
export class BlackScreen {
  private readonly _layer = new UILayer();
  private readonly _ground = new Picture();
  private readonly _state = new Label();
  private _ticks = 0;

  constructor() {
    Object.assign(this._ground, { left: 0, right: 0, top: 0, bottom: 0, sizeGrid: '1336,0,0,0' });
    Object.assign(this._state, { left: 0, right: 0, bottom: 300, align: 'center', color: '#EDEEF0', fontSize: 24 });
    this._layer.addChild(this._ground);
    this._layer.addChild(this._state);
    const { preloadRight } = GameArgs.args;
    if (!preloadRight) return;
    const rights = new Picture();
    Object.assign(rights, { skin: preloadRight, centerX: 0, bottom: 80 });
    this._layer.addChild(rights);
  }

  static getMe(): BlackScreen {
    return single(BlackScreen);
  }

  /** Without a picture it goes away. */
  show(picture?: string): void {
    timer.clear(this, this.tikBS);
    if (!picture) {
      this._layer.removeSelf();
      return;
    }
    this._ground.skin = picture;
    stage.addChild(this._layer);
    this.tikBS();
    timer.loop(300, this, this.tikBS);
  }

  tikBS(): void {
    this._state.text = startText(565 /* 正在加载资源 */) + '.'.repeat(this._ticks++ % 4);
  }
}

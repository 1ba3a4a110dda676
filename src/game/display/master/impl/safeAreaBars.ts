import { device, host, Sprite, stage } from '#engine';
import { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { UILayer } from '../ui/components/UILayer';

/** The line at the foot of the screen that iOS draws, where the host doesn't say how high it is. */
const IOS_FOOT = 10;

/** Paints the bands above and below the layer that the phone's edges cover. */
export function paintBands(layer: Sprite): void {
  const { bottom, top: notch } = host.covered;
  if (device.isIOS || bottom) UILayer.safeAreaBottom = bottom || IOS_FOOT;
  // Channels may know better.
  UILayer.safeAreaTop ||= notch;
  const unit = stage.height / stage.clientHeight;
  const { safeAreaBottom, safeAreaTop } = UILayer;
  const top = safeAreaTop && Math.ceil(safeAreaTop * unit) + 10;
  paint(layer, 'safeAreaTop', -top, top);
  paint(layer, 'safeAreaBottom', layer.height, Math.ceil(safeAreaBottom * unit));
}

function paint(layer: Sprite, name: string, y: number, height: number): void {
  layer.getChildByName(name)?.destroy();
  const bar = height ? makeBar(height) : null;
  if (!bar) return;
  bar.name = name;
  bar.y = y;
  layer.addChild(bar);
}

function makeBar(height: number): Sprite | null {
  const { safeAreaBG, safeAreaBGSizeGrid = '', safeAreaColor } = GameArgs.args;
  const { width } = stage;
  if (safeAreaColor) {
    const bar = new Sprite();
    bar.graphics.fillRect(0, 0, width, height, safeAreaColor);
    return bar;
  }
  if (!safeAreaBG) return null;
  const bar = new EditorImg(safeAreaBG);
  bar.sizeGrid = safeAreaBGSizeGrid;
  bar.width = width;
  bar.height = height;
  return bar;
}

import type { Sprite } from '#engine';
import { Box, stage } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { InsMapTpl } from '../rows/InsMapTpl';

/** Pixels of a landscape for one unit. */
const DENSITY = 1.5;
/** What lies above its lowest lines, in units. */
const ABOVE = 1623;

/** The layers of a scene in which a battle takes place. */
interface GroundLayers {
  readonly boxField0: Sprite;
  readonly boxFieldEffect0: Sprite;
  readonly boxField1: Sprite;
  readonly boxFieldEffect1: Sprite;
}

/** The landscape behind a battle: pictures and effects, far and near. */
export class BattleGround {
  constructor(private readonly _ui: GroundLayers) {}

  /** `offsetH` is how much higher than its pictures the screen is: their lowest lines fill the rest. */
  render(mapRes: number, offsetH = 0): void {
    this.clear();
    const row = TplTable.getTbl(InsMapTpl).getTplInfo(mapRes);
    if (!row) return;
    const { boxField0, boxField1, boxFieldEffect0, boxFieldEffect1 } = this._ui;
    addPictures(boxField0, row.farMap, offsetH);
    addPictures(boxField1, row.closeMap, offsetH);
    addEffects(boxFieldEffect0, row.farEffect, boxFieldEffect0);
    addEffects(boxFieldEffect1, row.closeEffect, boxFieldEffect0);
  }

  /** Screens that are higher than its pictures show them larger. */
  cover(): void {
    const { boxField0, boxField1, boxFieldEffect0, boxFieldEffect1 } = this._ui;
    for (const layer of [boxField0, boxField1, boxFieldEffect0, boxFieldEffect1])
      layer.scaleX = layer.scaleY = Math.max(1, stage.height / layer.height);
  }

  clear(): void {
    const { boxField0, boxField1, boxFieldEffect0, boxFieldEffect1 } = this._ui;
    for (const layer of [boxField0, boxField1, boxFieldEffect0, boxFieldEffect1])
      for (const child of [...layer.children]) child.destroy();
  }

  /** It stays until the next battle. */
  clean(): void {}
}

function addPictures(layer: Sprite, pictures: InsMapTpl['farMap'], offsetH: number): void {
  for (const [name, x, y] of pictures) {
    const picture = new ResImage();
    picture.skin = ResUrls.getMe().getFullResUrl('map', name) ?? '';
    if (offsetH)
      Object.assign(picture, { height: (layer.height + offsetH) * DENSITY, sizeGrid: `${ABOVE * DENSITY},0,0,0` });
    layer.addChild(Object.assign(picture, { x, y, scaleX: 1 / DENSITY, scaleY: 1 / DENSITY }));
  }
}

function addEffects(layer: Sprite, effects: readonly (readonly number[])[], size: Sprite): void {
  for (const [id, x = 0, y = 0] of effects) {
    const box = Object.assign(new Box(), { x, y, width: size.width, height: size.height });
    layer.addChild(box);
    ResGetTools.playComBatSkEffect(box, id, 'texiao', true);
  }
}

import { Box, create, Label } from '#engine';
import { IconApe } from '#src/game/orv/render/sysTools/comp/IconApe';
import type { ItemRecord } from '../../logicImpl/ItemRecord';
import { QualityType } from '../../logicImpl/types/QualityType';

const SIZE = 32;

/** Something that was dropped on the map. */
export interface Drop {
  /** It has not lain there before. */
  readonly bFreshDrop: boolean;
  readonly item: ItemRecord & {
    /** Cell of the map, also between two. */
    readonly dwCurx: number;
    readonly dwCury: number;
    readonly dwItemTmpId: number;
  };
}

/** Shows it by its icon and name, around its own origin. */
export class DropItem extends Box {
  constructor({ item }: Drop) {
    super();
    const { icon = '', name = '', quality = 0 } = item.baseInfo ?? {};
    const place = { x: -SIZE / 2, y: -SIZE / 2, width: SIZE, height: SIZE };
    this.addChild(Object.assign(new IconApe(icon && `${icon}.png`, false, false), place));
    const words = {
      text: name,
      fontSize: 14,
      stroke: 2,
      color: QualityType.getColor(quality),
      anchorX: 0.5,
      anchorY: 1,
      y: place.y,
    };
    this.addChild(create(Label, words));
  }

  dispose(): void {
    this.destroy();
  }
}

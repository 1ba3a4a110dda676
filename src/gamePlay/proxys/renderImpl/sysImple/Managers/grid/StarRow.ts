import { BitmapLabel, Box, create } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { getDescNum, getStarNum, getStarRes } from '../card/heroStars';

interface Look {
  readonly width: number;
  readonly height: number;
  /** Negative: they overlap. */
  readonly space: number;
  /** The row moves closer together than this needs. */
  readonly room?: number;
  readonly isHero?: boolean;
}

const GAP_AT_EDGES = 6;

/** Stars side by side. From eleven on one carries their number. */
export class StarRow extends Box {
  private _shown = '';

  /** Again only when there are others. */
  render(star: number, look: Look): void {
    const { height, isHero, room = Number.POSITIVE_INFINITY, width } = look;
    const shown = `${[star, width, height, room, isHero]}`;
    if (shown === this._shown) return;
    this._shown = shown;
    for (const old of [...this.children]) old.destroy();
    const count = getStarNum(star);
    const free = room - GAP_AT_EDGES;
    const isTight = count > 1 && count * width + (count - 1) * look.space > free;
    const space = isTight ? (free - count * width) / (count - 1) : look.space;
    const skin = ResLoader.getFullResUrl('uiOvCode', getStarRes(star, isHero)) ?? '';
    for (let i = 0; i < count; i++) {
      const icon = this.addChild(create(ResImage, { skin, width, height, x: i * (width + space) }));
      const text = getDescNum(star);
      if (text) icon.addChild(create(BitmapLabel, { text, font: 'num_putong', fontSize: 26, centerX: 0, centerY: 1 }));
    }
    this.width = count * width + Math.max(0, count - 1) * space;
    this.height = height;
  }
}

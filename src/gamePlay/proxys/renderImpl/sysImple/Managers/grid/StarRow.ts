import { Box, create } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { getDescNum, getStarNum, getStarRes } from '../card/heroStars';
import { cellLabel } from './cellLabel';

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
/** Of a star's height. */
const NUMBER = 0.72;

/** Stars side by side. From eleven on there is one, with their number beside it. */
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
    for (let i = 0; i < count; i++) this.addChild(create(ResImage, { skin, width, height, x: i * (width + space) }));
    this.width = count * width + Math.max(0, count - 1) * space;
    this.height = height;
    const text = getDescNum(star);
    if (!text) return;
    const number = this.addChild(cellLabel({ text, fontSize: Math.round(height * NUMBER), x: width, centerY: 0 })());
    this.width += number.width;
  }
}

/*
 * Draws roads as rows of small step pictures. startDrawLine lets a new Roads turn fort ids into
 * links, one for each pair of neighbours, and drawLine then sets the steps along each link. The
 * two maps differ in the positions taken from the fort's row and in spacing and scale. Positions
 * and textures are read at the time of the call, so a change of holder shows only after another
 * drawing.
 */
import type { Graphics, Point, Texture } from '#engine';
import { loader } from '#engine';
import { ResUrls, ThreeRealmsInfo } from '#game';
import { FortLinesStatus } from './FortLinesStatus';
import { FortManager } from './FortManager';

type Spot = Pick<Point, 'x' | 'y'>;

export interface Dot {
  readonly texture: Texture;
  readonly px: number;
  readonly py: number;
}
/** A row of steps. */
export interface Link {
  readonly from: Spot;
  readonly to: Spot;
  readonly texture: Texture | null;
  dots?: Dot[];
}

const STEP = 60;

export const getDistance = (a: Spot, b: Spot): number => Math.hypot(b.x - a.x, b.y - a.y);
/** In radians. */
export const calculateAngle = (a: Spot, b: Spot): number => Math.atan2(b.y - a.y, b.x - a.x);
/**
 * At least one, so drawLine still sets a step on a very short road: 300 at a spacing of 60 gives
 * 5, while 20 rounds to 0 and is raised to 1.
 */
const calculatePointsCount = (a: Spot, b: Spot, spacing = STEP): number =>
  Math.max(1, Math.round(getDistance(a, b) / spacing));

export const stepTexture = (file: string): Texture | null =>
  loader.get(ResUrls.getMe().getFullResUrl('uiOvCode', file) ?? '', 'image');

/** The last step lies one short of the end. Size 0 is the natural one. */
export function drawLine(
  graphics: Graphics,
  links: readonly Link[],
  records = false,
  spacing = STEP,
  radians = 0,
  scale = 1,
): void {
  for (const link of links) {
    const { from, texture, to } = link;
    // A link without a picture is passed over, and the others are still drawn.
    if (!texture) continue;
    const count = calculatePointsCount(from, to, spacing);
    for (let i = 0; i < count; i++) {
      // Half the picture is taken off so that its natural size is centred on the spot. From x 0 to
      // 300 with 5 steps the spots are 0, 60, 120, 180 and 240; a picture 20 wide then starts at
      // -10, 50 and so on.
      const px = from.x + ((to.x - from.x) * i) / count - texture.width / 2;
      const py = from.y + ((to.y - from.y) * i) / count - texture.height / 2;
      // Any turn other than 0 overrides scale and draws at natural size.
      const size = radians ? 0 : scale;
      graphics.drawTexture(texture, px, py, texture.width * size, texture.height * size, (radians * 180) / Math.PI);
      if (!records) continue;
      link.dots ??= [];
      link.dots.push({ texture, px, py });
    }
  }
}

/** Roads between neighbours, each once. */
class Roads {
  private readonly _drawn = new Set<string>();

  isConnected(a: number, b: number): boolean {
    return this._drawn.has(keyOf(a, b));
  }
  markConnected(a: number, b: number): void {
    this._drawn.add(keyOf(a, b));
  }

  /** Those of some forts that aren't drawn yet, on the map or on the small one. */
  between(forts: readonly number[], own: ReadonlyMap<number, unknown>, isSmall: boolean): Link[] {
    return forts.flatMap((id) => {
      const row = ThreeRealmsInfo.getFortTplById(id);
      return (row?.neighborFort ?? []).flatMap((near) => {
        const other = ThreeRealmsInfo.getFortTplById(near);
        // Neighbours may name each other: once 101 has drawn its road to 102, the one from 102 to
        // 101 is left out. Unknown forts give no road.
        if (!row || !other || this.isConnected(id, near)) return [];
        this.markConnected(id, near);
        // How many of the two ends are own forts, 0, 1 or 2; this chooses the picture of the road.
        const status = Number(own.has(id)) + Number(own.has(near));
        const texture = stepTexture(FortLinesStatus.getFortLineResByStatus(status));
        const [from, to] = [row, other].map(({ fortPos, miniPos }) => spotOf(isSmall ? miniPos : fortPos));
        return { from, to, texture };
      });
    });
  }
}

/** Draws the roads from these forts to their neighbours, on the map or on the small one. */
export function startDrawLine(
  graphics: Graphics,
  forts: readonly number[],
  scale = 0,
  isSmall = false,
  spacing = STEP,
): void {
  // Roads remembers pairs only for this one call, so each call draws the full set for its forts.
  const links = new Roads().between(forts, FortManager.getMe().getSecFortDic(), isSmall);
  drawLine(graphics, links, false, spacing, 0, scale);
}

/**
 * Sorted, so that both directions share a key: 102 and 101 give 101_102, as do 101 and 102.
 */
const keyOf = (a: number, b: number): string => [a, b].sort().join('_');
export const spotOf = ([x, y]: readonly number[]): Spot => ({ x, y });

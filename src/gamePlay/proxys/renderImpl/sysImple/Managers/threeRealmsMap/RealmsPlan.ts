import { Box, Point, Sprite, Tween } from '#engine';
import type { ThreeRealmsFortTpl } from '#game';
import { ThreeRealmsInfo, ThreeRealmsTools } from '#game';
import { colourOf } from './holders';

/** Half of the round map, and so many units of it one of the large map takes. */
const HALF = 339;
const SCALE = 330 / 2235;
/** Land of each kind of fort, as the large map has it: its inner and outer shore. */
const lands: Readonly<Record<number, readonly [number, number]>> = {
  1: [1830, 2210],
  2: [1310, 1690],
  3: [800, 1200],
  4: [370, 690],
  5: [0, 250],
};
/** The waters lie over the edge of the land, which wavers by so much. */
const SPILL = 10;
const SEA = '#6FA9AE';
const BORDER = '#4A3A2C';
const SEAM = '#FFFBE8';
const TURN = 360;
/** Ms in which land that changes hands takes its new colour. */
const FADE = 300;

/** Who holds each fort. */
type Holding = ReadonlyMap<number, number>;

/** Each fort owns its stretch of land, in the colour of whoever holds it. */
export class RealmsPlan extends Box {
  private _holding: Holding = new Map();
  /** As it was before the last change. */
  private _old: Sprite | null = null;

  /** `turns` when somebody looks already. */
  refresh(turns = false): void {
    const before = this._holding;
    const ids = [...ThreeRealmsInfo.fortTpl.keys()];
    this._holding = new Map(ids.map((id) => [id, ThreeRealmsTools.strongholdSectId(id)]));
    this._draw(this, this._holding);
    this._old ??= this.addChild(new Sprite());
    const old = this._old;
    Tween.clearAll(old);
    old.graphics.clear();
    if (!turns) return;
    this._draw(old, before);
    old.alpha = 1;
    Tween.to(old, { alpha: 0 }, FADE);
  }

  private _draw(land: Sprite, holding: Holding): void {
    land.graphics.clear();
    const forts = [...ThreeRealmsInfo.fortTpl.values()];
    for (const [type, [inner, outer]] of Object.entries(lands)) {
      const ring = forts
        .filter(({ fortType }) => fortType === Number(type))
        .map((fort) => ({ fort, angle: angleOf(fort) }))
        .sort((a, b) => a.angle - b.angle);
      this._drawRing(land, holding, ring, inner * SCALE - SPILL, outer * SCALE + SPILL);
    }
  }

  private _drawRing(
    { graphics }: Sprite,
    holding: Holding,
    ring: readonly { readonly fort: ThreeRealmsFortTpl; readonly angle: number }[],
    inner: number,
    outer: number,
  ): void {
    const holderAt = (i: number): number => holding.get(ring[i % ring.length].fort.fortId) ?? 0;
    /** Halfway to the next one. */
    const ends = ring.map(({ angle }, i) => {
      const next = ring[i + 1]?.angle ?? ring[0].angle + TURN;
      return (angle + next) / 2;
    });
    for (const i of ring.keys()) {
      const from = i ? ends[i - 1] : ends[ends.length - 1] - TURN;
      if (ring.length > 1) graphics.fillPie(HALF, HALF, outer, from, ends[i], colourOf(holderAt(i)));
      else graphics.fillCircle(HALF, HALF, outer, colourOf(holderAt(i)));
    }
    if (ring.length < 2) return;
    for (const [i, end] of ends.entries()) {
      const isBorder = holderAt(i) !== holderAt(i + 1);
      const points = [Math.max(0, inner), outer].map((radius) => pointAt(end, radius));
      graphics.strokeLine(points, isBorder ? BORDER : SEAM, isBorder ? 3 : 1);
    }
    graphics.fillCircle(HALF, HALF, Math.max(0, inner), SEA);
  }
}

const angleOf = ({ miniPos: [x, y] }: ThreeRealmsFortTpl): number => (Math.atan2(y - HALF, x - HALF) * 180) / Math.PI;
const pointAt = (angle: number, radius: number): Point => {
  const turn = (angle * Math.PI) / 180;
  return new Point(HALF + Math.cos(turn) * radius, HALF + Math.sin(turn) * radius);
};

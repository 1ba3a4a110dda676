import { localStore, timer } from '#engine';
import type { ManagerBase } from '#game';
import { MyLogicData, neighboursOf, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';

/** Where a scene begins when the player first comes by. */
const places = [
  { plot: 1, map: 1, x: 22, y: 37 },
  { plot: 2, map: 1, x: 74, y: 32 },
  { plot: 3, map: 1, x: 68, y: 18 },
  { plot: 4, map: 1, x: 44, y: 64 },
] as const;
/** Cells. */
const NEAR = 6;
const LOOK = 1000;

const neighbours = neighboursOf<{ readonly worldMap?: ManagerBase }>();

/** Looks where the player walks, and begins what happens there, once. */
export class PlotStarts {
  constructor(private readonly _play: (plot: number) => void) {}

  /** On each map that is walked. */
  watch(): void {
    timer.clear(this, this._look);
    if (neighbours.worldMap?.isOpen) timer.loop(LOOK, this, this._look);
  }

  private _look(): void {
    if (!neighbours.worldMap?.isOpen) {
      timer.clear(this, this._look);
      return;
    }
    // Nobody would see it behind a window, and it comes only once.
    if (UIStage.getMe().hasFloatUI(neighbours.worldMap)) return;
    const { wCurX = 0, wCurY = 0 } = OrvRender.logicData?.mainRole?.location ?? {};
    const isNear = (at: { readonly x: number; readonly y: number }): boolean =>
      Math.max(Math.abs(at.x - wCurX), Math.abs(at.y - wCurY)) <= NEAR;
    const key = `${MyLogicData.roleOnlyId}.plots`;
    const seen = (localStore.get(key) ?? '').split('_').map(Number);
    const here = places.find((at) => at.map === MyLogicData.getMapId() && isNear(at) && !seen.includes(at.plot));
    if (!here) return;
    localStore.set(key, [...seen.filter(Boolean), here.plot].join('_'));
    this._play(here.plot);
  }
}

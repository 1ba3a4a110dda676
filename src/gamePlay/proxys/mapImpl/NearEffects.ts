/*
 * Keeps map effects and gate animations in step with the cell it is given: what comes into reach
 * is created, what drops out is removed. Map effects are read from the logic data at each check
 * and shown by commands, while gates come from `reset` and are added to the ground sprite here.
 * Both checks compare nearness with what is already shown, so only a change costs anything.
 */
import type { Point, Sprite } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { EffectAnimation } from '../avatarImpl/animation/EffectAnimation';
import { EffectManager } from '../avatarImpl/effect/EffectManager';
import type { MapGateTpl } from './MapGateTpl';
import { MapUtil } from './MapUtil';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Cells along each axis. */
const SIGHT = 10;

/** Effects that lie on the map: only those near the player's role play. */
export class NearEffects {
  /** By `tmpId`. */
  private readonly _curMapEffects = new Set<number>();
  /** By the gate's id. */
  private readonly _curMapGates = new Map<number, EffectAnimation>();
  private _gatesInfo: readonly MapGateTpl[] = [];

  /** `_ground` is what gates lie on. */
  constructor(private readonly _ground: Sprite) {}

  /** Another map begins. */
  reset(gates: readonly MapGateTpl[]): void {
    for (const gate of this._curMapGates.values()) gate.dispose();
    this._curMapGates.clear();
    // Ids that stayed in the set would count as shown, and an effect with the same `tmpId` on the
    // next map would never be created.
    for (const id of this._curMapEffects) deleteMapEffect(id);
    this._curMapEffects.clear();
    this._gatesInfo = gates;
  }

  checkUpdateMapEffect(curGrid: Cell): void {
    for (const { tmpId, row } of OrvRender.logicData?.map?.effects ?? []) {
      const near = isNear(curGrid, row);
      // Near and shown, or far and not shown: a command goes out only when the border of sight is
      // crossed.
      if (near === this._curMapEffects.has(tmpId)) continue;
      if (near) {
        this._curMapEffects.add(tmpId);
        const { x, y, type, effectId, hidePlayer } = row;
        const body = { tmpId, x, y, type, effectId, hidePlayer };
        OrvRender.orvAvatar?.handleLogicCommand('createMudule', body, 'mapEffect');
      } else {
        this._curMapEffects.delete(tmpId);
        deleteMapEffect(tmpId);
      }
    }
  }

  checkUpdateGateEffect(curGrid: Cell): void {
    for (const { id, gateX: x, gateY: y, effID } of this._gatesInfo) {
      const shown = this._curMapGates.get(id);
      const near = isNear(curGrid, { x, y });
      if (near && !shown) {
        const effect = EffectManager.getEffect(`${effID}`, 'start', true);
        // The middle of the gate's cell, in pixels.
        const { x: left, y: top } = MapUtil.grid2Pix({ x, y }, true);
        this._ground.addChild(Object.assign(effect, { x: left, y: top }));
        this._curMapGates.set(id, effect);
      } else if (!near && shown) {
        shown.dispose();
        this._curMapGates.delete(id);
      }
    }
  }
}

/**
 * A square with its edge included: from 20, 20 a cell at 30, 10 is near, one at 31, 20 is not.
 */
const isNear = (a: Cell, b: Cell): boolean => Math.abs(a.x - b.x) <= SIGHT && Math.abs(a.y - b.y) <= SIGHT;

function deleteMapEffect(id: number): void {
  OrvRender.orvAvatar?.handleLogicCommand('removeMudule', { id }, 'mapEffect');
}

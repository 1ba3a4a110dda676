import type { Sprite } from '#engine';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { single } from '#src/kelto/framework/single';
import { SysRef } from '../../SysRef';
import { MapActType } from './MapActType';
import { ActHideTpl } from './tpl/ActHideTpl';

interface Way {
  readonly enter?: () => void;
  readonly leave?: () => void;
}

class Places {
  actID: number = MapActType.MAIN_TOWN;
  readonly bound = new Map<Sprite, number>();
  readonly ways = new Map<number, Way[]>();
}

/** What goes on now: the town, the hunt or a mode of battle. Parts of the screen come and go with it. */
export class MapSwitchTool {
  /** Of `MapActType`; 0 when nothing goes on. */
  static get mapActID(): number {
    return single(Places).actID;
  }

  /** Tells everyone by "uiMapChange". Without a type nothing goes on any more. */
  static handleMapChange(actID: number = MapActType.AUTO_HUNT): void {
    const places = single(Places);
    const last = places.actID;
    if (last === actID) return;
    places.actID = actID;
    for (const [node, row] of places.bound) {
      if (node.destroyed) places.bound.delete(node);
      else node.visible = shows(row, actID);
    }
    for (const { leave } of places.ways.get(last) ?? []) leave?.();
    for (const { enter } of places.ways.get(actID) ?? []) enter?.();
    SysRef.sendCall('uiMapChange', null);
  }

  /** From now on the node shows where a row of the interface plan says so. */
  static bindHideInAct(node: Sprite, row: number): void {
    single(Places).bound.set(node, row);
    node.visible = MapSwitchTool.showsInAct(row);
  }

  /** Whether what belongs to that row shows now. */
  static showsInAct(row: number): boolean {
    return shows(row, MapSwitchTool.mapActID);
  }

  static addInOutActHandler(actID: number, enter?: () => void, leave?: () => void): void {
    const { ways } = single(Places);
    ways.set(actID, [...(ways.get(actID) ?? []), { enter, leave }]);
  }
}

function shows(row: number, actID: number): boolean {
  const plan = TplTable.getTbl(ActHideTpl).getTplInfo(row);
  return !plan || plan.actList.includes(actID) === !!plan.showInAct;
}

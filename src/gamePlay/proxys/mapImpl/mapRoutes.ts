import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { Logger } from '#src/kelto/tools/log/Logger';
import { MapGateTpl } from './MapGateTpl';

/** A gate on the way, and where it leads. */
export type RouteNode = Pick<MapGateTpl, 'mapId' | 'dMapId' | 'gateX' | 'gateY' | 'dGateX' | 'dGateY'>;

export function gatesOf(mapId: number): readonly MapGateTpl[] {
  return TplTable.getTbl(MapGateTpl)
    .getFlattenList()
    .filter((gate) => gate.mapId === mapId);
}

/** All ways through gates from one map on, also those that end in a loop: the last gate tells. */
function getMapRoutines(mapId: number, targetMap: number, route: readonly RouteNode[] = []): RouteNode[][] {
  const isOver = mapId === targetMap || route.some((node) => node.mapId === mapId);
  const gates = isOver ? [] : gatesOf(mapId);
  if (gates.length) return gates.flatMap((gate) => getMapRoutines(gate.dMapId, targetMap, [...route, nodeOf(gate)]));
  if (!isOver) Logger.getMe().error('no gates info', getMapRoutines);
  return route.length ? [[...route]] : [];
}

const nodeOf = ({ mapId, dMapId, gateX, gateY, dGateX, dGateY }: MapGateTpl): RouteNode => ({
  mapId,
  dMapId,
  gateX,
  gateY,
  dGateX,
  dGateY,
});

/** The way with the fewest gates; null when none leads there. */
export function findMapRoute(mapId: number, targetMap: number): RouteNode[] | null {
  const routes = getMapRoutines(mapId, targetMap).filter((route) => route.at(-1)?.dMapId === targetMap);
  return routes.reduce<RouteNode[] | null>((best, route) => (best && best.length <= route.length ? best : route), null);
}

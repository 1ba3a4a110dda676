import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A gate from one map to another, by its cells on both. */
export class MapGateTpl extends record('mydb_mapgate_tbl', {
  id: 'id|d',
  mapId: 'mapId|d',
  gateX: 'gateX|d',
  gateY: 'gateY|d',
  dMapId: 'dMapId|d',
  dGateX: 'dGateX|d',
  dGateY: 'dGateY|d',
  effID: 'effID|d',
}) {}

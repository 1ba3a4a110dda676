import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A map of the world, in cells. */
export class MapInfoTpl extends record('mydb_mapinfo_tbl', {
  id: 'id|d',
  name: 'name|s',
  /** Names its settings and its picture. */
  resID: 'resID|d',
  width: 'width|d',
  height: 'height|d',
  /** The activity that runs on it. */
  actID: 'actID|d',
  /** Monsters stand in the way. */
  monCollide: 'monCollide|d',
  /** Shows while it loads. */
  tip: 'tip|s',
}) {}

/*
 * Ties the table of NPC placements to typed fields, and finds a row by its id; callers have to
 * deal with null.
 */
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Where an NPC stands. */
export class NpcGenTpl extends record('mydb_npcgen_tbl', {
  id: 'id|d',
  name: 'name|s',
  title: 'title|s',
  mapId: 'mapId|d',
  gridX: 'gridX|d',
  gridY: 'gridY|d',
  dir: 'dir|d',
  modelId: 'modelId|d',
}) {
  static queryByID(id: number): NpcGenTpl | null {
    return TplTable.getTbl(NpcGenTpl).getTplInfo(id);
  }
}

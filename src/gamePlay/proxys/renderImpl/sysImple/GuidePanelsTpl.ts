import { record } from '../../../../game/resource/pattern/resource/templates/record';

/** Which panels may open while a guide runs: the first row of each says. */
export class GuidePanelsTpl extends record(
  'mydb_yindao_tbl',
  { id: '组ID|d', canOpenUI: '可开启面板|s' },
  { force2Arr: true },
) {}

import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Effects that lie on a map, at cells. */
export class MapEffectTpl extends record(
  'mydb_MapEffect_tbl',
  {
    mapId: 'mapId|d',
    /** 1 marks safe ground, 4 is not shown. */
    type: 'type|d',
    x: 'x|d',
    y: 'y|d',
    effectId: 'effectId|s',
    hidePlayer: 'hidePlayer|d',
  },
  { force2Arr: true },
) {}

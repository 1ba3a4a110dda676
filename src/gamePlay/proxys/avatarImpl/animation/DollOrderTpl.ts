import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Where a unit of a figure lies among the others: in each direction, for each motion. */
export class DollOrderTpl extends record(
  'mydb_moxingcengji_tbl',
  {
    id: 'id|d',
    /** "default" is for all that have no row. */
    motion: 'motion|s',
    dirArr: ['dirArr|s', (_: object, text: string) => text.split('_').map(Number)],
  },
  { viceKey: 'motion' },
) {}

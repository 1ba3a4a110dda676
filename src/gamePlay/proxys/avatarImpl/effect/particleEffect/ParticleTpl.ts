import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Effects that play as rings of copies. */
export class ParticleTpl extends record(
  'mydb_lizitexiao_tbl',
  {
    id: '编号|d',
    motion: '后缀|s',
    /** 1 and 2 spread, 3 and 4 close in; the even ones have more copies further out. */
    type: '类型|d',
  },
  { viceKey: 'motion' },
) {}

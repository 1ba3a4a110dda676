import { record } from '#game';

/** An inscription, as far as the viewer of heroes needs it. */
export class MingwenTpl extends record('mydb_mingwen_tbl', { id: '索引|d', gid: '铭文id|d', type: '类型|d' }) {}

import { record } from '#game';

/** What the server announces, with places for names and things. */
export class NoticeTpl extends record('mydb_gonggao_tbl', {
  id: '公告编号|d',
  content: '内容|s',
  /** It also runs across the screen. */
  runs: '是否滚动|d',
}) {}

import { record } from '#game';

/** Titles of the best: 1 to 3 of the ladder, from 100 on of the ring. */
export class TiantiTitleTpl extends record('mydb_tiantititle_tbl', { rank: 'rank|d', title: 'id|d' }) {}

import { record } from '#game';

/** A chapter of the gem bounty, and what it gives once all its stars are won. */
export class GemChapterTpl extends record('mydb_gemFBchapter_tbl', {
  chapter: '章节数|d',
  name: '章节名称|s',
  rwd: '完美奖励|s',
}) {}

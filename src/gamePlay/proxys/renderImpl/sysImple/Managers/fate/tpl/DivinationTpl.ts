import { record, VCus } from '#game';

/** Somebody who reads fortunes; the later ones see further. */
export class DivinationTpl extends record('mydb_zhanbu_tbl', {
  id: '索引|d',
  name: '名称|s',
  /** Their portrait. */
  res: '头像资源|s',
  costDiv: ['占卜花费|s', VCus.splitAsItems],
  /** Calls them at once. */
  costFate: ['开运花费|s', VCus.splitAsItems],
  quality: '品质|d',
}) {}

import { record } from '#src/game/resource/pattern/resource/templates/record';

/** How battle arrays look, by their types. */
export class ZhenfaLookTpl extends record('mydb_zhenfaact_tbl', {
  type: '阵法类型|d',
  pic: '资源图|s',
}) {}

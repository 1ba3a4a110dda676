import { record } from '#game';
import { stageColumns } from './stageColumns';

/** A stage of the secret passage, for one mode and difficulty. */
export class SecretRoadTpl extends record('mydb_gemFB1_tbl', {
  ...stageColumns,
  lev: '模式|d',
  dif: '难度|d',
  /** By which the server knows it. */
  pass1: '关卡1|d',
}) {}

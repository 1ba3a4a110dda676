import { record } from '#game';
import { stageColumns } from './stageColumns';

/** A stage of the gem bounty. */
export class GemTpl extends record('mydb_gemFB_tbl', stageColumns) {}

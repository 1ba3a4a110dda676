import { record } from '#src/game/resource/pattern/resource/templates/record';

/** What a stage may bring. */
export class PrizeTpl extends record('mydb_eleprize_tbl', {
  id: '通关奖励索引|d',
  prevPrize: '奖励预览|s',
}) {}

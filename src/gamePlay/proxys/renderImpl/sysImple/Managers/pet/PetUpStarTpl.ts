import { record, VCus } from '#game';

/** What lifts a pet to its next star; there is no row at the highest. */
export class PetUpStarTpl extends record('mydb_petshengxing_tbl', {
  index: '索引|d',
  petId: '战灵ID|d',
  upStarSkillTitle: '升星技能说明|s',
  upStarCost: ['升星消耗|s', VCus.splitAsItems],
  upStarId: '升星目标ID|d', // Idle: the next row of the pet says it.
}) {}

import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What watching an advertisement brings, one row after the other. */
export class StageRwdAdTpl extends record('mydb_maoxianguanggaojiangli_tbl', {
  id: '序号|d',
  /** Stages that must be passed. */
  reqStage: '需求关卡数|d',
  rwdInfo: ['奖励|s', VCus.splitAsItems],
}) {}

import { record, TplTable } from '#game';

/** Marches across the field and leaves it. */
export const MARCH = 10;

/** How somebody moves by themselves; times in seconds. */
export class MGknifeAITpl extends record('mydb_MGknifeAI', {
  id: 'Aiid|d',
  /** 0 never chases. */
  warningR: '警戒半径|d',
  followTime: '追击时长|d',
  /** 0 stands still. */
  wanderTime: '巡逻时长|d',
  thinkTime: '思考时长|d',
}) {
  static getAiById(id: number): MGknifeAITpl | null {
    return TplTable.getTbl(MGknifeAITpl).getTplInfo(id);
  }
}

import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** How an effect shows each of its motions. */
export class EffectConfigTpl extends record(
  'mydb_texiaocanshu_tbl',
  {
    id: '特效编号|d',
    motion: '特效子名称|s',
    pivotX: 'x轴心点|d',
    pivotY: 'y轴心点|d',
    /** Ms of one pass; 0 is the motion's own speed. */
    cycleTime: '周期|d',
    addBlend: '使用叠加效果|d',
  },
  { viceKey: 'motion' },
) {
  static find(id: string, motion: string): EffectConfigTpl | null {
    const rows = Number(id) ? TplTable.getTbl(EffectConfigTpl).getTplInfo(Number(id)) : null;
    return rows?.[motion] ?? null;
  }
}

import { record } from './record';
import { TplTable } from './TplTable';

/** Which kind of particles a motion of an effect is. */
export class EffectParticleTpl extends record(
  'mydb_lizitexiao_tbl',
  { id: '编号|d', motion: '后缀|s', type: '类型|d' },
  { viceKey: 'motion' },
) {
  static find(id: number, motion: string): EffectParticleTpl | null {
    return TplTable.getTbl(EffectParticleTpl).getTplInfo(id)?.[motion] ?? null;
  }
}

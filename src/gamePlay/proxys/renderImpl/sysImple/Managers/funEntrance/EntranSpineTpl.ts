import { record } from '#game';

/** An effect on a part of the city. */
export class EntranSpineTpl extends record('mydb_zhujiemianspine_tbl', {
  id: '序号|d',
  fun: '名称|s',
  name: '控件名称|s',
  /** "50105_texiao": the effect and its motion. */
  eff: '特效编号|s',
  rawscale: '大小缩放|d',
}) {
  get effID(): number {
    return Number.parseInt(this.eff, 10);
  }

  get effMotion(): string {
    return this.eff.split('_')[1] || 'texiao';
  }

  /** In ten-thousandths. */
  get scale(): number {
    return this.rawscale || 10_000;
  }
}

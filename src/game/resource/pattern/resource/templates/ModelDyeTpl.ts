import { ColorFilter } from '#engine';
import { record } from './record';
import { TplTable } from './TplTable';

/** A colour that models are dyed with: four rows of five for red, green, blue and alpha. */
export class ModelDyeTpl extends record('mydb_ranse_tbl', {
  id: '编号|d',
  r1: 'red1|f',
  r2: 'red2|f',
  r3: 'red3|f',
  r4: 'red4|f',
  r5: 'red5|f',
  g1: 'green1|f',
  g2: 'green2|f',
  g3: 'green3|f',
  g4: 'green4|f',
  g5: 'green5|f',
  b1: 'blue1|f',
  b2: 'blue2|f',
  b3: 'blue3|f',
  b4: 'blue4|f',
  b5: 'blue5|f',
  a1: 'alpha1|f',
  a2: 'alpha2|f',
  a3: 'alpha3|f',
  a4: 'alpha4|f',
  a5: 'alpha5|f',
}) {
  private _filter: ColorFilter | null = null;

  /** One for all models of this colour; null without a row. */
  static queryFilter(id: number): ColorFilter | null {
    return TplTable.getTbl(ModelDyeTpl).getTplInfo(id)?.filter ?? null;
  }

  get filter(): ColorFilter {
    this._filter ??= new ColorFilter([
      ...[this.r1, this.r2, this.r3, this.r4, this.r5],
      ...[this.g1, this.g2, this.g3, this.g4, this.g5],
      ...[this.b1, this.b2, this.b3, this.b4, this.b5],
      ...[this.a1, this.a2, this.a3, this.a4, this.a5],
    ]);
    return this._filter;
  }
}

import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Colours of a model that differ from those it was drawn with. */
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
}) {}

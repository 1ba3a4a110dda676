import { record, VCus } from '#game';

/** Two kinds of charms that become a third. */
export class FuseTpl extends record('mydb_ronghe_tbl', {
  id: 'id|d',
  fuseID: 'fuseID|d',
  fateID_1: 'fateID_1|d',
  fateID_2: 'fateID_2|d',
  fuseStuff: ['fuseStuff|s', VCus.splitAsItems],
}) {}

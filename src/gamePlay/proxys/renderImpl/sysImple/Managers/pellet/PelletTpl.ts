import { record, TplTable } from '#game';

/** How many pills of each kind a hero of a star can take in all. */
export class PelletTpl extends record('mydb_yingxiongdanyao_tbl', {
  id: 'id|d',
  attack: 'attack|d',
  defence: 'defence|d',
  hp: 'hp|d',
}) {
  static get lowestStar(): number {
    return TplTable.getTbl(PelletTpl).getFlattenList()[0]?.id ?? Number.POSITIVE_INFINITY;
  }
}

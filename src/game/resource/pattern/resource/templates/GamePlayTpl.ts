import { record } from './record';
import { TplTable } from './TplTable';

/** Numbers and texts that tune the game. */
export class GamePlayTpl extends record('mydb_quanju_tbl', {
  id: '编号(必填，顺序)|d',
  value: '值(必填)|d',
  desc: '说明|s',
}) {
  static queryValueByID(id: number): number {
    return GamePlayTpl._find(id)?.value ?? 0;
  }

  static queryDescByID(id: number): string {
    return GamePlayTpl._find(id)?.desc ?? '';
  }

  private static _find(id: number): GamePlayTpl | null {
    return TplTable.getTbl(GamePlayTpl).getTplInfo(id);
  }
}

import { record, TplTable } from '#game';
import { RingKind } from './RingKind';

/** What the sky holds for players up to a level. */
export class AstrologyTpl extends record('mydb_zhanxingchoujiang_tbl', {
  index: '序号|d',
  lev: '等级限制|d',
  /** 1 the inner ring, 2 the outer one. */
  rwdType: '类型|d',
  rwd: '占星奖励|s',
  /** One prize for each place. */
  showRwd: '预览奖励|s',
}) {
  /** Those of both rings; nothing before the player has a level there. */
  static ringsFor(level: number): readonly {
    readonly rwdType: number;
    readonly rwd: string;
    readonly showRwd: readonly string[];
  }[] {
    const rows = TplTable.getTbl(AstrologyTpl).getFlattenList();
    return [RingKind.INNER, RingKind.OUTER].map((ring) => {
      const row = level ? rows.find(({ lev, rwdType }) => rwdType === ring && level <= lev) : undefined;
      return { rwdType: ring, rwd: row?.rwd ?? '', showRwd: row?.showRwd.split('|') ?? [] };
    });
  }
}

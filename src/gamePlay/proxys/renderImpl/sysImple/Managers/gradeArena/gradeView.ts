import type { CenterArenaDataRet } from '#netData';
import { JuezhanTpl } from './JuezhanTpl';

type Ladder = Pick<CenterArenaDataRet, 'Score' | 'BufferScore' | 'Grade' | 'upGradeInfo'>;
type Mark = 'win' | 'lose' | 'kong';

/** Where the player stands in the grade; `series` are the marks of the one that leads on, if it is on. */
export interface GradeView {
  readonly row: JuezhanTpl;
  readonly next: JuezhanTpl | null;
  /** Points within the grade. */
  readonly points: number;
  readonly up: number;
  readonly down: number;
  readonly series: readonly Mark[] | null;
}

export function gradeView({ BufferScore, Grade, Score, upGradeInfo }: Ladder): GradeView | null {
  const row = JuezhanTpl.queryByID(Grade);
  if (!row) return null;
  const next = JuezhanTpl.queryByID(Grade + 1);
  const points = Score - row.base;
  const isInSeries = Score >= row.totalPoints && next !== null;
  const marks = Array.from({ length: row.upGrade[1] ?? 0 }, (_, i): Mark => {
    if (!(i in upGradeInfo)) return 'kong';
    return upGradeInfo[i] ? 'win' : 'lose';
  });
  return {
    row,
    next,
    points,
    series: isInSeries ? marks : null,
    up: Math.min(1, points / row.reqPoints),
    down: Math.min(1, BufferScore / row.downPoints),
  };
}

/** The next grade from `index` on whose first arrival is rewarded. */
export function nextReward(index: number): JuezhanTpl | null {
  for (let row = JuezhanTpl.queryByID(index); row; row = JuezhanTpl.queryByID(row.id + 1))
    if (row.levRwd.length) return row;
  return null;
}

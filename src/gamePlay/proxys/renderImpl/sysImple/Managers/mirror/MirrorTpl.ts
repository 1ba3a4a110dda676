import { record, TplTable, VCus } from '#game';
import type { Goal } from './board/goals';
import { parseGoals } from './board/goals';

/** A stage: its board, its goals and what everything scores. */
export class MirrorTpl extends record('mydb_xiaoxiaole_tbl', {
  id: '序号|d',
  stage: '关卡数|d',
  chapter: '章节|d',
  reverse: '是否反转|d',
  steps: '关卡步数|d',
  goal1: '1星达标分数|d',
  goal2: '2星达标分数|d',
  goal3: '3星达标分数|d',
  pt3: '基础3消分数|d',
  pt4: '基础4消分数|d',
  pt5: '基础5消分数|d',
  /** Thousandths. */
  ptCombo: '连续消除系数|d',
  ptIce: '基础冰块消除分数|d',
  ptAll: '基础列/横消分数|d',
  ptBomb: '基础炸弹消除分数|d',
  ptSameType: '基础同元素消除分数|d',
  ptSeries: '基础连携消除分数|d',
  /** For each step that is left over: its number and its points. */
  ptmagic1: ['魔法时间点亮分数|s', VCus.splitAsInts()],
  ptmagic2: '魔法时间消除分数|d',
  /** Percent. */
  diff2: '关卡2连系数|d',
  diff3: '关卡3连系数|d',
  name: '关卡名称文本|s',
  pos: ['位置坐标|s', VCus.split2Int('_')],
  map: '关卡初始样式|s',
  goal: '关卡目标|s',
  rwds: ['关卡奖励|s', VCus.splitAsItems],
  ver: '期数|d',
}) {
  get goals(): Goal[] {
    return parseGoals(this.goal);
  }

  /** Points of the n-th step left over. */
  get ptMagic(): Readonly<Record<number, number>> {
    const points: Record<number, number> = {};
    for (const [n, value] of this.ptmagic1) points[n] = (points[n] ?? 0) + value;
    return points;
  }

  static get all(): readonly MirrorTpl[] {
    return TplTable.getTbl(MirrorTpl).getFlattenList();
  }
  static get lastChapter(): number {
    return MirrorTpl.all.at(-1)?.chapter ?? 1;
  }
  static ofChapter(chapter: number): readonly MirrorTpl[] {
    return MirrorTpl.all.filter((row) => row.chapter === chapter);
  }
}

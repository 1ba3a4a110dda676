import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A row of a reward pass. Each pass has a kind; its rounds follow one another, each with rows of its own. */
export class RewardTpl extends record('mydb_ZhanLing_tbl', {
  index: '排序|d',
  /** The round. */
  grade: '轮数|d',
  /** A `RewardType`. */
  type: '战令类型|d',
  /** The row's bit in what the player has claimed. */
  order: '奖励排序|d',
  /** The score that it takes. */
  con: '领取条件值|d',
  rechargeid: '充值类型id|d',
  timeType: '限时类型|d',
  isFashion: '是否皮肤|d', // Idle: all passes show their time at the same place.
  /** 2: the pass shows while the function `funId` is open. */
  countTimeType: '计时类型|d',
  countTimeDay: '计时天数|d',
  funId: '对应功能ID|d',
  sourceType: '资源类型|d',
  title: '战令名称|s',
  text: '激活文本图|s',
  bg: '背景资源图|s',
  free: ['免费奖励|s', VCus.splitAsItems],
  rmb: ['付费奖励|s', VCus.splitAsItems],
  actRwd: ['战令激活奖励|s', VCus.splitAsItems],
  /** All that can be had, for the purchase. */
  showRwd: ['前端展示奖励|s', VCus.splitAsItems],
  /** The hero or thing at its end. */
  res: '对应美宣图|s',
  btnRes: '对应前往图标|s',
  /** Rounds among which the player chooses. */
  group: '组数|s',
  /** Of the score. */
  name: '积分名称|s',
}) {
  private static readonly _rounds = new WeakMap<TplTable<RewardTpl>, ReadonlyMap<number, Rounds>>();

  static queryByID(type: number): RewardTpl | null {
    return TplTable.getTbl(RewardTpl).getFirstTplInfo({ type });
  }

  static queryByTypeAndGrade(type: number, grade: number): RewardTpl | null {
    return RewardTpl.roundsOf(type).get(grade)?.[0] ?? null;
  }

  /** The rows of a kind by round. */
  static roundsOf(type: number): Rounds {
    const table = TplTable.getTbl(RewardTpl);
    const known = RewardTpl._rounds.get(table) ?? byKind(table.getFlattenList());
    RewardTpl._rounds.set(table, known);
    return known.get(type) ?? new Map();
  }
}

type Rounds = ReadonlyMap<number, readonly RewardTpl[]>;

function byKind(rows: readonly RewardTpl[]): ReadonlyMap<number, Rounds> {
  const kinds = new Map<number, Map<number, RewardTpl[]>>();
  for (const row of rows) {
    const rounds = kinds.get(row.type) ?? new Map<number, RewardTpl[]>();
    kinds.set(row.type, rounds.set(row.grade, [...(rounds.get(row.grade) ?? []), row]));
  }
  return kinds;
}

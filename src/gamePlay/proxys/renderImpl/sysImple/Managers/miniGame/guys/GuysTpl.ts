import { record, TplTable, VCus } from '#game';

/** What a gate does to the crowd. */
export const Gate = { ADD: 1, MULTIPLY: 2, CHANGE: 3 } as const;
export const BOSS = 5;

export interface Option {
  readonly type: number;
  readonly value: number;
}
interface Foe {
  readonly monType: number;
  readonly hp: number;
  readonly atk: number;
  readonly model: number;
}
/** What comes down the road: gates, foes, or an arrow to stop. */
export type RunEvent =
  | { readonly kind: 'opt'; readonly opts: readonly Option[] }
  | { readonly kind: 'rot'; readonly rottes: readonly (Option & { readonly val2: number })[] }
  | ({ readonly kind: 'mon' } & Foe);

/** A road of the runner. */
export class GuysTpl extends record('mydb_dianbing_tbl', {
  id: '关卡id|d',
  /** Stages of the story that must be behind the player. */
  condi: '开启条件|d',
  model: '初始模型|d',
  atk: '初始攻击|d',
  hp: '初始生命|d',
  /** Lives that one figure stands for. */
  modelNum: '每X生命1模型|d',
  lineNum: '赛道数量|d',
  rwds: ['奖励|s', VCus.splitAsItems],
  bossName: 'BOSS名称|s',
  /** "opt;type_value;…", "rot;weight_type_value;…" and "mon;kind_life_attack_model", in their order. */
  events: ['关卡|s', VCus.split('|')],
}) {
  static find(id: number): GuysTpl | null {
    return TplTable.getTbl(GuysTpl).getTplInfo(id);
  }
  static get count(): number {
    return TplTable.getTbl(GuysTpl).getFlattenList().length;
  }
}

export function eventOf(text: string): RunEvent {
  const [kind, ...parts] = text.split(';');
  const numbers = parts.map((part) => part.split('_').map(Number));
  if (kind === 'opt') return { kind, opts: numbers.map(([type, value]) => ({ type, value })) };
  if (kind === 'rot') return { kind, rottes: numbers.map(([val2, type, value]) => ({ val2, type, value })) };
  const [monType, hp, atk, model] = numbers[0];
  return { kind: 'mon', monType, hp, atk, model };
}

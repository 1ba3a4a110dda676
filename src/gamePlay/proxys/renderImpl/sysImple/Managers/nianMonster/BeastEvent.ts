import type { pbNianMonsterTask } from '#netData';
import type { NianMonsterDamage } from './NianMonsterDamage';
import type { NianMonsterDamageTpl } from './NianMonsterDamageTpl';
import type { NianMonsterHitTpl } from './NianMonsterHitTpl';
import type { NianMonsterRankPanel } from './NianMonsterRankPanel';
import type { NianMonsterRecordPanel } from './NianMonsterRecordPanel';
import type { NianMonsterTaskTpl } from './NianMonsterTaskTpl';
import type { YearBeastAct } from './YearBeastAct';

export type BeastLevel = Pick<NianMonsterDamageTpl, 'index' | 'level' | 'bossHp' | 'bossId' | 'bossBody' | 'rwd'>;
export type HitTier = Pick<NianMonsterHitTpl, 'index' | 'param1' | 'rwd0'>;

/** What `optype` asks for. */
export const Ask = { FIGHT: 0, DATA: 1, TASK: 2, DAMAGE: 3 } as const;

/** The parts of an event with a beast, as its window names them. */
export interface BeastEvent {
  readonly ask: '16.82' | '16.101';
  /** The long text with its rules. */
  readonly rules: number;
  readonly levels: readonly BeastLevel[];
  readonly tiers: readonly HitTier[];
  readonly tasks: readonly NianMonsterTaskTpl[];
  readonly act: YearBeastAct;
  readonly damage: NianMonsterDamage;
  readonly records: NianMonsterRecordPanel;
  readonly ranking: NianMonsterRankPanel;
  openStore(): void;
  /** Only one of them has tasks. */
  readonly task?: {
    openPanel(states: readonly pbNianMonsterTask[]): void;
    refreshTask(states: readonly pbNianMonsterTask[]): void;
    /** Leads to where something is done, and away from here. */
    leave(skipId: number): void;
  };
}

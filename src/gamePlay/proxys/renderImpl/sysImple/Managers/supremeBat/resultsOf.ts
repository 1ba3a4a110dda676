import { FightStatus } from './supremeRules';

/** How a fight has ended for both sides, as their views are named; nothing before it, or when it went wrong. */
export function resultsOf(fightstatus: number): readonly [left: string, right: string] {
  if (fightstatus === FightStatus.LEFT) return ['win', 'lose'];
  return fightstatus === FightStatus.RIGHT ? ['lose', 'win'] : ['', ''];
}

import type { CretRow, ManagerBase, ShownHero } from '#game';
import { neighboursOf } from '#game';

interface Neighbours {
  /** Knows the robots of the arena, by their numbers. */
  readonly arenaManager?: { getTpl(botid: number): object | null };
  readonly partnerPanel?: { showRobot(robot: object): void };
  readonly cardInfo?: ManagerBase & { showCard(hero: { onlyId: number; tpl: CretRow; display?: ShownHero }): void };
  /** The player's guild; without one its name is empty. */
  readonly myClanData?: {
    readonly ClanId: number;
    readonly ClanName: string;
    readonly ClanLev: number;
    readonly nowNum: number;
    readonly maxNum: number;
    readonly CP: number;
  };
}

export const neighbours = neighboursOf<Neighbours>();

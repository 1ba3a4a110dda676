import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Managers that the battle display speaks to, as soon as there are such. */
interface Neighbours {
  readonly arenaManager?: { readonly FightTime?: number; readonly maySkip?: boolean };
  readonly buffRwdPanel?: { setUIStage(): void };
  readonly cardFormatManager?: ManagerBase & { openID?(type: number): void };
  readonly relicManager?: ManagerBase;
}

export const neighbours = neighboursOf<Neighbours>();

import type { Card } from '#game';
import { CardFormatManager, CardTool, neighboursOf } from '#game';
import type { stDispatchInfoSimple } from '#netData';

/** What `GodCastSupport` lends heroes for. */
const ABYSS = 1;

const neighbours = neighboursOf<{
  readonly godCastSupport?: {
    getHireHrros(type: number): readonly stDispatchInfoSimple[];
    getHireArr(infos: readonly stDispatchInfoSimple[]): Card[];
  };
}>();

/** The line-ups of the corridor: one for each side, and one for who waits at the end. */
export class AbysmFormat extends CardFormatManager {
  /** Own heroes, and those that guild mates lend today. */
  get candidates(): readonly Card[] {
    const { godCastSupport: support } = neighbours;
    return support?.getHireArr(support.getHireHrros(ABYSS)) ?? CardTool.getCards();
  }

  override getCard(onlyId: number): Card | null {
    return super.getCard(onlyId) ?? this.candidates.find(({ OnlyID }) => OnlyID === onlyId) ?? null;
  }
}

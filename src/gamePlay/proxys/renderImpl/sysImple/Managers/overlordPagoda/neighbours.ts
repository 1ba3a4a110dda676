import type { Card, ManagerBase } from '#game';
import { neighboursOf } from '#game';

interface RenameTip {
  open(info: { readonly type: string; readonly page: number }): void;
}

/** The contest that is fought with the tower's heroes, and who names pages, as soon as there are such. */
interface Neighbours {
  readonly trugaChapion?: ManagerBase;
  /** Its line-up, by place. */
  readonly trugaFmtPanel?: { getTeams(): readonly (Card | null)[] };
  readonly zhuwangDefaultNameTip?: RenameTip;
}

export const neighbours = neighboursOf<Neighbours>();

import type { AttrPair, Card, ManagerBase } from '#game';
import { neighboursOf } from '#game';
import type { Int64 } from '#netData';

interface RelicPicker {
  open(asked: {
    readonly man: { takeRelic(type: number, relic: number): void };
    readonly fmtType: number;
    readonly index: number;
  }): void;
}

interface RenameTip {
  open(info: { readonly type: string; readonly page: number }): void;
}

/** Friends, relics, the contest that is fought with the tower's heroes, and who names pages, as soon as there are such. */
interface Neighbours {
  readonly friendManager?: { isRelation(playerId: Int64): boolean };
  readonly relicManager?: { readonly strongest: number; openFusion(relic: number): void };
  readonly relicOperPanel?: RelicPicker;
  readonly trugaChapion?: ManagerBase;
  /** Its line-up, by place. */
  readonly trugaFmtPanel?: { getTeams(): readonly (Card | null)[]; bonusesAt(pos: number): readonly AttrPair[] };
  readonly zhuwangDefaultNameTip?: RenameTip;
}

export const neighbours = neighboursOf<Neighbours>();

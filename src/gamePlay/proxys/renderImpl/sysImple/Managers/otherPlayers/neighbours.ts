import { neighboursOf } from '#game';
import type { Int64 } from '#netData';

interface Neighbours {
  readonly chatManager?: {
    openWith(partner: {
      readonly dwOnlyId: Int64;
      readonly szName: string;
      readonly headId: number;
      readonly headframeid: number;
      readonly dwLevel: number;
    }): void;
  };
  /** The field of duels between players. */
  readonly fightField?: object;
  readonly friendManager?: {
    addRelationReq(type: number, name: string, playerId: Int64): void;
    delRelationReq(type: number, name: string, playerId: Int64): void;
    isRelation(playerId: Int64): boolean;
    isBlocked(playerId: Int64): boolean;
  };
}

export const neighbours = neighboursOf<Neighbours>();

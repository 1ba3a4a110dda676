import { neighboursOf } from '#game';

interface Neighbours {
  /** Videos that players watch for a reward, on channels that have such. */
  readonly adManager?: {
    readonly isShow: boolean;
    /** Who has bought it gets their rewards without watching. */
    isADPrivilege(): boolean;
    canWatch(adId: number): boolean;
    watch(adId: number, subId: number): void;
  };
}

export const neighbours = neighboursOf<Neighbours>();

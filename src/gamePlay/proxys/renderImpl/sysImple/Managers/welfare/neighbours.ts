import { neighboursOf } from '#game';

interface Neighbours {
  /** Videos that players watch for a reward, on channels that have such. */
  readonly adManager?: {
    readonly isShow: boolean;
    showAd?(position: number, name: string, seen: () => void): void;
  };
}

export const neighbours = neighboursOf<Neighbours>();

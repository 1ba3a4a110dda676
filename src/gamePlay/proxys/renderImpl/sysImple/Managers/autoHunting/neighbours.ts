import { SysRef } from '#game';

/** Features that the hunt speaks to, as soon as there are such. */
interface Neighbours {
  /** Offers to watch an advertisement; the answer says whether it was watched. */
  readonly adTipPanel?: {
    tipAd(data: { readonly name: string }, description: string, answer: (watched: boolean) => void): void;
  };
  readonly stageField?: { open2Combat: boolean };
  readonly quickHuntManager?: { openMe(): boolean };
  readonly zhuJueGongFa?: { isMaxExp(): boolean };
  /** Advice on levelling. */
  readonly upgradeStrategyPanel?: { openMe(): boolean };
}

export const neighbours = SysRef as Neighbours;

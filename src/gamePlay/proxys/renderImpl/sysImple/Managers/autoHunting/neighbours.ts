import type { CardTpl, ItemEntry, ManagerBase } from '#game';
import { neighboursOf } from '#game';
import type { Skin } from './huntSkill';

/** A gift for being there, and the ms until it can be claimed. */
interface OnlineReward {
  readonly gift: ItemEntry;
  readonly rest: number;
}

/** Features that the hunt speaks to, as soon as there are such. */
interface Neighbours {
  /** Milestones of the hunt, claimed again for an advertisement. */
  readonly actADTipPanel?: ManagerBase & { refreshPanel(): void };
  readonly adManager?: { readonly isShow: boolean };
  /** Knows the skins that heroes wear. */
  readonly cardFeatureTip?: { getFashionTpl(card: CardTpl): Skin | null };
  readonly guideManager?: {
    readonly curGuide: {
      readonly guideID: number;
      readonly step: { readonly hasShown: boolean } | null;
      skip(): void;
    } | null;
    pushGuide(
      id: number,
      again?: boolean,
      options?: { cb?: () => void; isClear?: boolean; forceGuide?: boolean },
    ): void;
    removeGuide(id: number): void;
  };
  readonly freeSummonManager?: ManagerBase;
  /** The calls of the first seven days. */
  readonly hundredcigarettes: ManagerBase;
  readonly dailyTaskManager?: ManagerBase;
  readonly onlineRwdManager?: ManagerBase & { readonly next: OnlineReward | null };
  readonly orderManager?: ManagerBase;
  readonly quanMinRewardManager: ManagerBase & { getIsShow(): boolean };
  /** Offers to watch an advertisement; the answer says whether it was watched. */
  readonly adTipPanel?: {
    tipAd(data: { readonly name: string }, description: string, answer: (watched: boolean) => void): void;
  };
  /** Divine weapons. */
  readonly weaponStoreMan?: { getSpecialAddByType(kind: number): number };
  readonly zhuJueGongFa?: { isMaxExp(): boolean; getSpAddByType(kind: number): number };
}

export const neighbours = neighboursOf<Neighbours>();

import type { ItemRecord, ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** What the offer of the day shows beside the bell. */
export interface RecDeliInfo {
  readonly tpl: { readonly rwd0: readonly ItemRecord[]; readonly param1: number } | null;
  readonly currRecNum: number;
  readonly labRecDeliTip: string;
}

/** Features that drawing speaks to, as soon as there are such. */
interface Neighbours {
  readonly cardRecommTeamPanel: ManagerBase;
  readonly guideManager?: { pushGuide(id: number): void; removeGuide(id: number): void };
  /** The calls of the first seven days. */
  readonly hundredcigarettes: {
    isSpecialChannels(): boolean;
    draw(type: number): void;
    keep(type: number): void;
  };
  /** The running announcements. */
  readonly noticeManager: { pause: boolean };
  readonly optionSummon?: { readonly YBTimes: number };
  readonly qianchouFrame?: { readonly qianchouManager: { readonly isOpen: boolean; openChouKa(): void } };
  readonly recDeliManager?: {
    isShow(): boolean;
    sendRpc(): void;
    openBySrvDay(): void;
    readonly rdTip: Readonly<Record<number, boolean>>;
  };
  readonly wishMan?: ManagerBase;
  readonly wishSummonMan?: { isHasUI(): boolean };
}

export const neighbours = neighboursOf<Neighbours>();

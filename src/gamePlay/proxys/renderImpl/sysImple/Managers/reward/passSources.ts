import { neighboursOf } from '../../neighboursOf';

/** A manager that runs a pass. */
export interface PassSource {
  readonly score: number;
  /** The paid side is open. */
  getBackInfoNpay(kind: number): boolean;
}

/** Those that run one kind alone announce themselves here. */
export class PassSources extends Map<number, PassSource> {}

interface ChoiceTrack {
  readonly actIsOpen: boolean;
  readonly getBackInfoNpay: boolean;
  sendActNotice(): void;
  openChoose(): void;
}

interface DayCount {
  getIsActivition(): boolean;
  getBackInfoNowDay(): number;
}

/** A pass with tasks of the day and the week. */
interface TimedPass {
  readonly actIsOpen: boolean;
  readonly isPayRwdAv: boolean;
  sendActNotice(): void;
}

/** Features with passes of their own making, as soon as there are such. */
interface Neighbours {
  readonly rewardManager?: {
    readonly dailyScore: number;
    readonly warScore: number;
    readonly finValueDWR: number;
    getBackInfoNpay(kind: number): boolean;
    getIsShow(tag: number): boolean;
  };
  readonly cardRewardManager?: { readonly rtype: number; readonly unLock: boolean };
  readonly timeZLManager?: TimedPass;
  readonly timeZLDerive?: TimedPass;
  readonly optionReward?: ChoiceTrack;
  readonly fashionReward?: ChoiceTrack;
  readonly overlordPagoda?: { readonly floor: number };
  readonly lianyuPagoda?: { readonly playerInfo: { readonly curfloor: number } | null };
  readonly weaponStoreReward?: { readonly rewardAct: boolean; readonly Score: number };
  readonly hundredManager?: DayCount;
  readonly hundredAlterManager?: DayCount;
  readonly quanMinRewardManager: { getIsActivition(): boolean; getBackInfoPersonNum(): number };
  readonly abysmReward?: PassSource;
}

export const neighbours = neighboursOf<Neighbours>();

import type { Int64 } from '#netData';

/** The role that plays, as channels want to know it. */
export interface Played {
  readonly level: number;
  readonly vip: number;
  /** Premium currency. */
  readonly jade: number;
  readonly power: number;
  readonly pkValue: number;
  /** 0 woman, 1 man. */
  readonly sex: number;
  /** All money paid so far, in tenths of a yuan. */
  readonly paid: number;
  readonly guild: {
    /** 0 without a guild, as its name is empty then. */
    readonly id: number;
    readonly name: string;
    readonly level: number;
    readonly masterName: string;
    /** What the player is in it. */
    readonly position: number;
    readonly isMaster: boolean;
  };
  readonly friends: readonly Int64[];
  readonly blocked: readonly Int64[];
}

export interface AdOutcome {
  readonly adId: number;
  /** The caller's own key. */
  readonly subId: number;
  /** Whether it counts as watched. */
  readonly ret: boolean;
}

export type AdAnswer = (outcome: AdOutcome) => void;

/** The numbers under which the ad platforms know an ad. */
export interface AdUnits {
  readonly adUnitId: string;
  readonly ksAdUnitId: string;
  readonly ttAdUnitId: string;
}

/** A picture and title to share. */
export interface ShareCard {
  readonly title: string;
  readonly imageUrl: string;
  readonly imageUrlId: string;
}

/** Gets the templates of messages that the player wants, and the channel's number for this subscription where it has one. */
export type TakesTemplates = (templates: readonly string[], subscription?: string) => void;

/** What the running game tells its channel. Its code loads while the player logs in: until then nobody plays. */
export interface GameSide {
  readonly played: Played;
  /** Server seconds. */
  readonly now: number;
  /** 1 on the day when the server opened. */
  readonly serverDay: number;
  /** Null when there is no such ad. */
  adUnits(adId: number): AdUnits | null;
  /** The player gets rewards without watching. */
  readonly hasAdPrivilege: boolean;
  adPlayed(outcome: AdOutcome, answer?: AdAnswer): void;
  /** What to ask the host's game club for. */
  readonly clubDataTypes: readonly object[];
  /** The player lets the game read it. */
  clubDataAllowed(): void;
  /** Asks the player; `sure` runs on their word. */
  ask(question: { readonly title: string; readonly text: string; readonly label: string }, sure: () => void): void;
  /** Tells the player whether a text is on the clipboard now. */
  copied(isThere: boolean): void;
  /** Offers to put the game on the desktop. */
  offerDesktop(): void;
  /** Pays a row of the recharge table the way that the launch setting `payRoute` names. */
  pay(goods: { readonly id: number }, exts: string): void;
  /** Shows the way to the channel's service for players who pay much, to those who have come far enough. */
  offerSvip(): void;
}

const nobody: Played = {
  level: 0,
  vip: 0,
  jade: 0,
  power: 0,
  pkValue: 0,
  sex: 0,
  paid: 0,
  friends: [],
  blocked: [],
  guild: { id: 0, name: '', level: 0, masterName: '', position: 0, isMaster: false },
};

export const beforeTheGame: GameSide = {
  played: nobody,
  now: 0,
  serverDay: 0,
  hasAdPrivilege: false,
  clubDataTypes: [],
  adUnits: () => null,
  adPlayed: () => {},
  clubDataAllowed() {},
  ask() {},
  copied() {},
  offerDesktop() {},
  pay() {},
  offerSvip() {},
};

import type { Receives } from '#netData';

/** What the server tells of a race, by short names. */
export type MainInfo = Receives['5.1'];
export type Entry = Receives['5.17'];
export type Stronghold = Entry['strongholds'][number];
export type GameOver = Receives['5.14'];
export type Report = Receives['5.22']['reports'][number];
export type ReportDetail = Receives['5.23'];
export type RankedSect = Receives['5.13']['rankList'][number];
export type RankedPerson = Receives['5.13']['personalRankList'][number];
export type SignedSect = Receives['5.4']['sectList'][number];

/** A team as the line-up sends it. */
export interface TeamFormation {
  readonly formationtype: number;
  readonly setinfos: readonly {
    readonly playeronlyid: number | string;
    readonly cardonlyid: number;
    readonly cardpos: number;
  }[];
  readonly beautyplanid: number;
  readonly zhenfatype: number;
  readonly guardianspiritid: number;
}

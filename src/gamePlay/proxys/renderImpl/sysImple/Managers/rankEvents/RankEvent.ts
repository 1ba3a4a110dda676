/** In what ranking events differ. */
export interface RankEvent {
  readonly rankType: number;
  /** Title of the full list, by the name of its picture. */
  readonly rankRes: string;
  /** What it counts. */
  readonly sTypeDesc: string;
  /** A sentence about the rewards of places. */
  readonly rankRwdIntro: string;
}

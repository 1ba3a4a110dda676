/** What somebody who plays every day and pays nothing has on a day. */
export interface GrownDay {
  readonly day: number;
  /** The player's. */
  readonly level: number;
  /** The most stars that one of the heroes has had. */
  readonly best: number;
  /** Of each hero who fights. */
  readonly lev: number;
  readonly star: number;
  readonly insqua: number;
  /** How strong the art of their relic is, in percent of attack; 0 before there is one. */
  readonly art: number;
  /** What the hero has besides. */
  readonly attrs: string;
}

/** Measured: the mean of lives that took what the server gives, day after day. Tests fight and reckon with it. */
export const grownDays: readonly GrownDay[] = [
  {
    day: 1,
    level: 56,
    best: 6,
    lev: 88,
    star: 5.4,
    insqua: 3,
    art: 0,
    attrs: '1_16524|2_1670|3_943|4_100|6_100|8_17|11_11|12_10|13_4|15_9|18_5|19_4|23_13|24_13',
  },
  {
    day: 2,
    level: 59,
    best: 6,
    lev: 88,
    star: 5.4,
    insqua: 3,
    art: 0,
    attrs: '1_19383|2_1823|3_980|4_100|6_100|8_18|11_12|12_9|13_4|15_12|18_5|19_4|23_11|24_13',
  },
  {
    day: 7,
    level: 68,
    best: 7,
    lev: 103,
    star: 6.2,
    insqua: 4,
    art: 15,
    attrs: '1_27774|2_2885|3_1269|4_300|6_100|8_19|11_12|12_11|13_5|15_12|18_6|19_5|23_11|24_23',
  },
  {
    day: 14,
    level: 76,
    best: 8,
    lev: 121,
    star: 7,
    insqua: 5,
    art: 32,
    attrs: '1_36200|2_3885|3_1676|4_317|6_100|8_20|11_13|12_13|13_5|15_14|18_6|19_5|23_10|24_29',
  },
  {
    day: 28,
    level: 89,
    best: 9,
    lev: 149,
    star: 8.1,
    insqua: 6,
    art: 95,
    attrs: '1_48398|2_5795|3_2107|4_653|6_150|8_20|11_14|12_24|13_12|15_15|18_7|19_10|23_10|24_34|45_5',
  },
  {
    day: 42,
    level: 97,
    best: 10,
    lev: 176,
    star: 9,
    insqua: 7,
    art: 136,
    attrs: '1_63666|2_7079|3_2709|4_875|6_300|8_19|11_13|12_33|13_19|15_16|17_2|18_8|19_10|23_16|24_36|45_6|73_133',
  },
  {
    day: 60,
    level: 104,
    best: 10,
    lev: 189,
    star: 9.5,
    insqua: 8,
    art: 159,
    attrs:
      '1_85125|2_8772|3_3483|4_1012|6_338|8_22|11_15|12_39|13_26|15_17|17_3|18_9|19_12|23_18|24_44|34_2|45_8|73_138',
  },
  {
    day: 100,
    level: 116,
    best: 12,
    lev: 190,
    star: 9.8,
    insqua: 8,
    art: 178,
    attrs:
      '1_122713|2_11632|3_4962|4_1350|6_700|8_24|11_17|12_39|13_26|14_3|15_18|17_3|18_10|19_12|23_24|24_50|34_2|45_10|78_300',
  },
];

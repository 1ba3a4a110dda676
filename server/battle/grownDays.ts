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
  /** What the hero has besides. */
  readonly attrs: string;
}

/** Measured: the mean of lives that took what the server gives, day after day. Tests fight and reckon with it. */
export const grownDays: readonly GrownDay[] = [
  {
    day: 1,
    level: 56,
    best: 6,
    lev: 87,
    star: 5.3,
    insqua: 3,
    attrs: '1_15588|2_1397|3_868|4_100|6_100|8_15|11_9|12_9|13_4|15_7|18_5|19_4|23_8|24_11',
  },
  {
    day: 2,
    level: 58,
    best: 6,
    lev: 87,
    star: 5.3,
    insqua: 3,
    attrs: '1_18231|2_1546|3_886|4_100|6_100|8_15|11_10|12_9|13_4|15_9|18_5|19_4|23_7|24_11',
  },
  {
    day: 7,
    level: 68,
    best: 7,
    lev: 104,
    star: 6.2,
    insqua: 4,
    attrs: '1_29300|2_2918|3_1281|4_300|6_100|8_18|11_12|12_11|13_5|15_12|18_6|19_5|23_10|24_23',
  },
  {
    day: 14,
    level: 76,
    best: 8,
    lev: 120,
    star: 7,
    insqua: 5,
    attrs: '1_36891|2_4201|3_1702|4_300|6_100|8_20|11_13|12_13|13_5|15_14|18_6|19_5|23_10|24_27|43_2',
  },
  {
    day: 28,
    level: 89,
    best: 9,
    lev: 142,
    star: 7.9,
    insqua: 6,
    attrs: '1_47362|2_5984|3_2093|4_539|6_133|8_21|11_14|12_21|13_12|15_14|18_6|19_10|23_10|24_33|43_2|45_5',
  },
  {
    day: 42,
    level: 97,
    best: 10,
    lev: 169,
    star: 8.9,
    insqua: 7,
    attrs: '1_61886|2_7052|3_2751|4_650|6_200|8_20|11_14|12_34|13_12|15_15|17_2|18_7|19_10|23_16|24_38|43_2|45_6|73_67',
  },
  {
    day: 60,
    level: 104,
    best: 10,
    lev: 188,
    star: 9.4,
    insqua: 7,
    attrs: '1_84467|2_8813|3_3504|4_850|6_200|8_23|11_16|12_39|13_25|15_16|17_3|18_7|19_11|23_18|24_48|34_2|45_8|73_86',
  },
  {
    day: 100,
    level: 116,
    best: 12,
    lev: 190,
    star: 9.8,
    insqua: 8,
    attrs:
      '1_122713|2_11632|3_4962|4_1350|6_700|8_24|11_17|12_39|13_26|14_3|15_18|17_3|18_10|19_12|23_24|24_50|34_2|45_10|78_300',
  },
];

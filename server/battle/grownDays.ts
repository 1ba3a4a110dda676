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
  /** How high the main character's three arts are. */
  readonly arts: number;
  /** What the hero has besides. */
  readonly attrs: string;
}

/** Measured: the mean of lives that took what the server gives, day after day. Tests fight and reckon with it. */
export const grownDays: readonly GrownDay[] = [
  {
    day: 1,
    level: 56,
    best: 6,
    lev: 86,
    star: 5.3,
    insqua: 3,
    art: 75,
    arts: 0,
    attrs: '1_18879|2_2088|3_744|4_306|6_100|8_37|10_1|11_9|12_10|13_4|15_7|18_5|19_11|20_1|21_1|23_8|24_16',
  },
  {
    day: 2,
    level: 63,
    best: 7,
    lev: 94,
    star: 5.7,
    insqua: 4,
    art: 130,
    arts: 1,
    attrs: '1_27804|2_3017|3_1142|4_340|6_100|8_49|10_2|11_15|12_15|13_4|15_16|17_1|18_5|19_14|20_1|21_1|23_12|24_29',
  },
  {
    day: 7,
    level: 73,
    best: 8,
    lev: 116,
    star: 6.8,
    insqua: 5,
    art: 174,
    arts: 2,
    attrs: '1_49676|2_4777|3_2259|4_529|6_100|8_58|10_4|11_19|12_28|13_6|15_23|17_4|18_5|19_18|20_4|21_4|23_11|24_52',
  },
  {
    day: 14,
    level: 82,
    best: 9,
    lev: 150,
    star: 8.1,
    insqua: 6,
    art: 199,
    arts: 4,
    attrs:
      '1_76075|2_6527|3_3382|4_1014|5_20|6_349|7_4|8_64|10_5|11_35|12_51|13_13|14_1|15_31|17_11|18_9|19_28|20_15|21_7|22_1|23_10|24_78|34_1|51_18|52_11|54_6|55_4|62_11|63_9',
  },
  {
    day: 28,
    level: 92,
    best: 10,
    lev: 172,
    star: 9.1,
    insqua: 7,
    art: 238,
    arts: 5,
    attrs:
      '1_111227|2_9580|3_4892|4_1110|5_54|6_468|7_4|8_71|10_10|11_55|12_87|13_22|14_1|15_38|17_19|18_11|19_48|20_20|21_10|22_2|23_12|24_105|34_2|45_5|51_49|52_36|54_21|55_16|62_26|63_28|71_1',
  },
  {
    day: 42,
    level: 99,
    best: 11,
    lev: 182,
    star: 9.6,
    insqua: 8,
    art: 257,
    arts: 6,
    attrs:
      '1_145762|2_12294|3_6166|4_1137|5_70|6_484|7_4|8_78|10_12|11_65|12_109|13_37|14_2|15_46|17_30|18_12|19_61|20_23|21_16|22_2|23_23|24_131|34_2|45_7|51_77|52_52|54_35|55_28|62_40|63_35|71_1|72_1',
  },
  {
    day: 60,
    level: 107,
    best: 11,
    lev: 192,
    star: 10.1,
    insqua: 8,
    art: 273,
    arts: 6,
    attrs:
      '1_185787|2_15979|3_7952|4_1458|5_86|6_800|7_4|8_84|10_19|11_78|12_136|13_52|14_2|15_56|17_48|18_14|19_72|20_25|21_21|22_2|23_27|24_156|34_3|45_8|51_117|52_72|54_51|55_37|62_61|63_46|71_2|72_2',
  },
  {
    day: 100,
    level: 118,
    best: 13,
    lev: 206,
    star: 10.9,
    insqua: 8,
    art: 273,
    arts: 6,
    attrs:
      '1_261390|2_22940|3_11326|4_2064|5_116|6_1397|7_4|8_95|10_32|11_103|12_187|13_80|14_2|15_75|17_82|18_18|19_93|20_29|21_30|22_2|23_35|24_203|34_5|45_10|51_193|52_110|54_81|55_54|62_101|63_67|71_4|72_4',
  },
];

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
    lev: 84,
    star: 5.3,
    insqua: 3,
    art: 88,
    arts: 0,
    attrs: '1_19175|2_2111|3_760|4_306|6_100|8_38|11_9|12_11|13_4|15_7|18_5|19_11|20_1|21_2|23_8|24_17',
  },
  {
    day: 2,
    level: 63,
    best: 7,
    lev: 96,
    star: 5.8,
    insqua: 4,
    art: 130,
    arts: 1,
    attrs: '1_27073|2_2876|3_1071|4_329|6_100|8_47|10_1|11_15|12_16|13_4|15_15|18_5|19_12|20_2|21_4|23_10|24_28',
  },
  {
    day: 7,
    level: 74,
    best: 9,
    lev: 128,
    star: 7.3,
    insqua: 5,
    art: 170,
    arts: 3,
    attrs:
      '1_53112|2_5470|3_2526|4_540|6_100|8_59|9_5|10_2|11_28|12_47|13_6|15_30|17_4|18_6|19_19|20_6|21_6|23_6|24_61',
  },
  {
    day: 14,
    level: 83,
    best: 9,
    lev: 164,
    star: 8.6,
    insqua: 7,
    art: 183,
    arts: 4,
    attrs:
      '1_84257|2_8325|3_3846|4_1024|5_26|6_452|8_67|9_5|10_5|11_48|12_75|13_14|14_1|15_42|17_11|18_8|19_33|20_11|21_11|22_1|23_9|24_91|34_1|51_24|52_18|54_10|55_7|62_12|63_12|71_1',
  },
  {
    day: 28,
    level: 95,
    best: 12,
    lev: 195,
    star: 9.9,
    insqua: 8,
    art: 214,
    arts: 5,
    attrs:
      '1_138917|2_14002|3_5820|4_1116|5_68|6_496|7_1|8_76|9_11|10_9|11_70|12_118|13_31|14_3|15_57|17_29|18_14|19_44|20_14|21_18|22_1|23_16|24_137|34_1|45_6|51_60|52_45|54_18|55_15|62_31|63_26|71_2|72_2',
  },
  {
    day: 42,
    level: 103,
    best: 12,
    lev: 210,
    star: 10.9,
    insqua: 9,
    art: 238,
    arts: 6,
    attrs:
      '1_182949|2_17704|3_7412|4_1210|5_108|6_562|7_1|8_81|9_12|10_22|11_82|12_148|13_76|14_3|15_57|17_38|18_23|19_55|20_18|21_26|22_1|23_28|24_162|34_1|36_1|45_7|46_3|51_82|52_85|54_42|55_31|62_33|63_53|71_2|72_3',
  },
  {
    day: 60,
    level: 112,
    best: 12,
    lev: 212,
    star: 11.1,
    insqua: 9,
    art: 251,
    arts: 6,
    attrs:
      '1_233611|2_22115|3_9158|4_1471|5_116|6_696|7_2|8_89|9_11|10_28|11_98|12_195|13_104|14_4|15_61|17_49|18_35|19_72|20_20|21_28|22_1|23_40|24_188|34_3|36_3|45_9|46_3|51_110|52_116|54_57|55_43|62_42|63_70|71_3|72_4',
  },
  {
    day: 100,
    level: 126,
    best: 13,
    lev: 215,
    star: 11.4,
    insqua: 9,
    art: 271,
    arts: 6,
    attrs:
      '1_312419|2_28977|3_11874|4_1877|5_128|6_904|7_4|8_101|9_11|10_37|11_123|12_268|13_148|14_6|15_67|17_66|18_54|19_98|20_23|21_31|22_1|23_59|24_228|34_6|36_6|45_12|46_3|51_154|52_164|54_80|55_62|62_56|63_96|71_5|72_6',
  },
];

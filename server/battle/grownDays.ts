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
    lev: 88,
    star: 5.4,
    insqua: 3,
    art: 77,
    arts: 0,
    attrs: '1_21093|2_2239|3_883|4_330|6_100|8_41|11_11|12_12|13_4|15_9|18_5|19_12|20_1|21_1|23_10|24_19',
  },
  {
    day: 2,
    level: 63,
    best: 7,
    lev: 103,
    star: 6.1,
    insqua: 4,
    art: 130,
    arts: 1,
    attrs: '1_27894|2_2941|3_1176|4_335|6_100|8_49|10_1|11_16|12_16|13_4|15_16|17_1|18_5|19_13|20_2|21_3|23_11|24_29',
  },
  {
    day: 7,
    level: 75,
    best: 9,
    lev: 135,
    star: 7.6,
    insqua: 6,
    art: 171,
    arts: 3,
    attrs:
      '1_57003|2_5423|3_2652|4_540|6_125|8_60|9_4|10_3|11_27|12_41|13_6|15_31|17_6|18_6|19_20|20_6|21_8|22_1|23_8|24_62|37_1',
  },
  {
    day: 14,
    level: 84,
    best: 10,
    lev: 168,
    star: 8.7,
    insqua: 7,
    art: 185,
    arts: 4,
    attrs:
      '1_88410|2_8424|3_3921|4_1265|5_30|6_491|7_2|8_66|9_5|10_4|11_46|12_73|13_25|14_1|15_41|17_13|18_9|19_34|20_14|21_10|22_1|23_11|24_100|37_1|51_19|52_26|54_7|55_11|62_8|63_15|71_1|72_1',
  },
  {
    day: 28,
    level: 95,
    best: 12,
    lev: 196,
    star: 10,
    insqua: 8,
    art: 215,
    arts: 5,
    attrs:
      '1_139901|2_13601|3_5793|4_1359|5_69|6_529|7_3|8_76|9_12|10_9|11_66|12_122|13_44|14_3|15_53|17_30|18_16|19_52|20_22|21_15|22_1|23_16|24_143|34_1|37_1|45_6|46_2|51_51|52_72|54_15|55_24|62_25|63_49|71_2|72_2',
  },
  {
    day: 42,
    level: 103,
    best: 12,
    lev: 211,
    star: 11.1,
    insqua: 9,
    art: 242,
    arts: 6,
    attrs:
      '1_188996|2_17969|3_7537|4_1452|5_125|6_598|7_5|8_80|9_11|10_23|11_79|12_166|13_99|14_3|15_53|17_41|18_30|19_68|20_24|21_20|22_1|23_28|24_167|34_1|36_1|37_1|45_7|46_4|51_75|52_105|54_21|55_31|62_42|63_77|71_2|72_3',
  },
  {
    day: 60,
    level: 112,
    best: 13,
    lev: 222,
    star: 12,
    insqua: 10,
    art: 254,
    arts: 6,
    attrs:
      '1_243040|2_23051|3_9411|4_1538|5_142|6_691|7_6|8_93|9_11|10_30|11_100|12_216|13_111|14_4|15_69|17_48|18_36|19_90|20_29|21_20|22_2|23_43|24_197|34_2|36_2|37_1|45_9|46_4|51_123|52_159|54_37|55_58|62_68|63_107|71_3|72_4',
  },
  {
    day: 100,
    level: 126,
    best: 13,
    lev: 226,
    star: 12.3,
    insqua: 10,
    art: 271,
    arts: 6,
    attrs:
      '1_325029|2_30203|3_12202|4_1962|5_157|6_898|7_12|8_106|9_11|10_40|11_126|12_297|13_158|14_6|15_76|17_65|18_56|19_123|20_33|21_22|22_2|23_63|24_239|34_4|36_4|37_1|45_12|46_4|51_172|52_225|54_52|55_84|62_91|63_147|71_5|72_6',
  },
];

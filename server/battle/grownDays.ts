/** What each hero of somebody who plays every day and pays nothing has on these days. Tests fight with it. */
export const grownDays = [
  {
    day: 2,
    lev: 56,
    star: 6,
    insqua: 2,
    attrs: '1_31324|2_2920|3_770|10_23|11_20|12_37|13_46|15_15|19_18|21_10|23_32|24_14',
  },
  {
    day: 20,
    lev: 88,
    star: 8,
    insqua: 4,
    attrs: '1_60008|2_4497|3_1448|10_36|11_41|12_98|13_8|15_36|19_47|21_9|23_36|24_33',
  },
  {
    day: 90,
    lev: 114,
    star: 11,
    insqua: 5,
    attrs: '1_86514|2_9686|3_3359|10_17|11_61|12_116|13_59|15_54|19_43|21_84|23_45|24_40',
  },
] as const;

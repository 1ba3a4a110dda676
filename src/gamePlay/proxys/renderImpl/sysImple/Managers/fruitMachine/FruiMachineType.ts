/** The slot machine: its kinds, and what is asked of it. */
export const FruiMachineType = {
  MASONRY: 1,
  SENIOR: 2,
  /** The same at its festival. */
  Pumpkin: 2,
  ORDINARY: 3,

  queryData: 0,
  queryOnce: 1,
  queryTen: 2,
  queryPrize: 4,
  queryLog: 5,
} as const;

/** What the column of a step's kind means. */
export const StepType = {
  SPEAK: 1,
  CLICK: 2,
  USE_ITEM: 3,
  USE_EQUIP: 4,
  SELECT: 5,
  CLICK_CELL: 6,
  OPENING: 7,
  CLICK_LATE: 8,
  SELECT_ENTRY: 9,
  SHOW_SEVERAL: 10,
  SHOW_EXPEDITION: 11,
  SHOW: 12,
  SHOW_CELL: 13,
} as const;

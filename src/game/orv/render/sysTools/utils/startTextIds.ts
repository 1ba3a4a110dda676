/** Localized texts of loading and login, one by one or from first to last. */
export const startTextIds: readonly (readonly [first: number, last?: number])[] = [
  [340, 341],
  [379],
  [387, 400],
  [409],
  [412],
  [423],
  [434, 439],
  [448],
  [453, 471],
  [476],
  [481],
  [486, 513],
  [517, 518],
  [522],
  [549, 570],
  [578],
  [583, 584],
  [588, 589],
  [707],
  [1630],
  [2262],
  [2295, 2296],
  [2380],
  [2532],
  [2633, 2635],
];

/** Messages of the same time, from their own table. */
export const startMessageIds: readonly number[] = [1566];

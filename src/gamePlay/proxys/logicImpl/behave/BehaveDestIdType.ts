/** What names the goal of a behaviour: one unit by its id on the map, or a kind. */
export const BehaveDestIdType = { TEMP: 0, TEMPLATE: 1 } as const;

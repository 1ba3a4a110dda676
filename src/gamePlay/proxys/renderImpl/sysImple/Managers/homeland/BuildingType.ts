/** Buildings by "buildid". */
export const BuildingType = {
  MAIN: 0,
  SCHOOL: 1,
  NEST: 2,
  CEDARS: 3,
} as const;

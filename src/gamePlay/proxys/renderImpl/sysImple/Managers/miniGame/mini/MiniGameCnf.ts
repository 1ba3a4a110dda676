export interface Level {
  /** Rows of cells: 0 is free, 1 a stone that can be pushed, 2 and 3 are ones that can't. */
  readonly map: readonly string[];
  readonly start: readonly [i: number, j: number];
}

/** The courts, one after the other; each asks for more pushes than the one before. */
export const levels: readonly Level[] = [
  { map: ['21010', '22000', '00000', '02000', '10102'], start: [4, 1] },
  { map: ['00012', '01020', '10120', '00200', '01000'], start: [4, 3] },
  { map: ['00000', '21202', '00100', '20210', '01000'], start: [4, 0] },
  { map: ['10021', '01100', '00000', '02210', '22002'], start: [4, 3] },
  { map: ['02010', '00002', '01022', '21100', '10102'], start: [4, 1] },
  { map: ['02002', '10110', '01100', '00220', '20210'], start: [4, 1] },
  { map: ['00022', '10000', '22110', '00011', '00110'], start: [4, 4] },
  { map: ['00101', '01012', '02110', '00010', '00220'], start: [4, 4] },
  { map: ['00021', '01001', '00120', '21101', '00010'], start: [4, 4] },
  { map: ['02000', '01011', '01100', '11002', '02100'], start: [4, 0] },
  { map: ['20010', '21010', '00111', '11200', '01000'], start: [4, 0] },
  { map: ['20000', '02101', '01010', '11100', '00112'], start: [4, 0] },
];

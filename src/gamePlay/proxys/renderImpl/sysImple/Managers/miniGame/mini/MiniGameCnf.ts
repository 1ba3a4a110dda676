export interface Level {
  /** Rows of cells: 0 is free, 1 a stone that can be pushed, 2 and 3 are ones that can't. */
  readonly map: readonly string[];
  readonly start: readonly [i: number, j: number];
}

/** The courts, one after the other; each asks for more pushes than the one before. */
export const levels: readonly Level[] = [
  { map: ['10001', '13000', '10002', '00102', '00000'], start: [4, 4] },
  { map: ['21010', '00100', '11110', '00001', '00200'], start: [4, 0] },
  { map: ['00001', '11122', '00001', '01011', '00000'], start: [4, 4] },
  { map: ['33001', '10001', '01031', '00113', '10100'], start: [4, 4] },
  { map: ['30001', '11111', '01000', '10100', '00000'], start: [4, 1] },
  { map: ['00001', '00332', '21000', '00100', '10200'], start: [4, 4] },
  { map: ['20101', '20120', '10011', '00110', '10300'], start: [4, 3] },
  { map: ['00101', '01030', '01100', '10000', '00010'], start: [4, 4] },
  { map: ['00010', '12100', '00200', '21111', '01000'], start: [4, 0] },
  { map: ['00000', '21113', '00100', '00131', '00100'], start: [4, 4] },
  { map: ['00102', '10000', '21113', '00010', '02110'], start: [4, 4] },
  { map: ['10000', '01110', '10200', '00111', '20000'], start: [4, 2] },
];

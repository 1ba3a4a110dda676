import { create, Picture } from '#engine';

/** Pixels of a full bar. */
export const FULL = 63;

/** Cut, not scaled, so that its ends keep their look. */
export const barPart = (skin: string): Picture =>
  create(Picture, { skin, sizeGrid: '1,1,1,1', width: FULL, height: 6 });

/** 0 to 1. */
export const share = (cur: number, max: number): number => (max > 0 ? Math.min(Math.max(cur / max, 0), 1) : 0);

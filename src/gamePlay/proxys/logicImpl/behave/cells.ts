import type { Cret } from '../materias/Cret';
import type { Cell } from '../types/BehaveType';

export const cellOf = ({ location }: Cret): Cell => ({ x: location?.wCurX ?? 0, y: location?.wCurY ?? 0 });

/** In steps: a slanting one counts as one. */
export const distanceOf = (a: Cell, b: Cell): number => Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));

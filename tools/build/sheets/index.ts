import { frames } from './frames';
import { letters } from './letters';
import { map } from './map';

/** What takes more than one picture, or a list beside it. */
export const sheets = { frames, letters, map };

type Sheets = typeof sheets;
type Rest<T> = T extends [file: string, ...rest: infer R] ? R : never;
/** A sheet's kind and what it gets. */
export type SheetDrawing = { [K in keyof Sheets]: [K, ...Rest<Parameters<Sheets[K]>>] }[keyof Sheets];

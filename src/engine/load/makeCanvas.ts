import type { Canvas } from '../host/Host';
import { host } from '../host/Host';

/** A canvas to draw on in memory; null where nothing is drawn. */
export const makeCanvas = (width: number, height: number): Canvas | null => host.makeCanvas(width, height);

/*
 * Holds shared defaults for texts and borders, frozen so that a different look has to be made as a
 * copy, for example by spreading.
 */
import type { Borders } from '../display/Brush';
import type { RunStyle } from './TextBlock';

/** What texts look like until told otherwise. */
export const plainStyle: Readonly<RunStyle> = Object.freeze({
  font: 'Noto Sans SC',
  fontSize: 20,
  bold: false,
  color: '#000000',
  stroke: 0,
  strokeColor: '#000000',
  letterSpacing: 0,
  underline: false,
});

export const NO_ROOM: Borders = Object.freeze({ top: 0, right: 0, bottom: 0, left: 0 });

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

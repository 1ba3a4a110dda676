const GAIN = '#147558';
const LACK = '#c42424';
const NOTICE = '#ad4800';
const PURPLE = '#9a2bb8';
const BLUE = '#1c6cab';
const WHITE = '#6d4226';
const OFF = '#7a766c';

/** Code and tables name colours for the night; this is what parchment makes of them. */
export const inksForPaper: readonly (readonly [ink: string, onPaper: string])[] = [
  ['#3bbf98', GAIN],
  ['#2cb48b', GAIN],
  ['#489e0b', GAIN],
  ['#15d334', GAIN],
  ['#fa5050', LACK],
  ['#ff8080', LACK],
  ['#cf4343', LACK],
  ['#e37b00', NOTICE],
  ['#fba906', NOTICE],
  ['#ffd16d', NOTICE],
  ['#dec580', NOTICE],
  ['#d352f3', PURPLE],
  ['#d452f3', PURPLE],
  ['#b46be7', PURPLE],
  ['#2a89d2', BLUE],
  ['#32bff9', BLUE],
  ['#999c9f', WHITE],
  ['#969696', OFF],
];

import { visible } from '#src/engine/text/visible';

/** Whatever others have written, in so many lines at most. */
export function asWritten(text: string, lines = 1): string {
  const rows = visible(text.replace(/\r\n?/g, '\n').replaceAll('\t', ' '))
    .split('\n')
    .filter((row) => row.trim());
  return rows.length <= lines
    ? rows.join('\n')
    : [...rows.slice(0, lines - 1), rows.slice(lines - 1).join(' ')].join('\n');
}

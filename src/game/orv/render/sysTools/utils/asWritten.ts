/** Whatever others have written, as it may stand in a plain label: signs that would leave their line are gone, and so are lines too many. */
export function asWritten(text: string, lines = 1): string {
  const visible = text.replace(/\r\n?/g, '\n').replace(/[^\P{C}\n]|\p{M}/gu, '');
  const rows = visible.split('\n').filter((row) => row.trim());
  return rows.length <= lines
    ? rows.join('\n')
    : [...rows.slice(0, lines - 1), rows.slice(lines - 1).join(' ')].join('\n');
}

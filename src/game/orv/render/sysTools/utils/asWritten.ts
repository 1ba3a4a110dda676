/** What nobody sees, or sees outside of its line. Emoji keep what joins and colours them: a family of three is one picture. */
const UNSEEN =
  /(\p{Extended_Pictographic}[\uFE0F\u{1F3FB}-\u{1F3FF}]?(?:\u200D(?=\p{Extended_Pictographic}))?)|[^\P{C}\n]|\p{M}/gu;

/** Whatever others have written, as it may stand in a plain label: signs that would leave their line are gone, and so are lines too many. */
export function asWritten(text: string, lines = 1): string {
  const visible = text.replace(/\r\n?/g, '\n').replace(UNSEEN, '$1');
  const rows = visible.split('\n').filter((row) => row.trim());
  return rows.length <= lines
    ? rows.join('\n')
    : [...rows.slice(0, lines - 1), rows.slice(lines - 1).join(' ')].join('\n');
}

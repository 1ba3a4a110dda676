import { StrTools } from '#game';

/** Text and our markup, whole. */
const OURS = /^(?:[^{}]|\{br\}|\{(?:c|s|sc|sw|b|h):[^{}]*\})*$/;
const INDENT = '&nbsp;'.repeat(8);

/** A mail as rich text. Whatever isn't our markup stands there as it was written. */
export function mailText(notice: string): string {
  const text = OURS.test(notice) ? notice.replace(/</g, '&lt;') : StrTools.foreignText(notice);
  return StrTools.formatHTML(`${INDENT}${text}`, '#242424', 24);
}

import type { TextPart } from './breakLines';

/** Colours made for dark grounds, and what they turn into on paper: "#" and six small digits. The game fills it. */
export const paperInks = new Map<string, string>();

/** The same text in colours that can be read on paper. */
export function onPaper(part: TextPart): TextPart {
  const color = paperInks.get(part.style.color.toLowerCase());
  return color ? { ...part, style: { ...part.style, color } } : part;
}

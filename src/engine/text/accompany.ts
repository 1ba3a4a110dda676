import type { Line, Stretch } from './breakLines';
import { measurerOf } from './breakLines';
import { canBreak, isMark, isSpace, pieceEnd } from './breakText';

/** Ends a clause: the best place to go on below. */
const CLAUSE_ENDS = '，。！？；：、…';
/** How much of a line remains at least when a whole clause moves on. */
const FULL = 0.5;

/** Where a line could end: before this place of a stretch, so wide. */
interface Cut {
  readonly index: number;
  readonly at: number;
  readonly width: number;
}

/** No letter stands alone on a text's last line: the end of its clause comes along, or the letter before it. */
export function accompany(lines: readonly Line[], wrapWidth: number): Line[] {
  const result = [...lines];
  for (let i = 1; i < lines.length; i++) {
    const full = lines[i - 1];
    const last = lines[i];
    if (!full.isFull || last.isFull || !isAlone(last)) continue;
    const cut = cutOf(full, wrapWidth - last.width, wrapWidth);
    if (cut) [result[i - 1], result[i]] = moved(full, last, cut);
  }
  return result;
}

/** Whether it has one letter, beside marks. */
function isAlone({ stretches }: Line): boolean {
  const text = stretches.map(({ end, part, start }) => part.text.slice(start, end)).join('');
  return [...text].filter((letter) => !isMark(letter)).length === 1;
}

/** The end of a clause, when neither line gets too long or too short by it; else the last place where the line can end. */
function cutOf({ stretches, width }: Line, room: number, wrapWidth: number): Cut | null {
  let nearest: Cut | null = null;
  let clause: Cut | null = null;
  let before = '';
  let left = 0;
  for (const [index, { end, part, start }] of stretches.entries()) {
    const measure = measurerOf(part);
    for (let at = start, next = 0; at < end; at = next) {
      next = Math.min(pieceEnd(part.text, at), end);
      const first = part.text[at];
      if (before && !isSpace(before.charCodeAt(0)) && canBreak(before, first) && width - left <= room) {
        nearest = { index, at, width: left };
        if (CLAUSE_ENDS.includes(before) && left >= wrapWidth * FULL) clause = nearest;
      }
      left += measure(part.text.slice(at, next));
      before = part.text[next - 1];
    }
  }
  return clause ?? nearest;
}

function moved(full: Line, last: Line, { at, index, width }: Cut): [Line, Line] {
  const cut = full.stretches[index];
  const below = measurerOf(cut.part)(cut.part.text.slice(at, cut.end));
  const upper: Stretch[] = full.stretches.slice(0, index);
  if (at > cut.start) upper.push({ ...cut, end: at, width: cut.width - below });
  const lower = [{ ...cut, start: at, width: below }, ...full.stretches.slice(index + 1), ...last.stretches];
  return [
    { ...full, stretches: upper, width },
    { ...last, stretches: lower, width: full.width - width + last.width },
  ];
}

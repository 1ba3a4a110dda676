import type { Label } from '#engine';
import { asWritten } from '../asWritten';

/** No label has room for more. */
const MOST = 100;

/** Shows a text that others wrote, or as much of its beginning as the label has room for. */
export function fitText(label: Label, text: string): void {
  const letters = [...asWritten(text.slice(0, 2 * MOST))].slice(0, MOST);
  label.text = letters.join('');
  while (letters.length > 1 && label.textWidth > label.width) {
    letters.pop();
    label.text = `${letters.join('')}…`;
  }
}

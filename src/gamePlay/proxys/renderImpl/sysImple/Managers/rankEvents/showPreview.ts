import type { List, RichText } from '#engine';
import type { ActivityMainTpl, ActivitySubTpl, IconBox } from '#game';
import { ItemTool, StrTools, UITools } from '#game';

const CELL = 120;
const GAP = 10;
const WHOLE = 640;
/** Up to so many items stand in the middle, more fill the width. */
const FEW = 4;
const WORDS = '#EDEEF0';
const SIZE = 20;

/** What a ranking event is about, and a glimpse of its rewards. */
export function showPreview(
  words: RichText,
  gifts: List<IconBox>,
  { desc }: Pick<ActivityMainTpl, 'desc'>,
  first?: Pick<ActivitySubTpl, 'desc'>,
): void {
  words.innerHTML = StrTools.formatHTML(desc, WORDS, SIZE);
  const items = ItemTool.splitAsItems(first?.desc);
  gifts.array = items;
  gifts.width = items.length > 0 && items.length <= FEW ? (CELL + GAP) * items.length - GAP : WHOLE;
  UITools.centerHorizontal(gifts);
}

import type { Sprite } from '#engine';
import { List, listsIn, Panel, TabBar, View } from '#engine';

/** Tabs and filters, outer ones first, but not those of lists' cells. With `deep` also those of panels inside it. */
export function barsIn(root: Sprite, deep = false): TabBar[] {
  const bars: TabBar[] = [];
  for (const around = [root]; around.length; )
    for (const child of around.shift()!.children)
      if (child instanceof TabBar) bars.push(child);
      else if (!(child instanceof List || (child instanceof View && !deep))) around.push(child);
  return bars;
}

/** What scrolls as a whole, such as long texts and maps. */
const sheetsIn = (root: Sprite): Panel[] =>
  root.children.flatMap((child) => {
    if (child instanceof List) return [];
    return child instanceof Panel ? [child, ...sheetsIn(child)] : sheetsIn(child);
  });

/** Which tabs the player has chosen in a panel, and how far everything is scrolled. Gives what brings that back. */
export function placeIn(panel: Sprite): () => void {
  const tabs = barsIn(panel, true).map((bar) => [bar, bar.selectedIndex] as const);
  const lists = listsIn(panel, true).map((list) => [list, list.scrollBar.value] as const);
  const bars = sheetsIn(panel).flatMap((sheet) => [sheet.barFor('x'), sheet.barFor('y')].filter((bar) => bar !== null));
  const places = bars.map((bar) => [bar, bar.value] as const);
  return () => {
    for (const [bar, index] of tabs) if (bar.onStage && bar.items[index]?.visible) bar.selectedIndex = index;
    for (const [list, place] of lists) list.returnTo(place);
    for (const [bar, place] of places) bar.value = place;
  };
}

import type { Box, Sprite } from '#engine';

const GAP = 12;

/** The present choice stands in a box of its own, above the list of the others, which uses the room that it leaves. */
export function layOutChoices<C>(
  box: Box,
  list: Sprite & { array: readonly C[] },
  choices: readonly C[],
  chosen?: C,
): void {
  box.visible = chosen !== undefined;
  (box.children[0] as Box<C>).dataSource = chosen ?? null;
  const bottom = list.y + list.height;
  list.y = chosen ? box.y + box.height + GAP : box.y;
  list.height = bottom - list.y;
  list.array = choices.filter((choice) => choice !== chosen);
}

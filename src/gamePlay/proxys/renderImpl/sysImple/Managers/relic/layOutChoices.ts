import type { Box, Sprite } from '#engine';
import type { RelicChoice } from './RelicOperPanel';
import type { RelicOperCell } from './runtime/RelicOperCell';

const GAP = 12;

/** The present choice stands above the others, which use the room that it leaves. */
export function layOutChoices(
  { boxEquip, listRelic }: { readonly boxEquip: Box; readonly listRelic: Sprite & { array: readonly RelicChoice[] } },
  choices: readonly RelicChoice[],
): void {
  const chosen = choices.find(({ isEquiped }) => isEquiped);
  boxEquip.visible = !!chosen;
  (boxEquip.children[0] as RelicOperCell).dataSource = chosen ?? null;
  const bottom = listRelic.y + listRelic.height;
  listRelic.y = chosen ? boxEquip.y + boxEquip.height + GAP : boxEquip.y;
  listRelic.height = bottom - listRelic.y;
  listRelic.array = choices.filter((choice) => choice !== chosen);
}

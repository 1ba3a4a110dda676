/*
 * Turns the cost texts of a star task into one flat list of slots, and tells which of them the
 * player fills by choosing. Chosen slots start at 0 or, once the task is done, at their full
 * count; plain items show what the bag holds.
 */
import type { StarSlot, StarTask } from '#game';
import { CardPanel, CardTpl, ItemTpl } from '#game';

/** A part of what it costs. */
export interface TaskCost extends StarSlot {
  readonly istask: true;
  /** Any of these. */
  readonly items?: readonly number[];
}

/**
 * "7_2" gives [7, 2], and an empty text gives [], so what is read from it is undefined.
 */
const parts = (text: string): number[] => text.split('_').filter(Boolean).map(Number);

/** Heroes first, then items. What was chosen for an open task is counted later. */
export function costsOf({ com, data, tpl }: StarTask, bagCount: (item: number) => number): TaskCost[] {
  const fresh = { onlyid: data.OnlyID, isUpStar: true, istask: true, tip: false, camp: 0, star: 0 } as const;
  const filled = (count: number) => ({ count, curCount: com ? count : 0 });
  const heroes = tpl.cardCost1.split('|').flatMap((text) => {
    const [cardId, count] = parts(text);
    const row = CardTpl.queryByID(cardId ?? 0);
    // Also drops the empty piece that a task without hero costs yields.
    if (!row) return [];
    const { camp, id, name, star } = row;
    return [{ ...fresh, isCard: true as const, id, name, camp, star, ...filled(count) }];
  });
  const [camp, star, anyCount] = parts(tpl.cardCost2);
  // Without a star there is no camp cost; otherwise this lends the slot its id and name.
  const standIn = star === undefined ? null : CardPanel.getMe().getItem(camp, star);
  const ofCamp = { ...fresh, isCamp: true as const, id: standIn?.id ?? 0, name: standIn?.name ?? '', camp, star };
  const item = (id: number) => ({
    ...fresh,
    isitem: true as const,
    id,
    dwBaseId: id,
    name: ItemTpl.queryByID(id)?.name ?? '',
  });
  const plain = (text: string) => {
    const [id, count] = parts(text);
    return count === undefined ? [] : [{ ...item(id), count, curCount: bagCount(id) }];
  };
  // Alternatives for a single slot, shown by the first.
  const items = tpl.itemCost3.split('|').map(Number).filter(Boolean);
  // Numbered last, so absent costs leave no gaps in the indexes.
  return [
    ...heroes,
    ...(star === undefined ? [] : [{ ...ofCamp, ...filled(anyCount) }]),
    ...plain(tpl.itemCost1),
    ...(items.length ? [{ ...item(items[0]), items, ...filled(tpl.itemCost3Num) }] : []),
    ...plain(tpl.itemCost2),
  ].map((cost, index) => ({ ...cost, index }));
}

/** The player chooses what pays it; the server takes other items by itself. */
export const isChosen = ({ isitem, items }: TaskCost): boolean => !isitem || items !== undefined;

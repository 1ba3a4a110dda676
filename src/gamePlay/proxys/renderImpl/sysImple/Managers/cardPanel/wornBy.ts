import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { CardTool } from '../card/cardBase/CardTool';

/** What a hero wears in a slot of gear, 0 to 3, or as its treasure, 4. */
export function wornBy(onlyId: number, slot: number): ItemRecord | null {
  const thing = CardTool.getEquip(onlyId, slot);
  return thing && readItemTemplate({ ...thing, dwCount: 1 });
}

import type { CheckBox } from '#engine';
import { localStore } from '#engine';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';

/** What the player has ticked stays so on the device, also when the page begins anew. `chosen` hears of each choice, and of a kept one at once. */
export function keepTick(box: CheckBox, name: string, chosen: (on: boolean) => void): void {
  const key = `${MyLogicData.roleOnlyId}${name}`;
  if (localStore.get(key)) {
    box.selected = true;
    chosen(true);
  }
  box.on('change', box, () => {
    const { selected } = box;
    if (selected) localStore.set(key, '1');
    else localStore.remove(key);
    chosen(selected);
  });
}

import type { Box } from '#engine';
import { Button, Label, List } from '#engine';
import { StrTools, Texts } from '#game';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';

/** Something that a VIP level gives, with a button until it is taken. */
export function showVipReward(
  cell: Box,
  name: string,
  rewards: readonly ItemEntry[],
  isReached: boolean,
  isTaken: boolean,
): void {
  const button = cell.getChildByName('btnGet', Button)!;
  cell.getChildByName('level', Label)!.text = name;
  cell.getChildByName('rewards', List)!.array = rewards;
  cell.getChildByName('got')!.visible = isTaken;
  button.visible = !isTaken;
  button.disabled = !isReached;
  button.label = StrTools.getLocalText(isReached ? Texts.CLAIM : Texts.NOT_REACHED);
}

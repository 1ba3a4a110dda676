/*
 * Fills a reward's nodes from two flags: taken decides between the button and the mark, reached
 * decides whether the button works and what it says.
 */
import type { Button, Holds, Label, List, Sprite } from '#engine';
import { StrTools, Texts } from '#game';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';

/** Something that a VIP level gives, with a button until it is taken. */
export function showVipReward(
  { nodes }: Holds<{ readonly btnGet: Button; readonly got: Sprite; readonly level: Label; readonly rewards: List }>,
  name: string,
  rewards: readonly ItemEntry[],
  isReached: boolean,
  isTaken: boolean,
): void {
  const button = nodes.btnGet;
  nodes.level.text = name;
  nodes.rewards.array = rewards;
  nodes.got.visible = isTaken;
  button.visible = !isTaken;
  // Set even when the button is hidden, so a reused node keeps nothing from an earlier reward.
  button.disabled = !isReached;
  button.label = StrTools.getLocalText(isReached ? Texts.CLAIM : Texts.NOT_REACHED);
}

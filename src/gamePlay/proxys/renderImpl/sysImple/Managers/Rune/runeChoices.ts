/*
 * Turns runes into choices that carry their attributes, power and skill names beside the rune
 * itself. The list is sorted by the score of the kind, and power decides between equal scores.
 */
import type { Wearable } from '#game';
import { SysRef } from '#game';
import type { Rune } from './Rune';
import { attrsOf, powerOf, skillNames } from './Rune';

export interface RuneChoice extends Wearable {
  readonly item: Rune;
}

export const runeChoice = (rune: Rune): RuneChoice => ({
  item: rune,
  attrs: attrsOf(rune),
  power: powerOf(rune),
  note: skillNames(rune.skills),
});

/** What the bag holds for any place, the best kinds first. */
export const runeChoices = (): RuneChoice[] =>
  SysRef.runeManager.runeBag.map(runeChoice).sort((a, b) => b.item.tpl.score - a.item.tpl.score || b.power - a.power);

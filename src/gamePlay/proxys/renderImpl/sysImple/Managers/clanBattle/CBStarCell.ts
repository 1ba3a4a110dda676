/*
 * Shows one difficulty in a list, from values that CBTargetPanel has worked out, and marks it when
 * it is already won.
 */
import { Box } from '#engine';

/** A difficulty: its stars, the odds and what a victory brings. */
interface StarChoice {
  readonly star: number;
  readonly isWon: boolean;
  readonly merit: number;
  readonly odds: { readonly words: string; readonly colour: string };
}

export class CBStarCell extends Box<StarChoice> {
  override set dataSource(choice: StarChoice) {
    super.dataSource = choice;
    if (!choice) return;
    const { isWon, merit, odds, star } = choice;
    // A star of 2 shows star0 and star1 and hides star2.
    for (const i of [0, 1, 2] as const) this.nodes[`star${i}`].visible = i < star;
    const words = this.nodes.labOdds;
    words.text = odds.words;
    this.nodes.labMerit.text = `功勋 ${merit}`;
    this.nodes.imgWon.visible = isWon;
  }
}

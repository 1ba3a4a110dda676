/*
 * Shows the icon and name of one game in a cell, with blanks where either is missing.
 */
import { Box } from '#engine';
import type { OtherGame } from './MoreGameManager';

/** Another game of the channel. */
export class OtherGameCell extends Box<OtherGame> {
  override set dataSource(game: OtherGame) {
    super.dataSource = game;
    if (!game) return;
    this.nodes.icon.skin = game.icon ?? '';
    this.nodes.labName.text = game.name ?? '';
  }
}

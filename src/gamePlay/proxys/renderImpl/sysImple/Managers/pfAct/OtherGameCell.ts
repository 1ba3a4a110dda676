import { Box, Label, Picture } from '#engine';
import type { OtherGame } from './MoreGameManager';

/** Another game of the channel. */
export class OtherGameCell extends Box<OtherGame> {
  override set dataSource(game: OtherGame) {
    super.dataSource = game;
    if (!game) return;
    this.getChildByName('icon', Picture)!.skin = game.icon ?? '';
    this.getChildByName('labName', Label)!.text = game.name ?? '';
  }
}

/*
 * Fills a tab's button and picture from its table row. Without a row the caption is empty and type
 * 0 is looked up; a type without a picture gives an empty skin.
 */
import { Box } from '#engine';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import type { VideoTpl } from './VideoTpl';
import { pictureOf } from './videoRules';

/** A kind of stored battles. */
export class VideoTab extends Box<VideoTpl> {
  render(isSelected: boolean): void {
    const { desc = '', type = 0 } = this.dataSource ?? {};
    const button = this.nodes.btnTab;
    button.label = desc;
    button.selected = isSelected;
    this.nodes.pic.skin = this.getSkin(type, isSelected);
  }

  getSkin(type: number, selected: boolean): string {
    const picture = pictureOf(type, selected);
    return (picture && ResLoader.getFullResUrl('uiOvBase', picture)) || '';
  }
}

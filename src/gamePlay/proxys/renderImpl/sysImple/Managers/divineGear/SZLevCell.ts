import { Box } from '#engine';
import { ViewSwitcher } from '#game';

/** A level of ten on the track of a piece. */
export class SZLevCell extends Box<string> {
  override set dataSource(state: string) {
    super.dataSource = state;
    this.nodes.boxStar.getComponent(ViewSwitcher)?.changeView(state ?? '0');
  }
}

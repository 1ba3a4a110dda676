import { StrTools } from '#game';
import { GemMeltPanel } from './GemMeltPanel';

const TITLE = 1589;
const RECAST = 1207;
const ASKS = 2140;

/** Shows what gems become, before they are recast. */
export class GemRecastPanel extends GemMeltPanel {
  protected override wordsFor() {
    const { getLocalText } = StrTools;
    return { title: getLocalText(TITLE), act: getLocalText(RECAST), words: getLocalText(ASKS) };
  }
}

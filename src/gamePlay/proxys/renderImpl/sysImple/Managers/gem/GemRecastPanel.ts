import { StrTools } from '#game';
import { GemMeltPanel } from './GemMeltPanel';

const TITLE = 1589; // 宝石重铸
const RECAST = 1207; // 重铸
const ASKS = 2140; // 所选宝石会变成以下这些，等级不变。确定重铸吗？

/** Shows what gems become, before they are recast. */
export class GemRecastPanel extends GemMeltPanel {
  protected override wordsFor() {
    const { getLocalText } = StrTools;
    return { title: getLocalText(TITLE), act: getLocalText(RECAST), words: getLocalText(ASKS) };
  }
}

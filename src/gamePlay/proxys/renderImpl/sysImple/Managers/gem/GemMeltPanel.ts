import type { ItemEntry } from '#game';
import { ItemTpl, ReturnsPanel, StrTools } from '#game';

const TITLE = 1588; // 宝石分解
const MELT = 2130; // 分解
const GIVES = 2131; // 后可获得：

/** Shows what melting gives back, before it is done. */
export class GemMeltPanel extends ReturnsPanel {
  showMe(items: readonly ItemEntry[], callback: () => void): void {
    // The answer to the request lists what came.
    this.ask({ ...this.wordsFor(items), items, isTold: true }, callback);
  }

  protected wordsFor(items: readonly ItemEntry[]) {
    const { getLocalText } = StrTools;
    const names = items.map(({ dwBaseId, dwCount }) => `${ItemTpl.queryByID(dwBaseId)?.name}*${dwCount}`);
    const act = getLocalText(MELT);
    return { title: getLocalText(TITLE), act, words: `${act}${getLocalText(GIVES)}${names.join('、')}` };
  }
}

import { HTMLColor } from '#src/game/orv/render/sysTools/utils/HTMLColor';
import type { MessageWords } from '#src/game/orv/render/sysTools/utils/messages/MessageWords';
import { toName, toStr } from './types/attr/attrWords';
import { CoinTpl } from './types/tpl/CoinTpl';
import { ItemTpl } from './types/tpl/ItemTpl';

const { QUALITY_WHITE, QUALITY_GREEN, QUALITY_BLUE, QUALITY_PURPLE, QUALITY_ORANGE, QUALITY_RED } = HTMLColor;
const colors = [QUALITY_WHITE, QUALITY_GREEN, QUALITY_BLUE, QUALITY_PURPLE, QUALITY_ORANGE, QUALITY_RED];

/** What floating messages call the player's things. */
export const messageWords: MessageWords = {
  coin: (type) => CoinTpl.queryByID(type)?.name ?? null,
  item({ dwBaseId }) {
    const row = ItemTpl.queryByID(dwBaseId);
    return row?.tipGot ? { name: row.name, color: colors[row.quality] ?? QUALITY_WHITE } : null;
  },
  attr: (type, value) => [toName(type, false), toStr(type, value)],
};

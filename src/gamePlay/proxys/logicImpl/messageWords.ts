import { HTMLColor } from '#src/game/orv/render/sysTools/utils/HTMLColor';
import { getLocalText } from '#src/game/orv/render/sysTools/utils/localText';
import type { MessageWords } from '#src/game/orv/render/sysTools/utils/messages/MessageWords';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { leadToMore } from '../renderImpl/sysImple/Managers/economy/leadToMore';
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
  refused(text) {
    const coin = TplTable.getTbl(CoinTpl)
      .getFlattenList()
      .find(({ item }) => text === getLocalText(Texts.NOT_ENOUGH, [ItemTpl.queryByID(item)?.name ?? '']));
    if (coin) leadToMore(coin.id);
  },
};

/*
 * Rebuilds a box as a row of icon and "have/needed" label pairs, one pair per cost, in the order
 * given. Old children are destroyed first, so it can be called again whenever the costs or the
 * stock change.
 */
import type { HBox } from '#engine';
import { create, Label } from '#engine';
import { IconApe } from '../../../../../../game/orv/render/sysTools/comp/IconApe';
import { getCurrencyStr } from '../../../../../../game/orv/render/sysTools/utils/numberWords';
import { QueryTools } from '../../../../logicImpl/QueryTools';
import { CoinType } from '../economy/CoinType';

const LOOK = { fontSize: 20, bold: true, height: 34, valign: 'middle' as const };

/** What something costs of currencies and items, side by side: how much there is, and how much it takes. */
export class Cost {
  static fill(box: HBox, costs: readonly (readonly [id: number, count: number])[]): void {
    for (const old of [...box.children]) old.destroy();
    for (const [id, count] of costs) {
      const { have } = QueryTools.getQuantityOfItems(id);
      const file = CoinType.isCoin(id) ? CoinType.getCoinResId(id) : CoinType.getItemIcon(id);
      const icon = new IconApe(file, false, false);
      box.addChild(Object.assign(icon, { width: 34, height: 34 }));
      const text = `${getCurrencyStr(have)}/${getCurrencyStr(count)}`;
      // Red marks a shortage only: having 5 of 5 stays dark, 4 of 5 turns red.
      box.addChild(create(Label, { text, color: have < count ? '#C42424' : '#242424', ...LOOK }));
    }
  }
}

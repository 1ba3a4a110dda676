/*
 * Fills one row of the recipe list: the result and its two ingredients as icons, then name,
 * colour, power and a mark if it can be made now.
 */
import { Box } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { colorOf, powerOf, readCharm, TOP_LEVEL } from '../../Charm';
import type { FuseTpl } from './FuseTpl';

interface ShownRecipe {
  readonly recipe: FuseTpl;
  readonly isReady: boolean;
}

/** What two charms make. */
export class DivineFuseRuneCell extends Box<ShownRecipe> {
  override set dataSource(shown: ShownRecipe) {
    super.dataSource = shown;
    // A cell may be given nothing, and there is no recipe to read then.
    if (!shown) return;
    const { isReady, recipe } = shown;
    // Read at the top level because the power below is labelled as that of the full level.
    const result = readCharm({ baseId: recipe.fuseID, level: TOP_LEVEL });
    const [first, second] = [recipe.fateID_1, recipe.fateID_2].map((dwBaseId) => ({ dwBaseId, dwCount: 1 }));
    if (!result) return;
    const { ctn, part0, part1 } = this.nodes;
    for (const [icon, charm] of [
      [ctn, result],
      [part0, first],
      [part1, second],
    ] as const) {
      icon.canOperate = false;
      icon.dataSource = charm;
    }
    const name = this.nodes.name;
    name.text = result.row.name;
    name.color = colorOf(result);
    this.nodes.power.text = `满级战力 ${groupDigits(powerOf(result))}`;
    this.nodes.tip.visible = isReady;
  }
}

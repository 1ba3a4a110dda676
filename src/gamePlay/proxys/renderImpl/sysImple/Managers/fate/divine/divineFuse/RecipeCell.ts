/*
 * Fills a row for one recipe with the result, both ingredients, the power at full level and a mark
 * when it can be made, finding its icons by name.
 */
import { Box } from '#engine';
import { IconGrid } from '#game';
import { colorOf, powerOf, readCharm, TOP_LEVEL } from '../../Charm';
import type { FuseTpl } from './FuseTpl';

export interface ShownRecipe {
  readonly recipe: FuseTpl;
  readonly isReady: boolean;
}

/** What two charms make. */
export class RecipeCell extends Box<ShownRecipe> {
  override set dataSource(shown: ShownRecipe) {
    super.dataSource = shown;
    if (!shown) return;
    const { isReady, recipe } = shown;
    const result = readCharm({ baseId: recipe.fuseID, level: TOP_LEVEL });
    const parts = [recipe.fateID_1, recipe.fateID_2].map((dwBaseId) => ({ dwBaseId, dwCount: 1 }));
    if (!result) return;
    // The index makes the child's name, so the first ingredient goes to part0 and the second to
    // part1.
    for (const [name, charm] of [['ctn', result] as const, ...parts.map((part, i) => [`part${i}`, part] as const)]) {
      const icon = this.getChildByName(name, IconGrid)!;
      icon.canOperate = false;
      icon.dataSource = charm;
    }
    const name = this.nodes.name;
    name.text = result.row.name;
    name.color = colorOf(result);
    // Rounded before grouping, so that no decimals appear: 12345.6 becomes 12,346.
    this.nodes.power.text = `满级战力 ${Math.round(powerOf(result)).toLocaleString('en-US')}`;
    this.nodes.tip.visible = isReady;
  }
}

import { Box } from '#engine';
import { MyLogicData } from '#game';
import type { JewCombTpl } from './JewCombTpl';

const MOST = 4;

/** A treasure that can be made, and for how many of its costs there is enough. */
export class JewCombBox extends Box<{ readonly jCombTpl: JewCombTpl }> {
  override set dataSource(recipe: { readonly jCombTpl: JewCombTpl }) {
    super.dataSource = recipe;
    if (!recipe) return;
    const { cost, id } = recipe.jCombTpl;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: id, dwCount: 1 };
    const listed = cost.slice(0, MOST);
    const held = listed.filter((item) => !MyLogicData.isNotEnough([item])).length;
    const bar = this.nodes.barNum;
    bar.value = held / listed.length;
    bar.nodes.srcNum.text = `${held}/${listed.length}`;
    this.nodes.tip.visible = held === listed.length;
  }
}

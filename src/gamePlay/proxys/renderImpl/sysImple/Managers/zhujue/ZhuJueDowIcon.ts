import type { Sprite } from '#engine';
import { Box } from '#engine';
import { QualityType, setVisible, ZhuJueDaofaTpl } from '#game';
import type { DaoArt } from './DaoArts';
import { showStars } from './showStars';

/** An art with its stars and its stage. */
export class ZhuJueDowIcon<A extends DaoArt = DaoArt> extends Box<A> {
  override get dataSource(): A | null {
    return super.dataSource;
  }
  override set dataSource(art: A | null) {
    super.dataSource = art;
    if (art) this.renderArt(art);
  }

  protected renderArt(art: A): void {
    const { act, maxStar, star, tpl } = art;
    this.nodes.quality.resID = QualityType.getGridBg(tpl.quality - 1);
    this.nodes.icon.resID = tpl.xiaoIcon;
    this.nodes.icon.gray = !act;
    const skill = `${ZhuJueDaofaTpl.getSkillIcon(tpl.skillId)}.png`;
    this.nodes.iconSkill.resID = skill;
    // Most arts look like their skill: once is enough.
    this.nodes.iconSkill.visible = skill !== tpl.xiaoIcon;
    this.nodes.dowName.text = tpl.daofaName;
    this.nodes.lev.text = act ? `${stageOf(art)}阶` : '';
    showStars(this.nodes.listStar, star, maxStar);
    const parts: ZhuJueDowIcon['nodes'] & { readonly actionNode?: Sprite } = this.nodes;
    setVisible(parts, { actionNode: star === maxStar - 1 });
  }

  protected show(name: keyof ZhuJueDowIcon['nodes'], on: boolean): void {
    const node = this.nodes[name];
    if (node) node.visible = on;
  }
}

/** The last star has no stages of its own: it keeps those of the one before. */
export function stageOf({ lev, maxStar, sign, star }: DaoArt): number {
  return star === maxStar - 1 ? (ZhuJueDaofaTpl.getMaxLevBySign(sign, star - 1)?.stage ?? lev) : lev;
}

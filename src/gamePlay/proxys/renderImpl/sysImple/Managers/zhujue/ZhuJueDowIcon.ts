import { Box } from '#engine';
import { QualityType, ZhuJueDaofaTpl } from '#game';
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
    this.nodes.iconSkill.resID = `${ZhuJueDaofaTpl.getSkillIcon(tpl.skillId)}.png`;
    this.nodes.dowName.text = tpl.daofaName;
    this.nodes.lev.text = act ? `${stageOf(art)}阶` : '';
    showStars(this.nodes.listStar, star, maxStar);
    this.show('actionNode', star === maxStar - 1);
  }

  protected show(name: string, on: boolean): void {
    const node = this.getChildByName(name);
    if (node) node.visible = on;
  }
}

/** The last star has no stages of its own: it keeps those of the one before. */
export function stageOf({ lev, maxStar, sign, star }: DaoArt): number {
  return star === maxStar - 1 ? (ZhuJueDaofaTpl.getMaxLevBySign(sign, star - 1)?.stage ?? lev) : lev;
}

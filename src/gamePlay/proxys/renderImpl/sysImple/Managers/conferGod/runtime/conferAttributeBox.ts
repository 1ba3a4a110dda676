import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType, CardCamp, StrTools, SysRef, showStep, Texts } from '#game';

const ALTAR = 1796; // 封神台
const NOW = '#147558';
const PASSED = '#242424';
const AHEAD = '#969696';

interface StarTier {
  readonly camp: number;
  readonly star: number;
  /** Of the next tier; -1 for the last one. */
  readonly nextStar: number;
  /** Of the tier before; 0 for the first one. */
  readonly lastStar: number;
  readonly attributes: readonly AttrPair[];
}

/** What so many stars on the altar give a camp. */
export class conferAttributeBox extends Box<StarTier> {
  override set dataSource(tier: StarTier | null) {
    super.dataSource = tier;
    if (!tier) return;
    const { attributes, camp, lastStar, nextStar, star } = tier;
    const total = SysRef.conferGodManager.getAllStar(camp);
    const isNow = total >= star && (nextStar < 0 || total < nextStar);
    this.nodes.tip.text = CardCamp.getNameTitle(camp, false) + StrTools.getLocalText(ALTAR);
    this.nodes.startip.text = StrTools.getLocalText(Texts.STARS, [star]);
    this.nodes.bg.visible = isNow;
    const isNext = total < star && total >= lastStar;
    showStep(this, isNow ? 'now' : total >= star ? 'done' : isNext ? 'next' : 'ahead');
    const color = isNow ? NOW : total > star ? PASSED : AHEAD;
    const list = this.nodes.listAttr;
    list.onRender(this, (line) => {
      line.nodes.labText.color = color;
    });
    list.array = attributes.map(({ type, value }) => ({
      labText: `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`,
    }));
  }
}

import { Box } from '#engine';
import { CardCamp, StrTools, Texts, UITools } from '#game';

const ROW = 28;
const colours = { active: '#2cb48b', idle: '#878787' };

/** A camp's bonuses, and whether a line-up earns any of them. */
interface CampFmt {
  readonly camp: number;
  readonly actived: boolean;
  readonly fmts: readonly string[];
}

export class CampFmtCell extends Box<CampFmt> {
  override set dataSource(info: CampFmt | null) {
    super.dataSource = info;
    if (!info) return;
    const { actived, camp, fmts } = info;
    const name = this.nodes.labName;
    name.text = CardCamp.getFmtName(camp) + (actived ? `(${StrTools.getLocalText(Texts.ACTIVE)})` : '');
    name.color = actived ? colours.active : colours.idle;
    const flag = this.nodes.boxCamp;
    flag.gray = !actived;
    UITools.showViewSwitcherByName(flag, camp);
    const list = this.nodes.listFmt;
    list.array = fmts.map((labDesc) => ({ labDesc }));
    list.height = fmts.length * ROW;
    const line = this.nodes.line;
    line.y = list.y + list.height + 14;
    this.height = line.y + 12;
  }
}

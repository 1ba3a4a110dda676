import { Box } from '#engine';
import { AttrType, StrTools, SysRef, showStep, stepAt, Texts } from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import type { SAGradeTpl } from './SAGradeTpl';

const ALL = 972; // 全体
const colors = { now: '#147558', before: '#242424', after: '#878787' };

/** A grade, and what it gives. */
export class SAGradeAttrCell extends Box<SAGradeTpl> {
  override set dataSource(row: SAGradeTpl) {
    super.dataSource = row;
    if (!row) return;
    const { camp, fixAttr, grade, perAttr } = row;
    const { curGrade } = SysRef.sacredAniManager;
    const isNow = grade === curGrade;
    this.nodes.labName.text = `${SysRef.sacredAniManager.getName(camp)} ${StrTools.getLocalText(Texts.RANK, [grade])}`;
    this.nodes.imgCur.visible = isNow;
    const boosts = perAttr.map(({ type, value }) => ({ type: AttrType.base2Percent(type), value }));
    const lines = AttrType.combineAttrs(boosts, fixAttr).map(
      ({ type, value }) =>
        `${StrTools.getLocalText(ALL)}${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`,
    );
    const color = isNow ? colors.now : grade < curGrade ? colors.before : colors.after;
    const write = (side: 0 | 1): string => {
      const shown = lines.filter((_, i) => i % 2 === side);
      return formatHTML(shown.join('{br}'), color, 20);
    };
    this.nodes.htmlAttr.innerHTML = write(0);
    this.nodes.htmlAttrRight.innerHTML = write(1);
    showStep(this, stepAt(grade, curGrade + 1));
  }
}

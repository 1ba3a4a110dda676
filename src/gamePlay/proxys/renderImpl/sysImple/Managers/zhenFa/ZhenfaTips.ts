import { NetUtils, StrTools, TipsBase, TplTable, ZhenFaTpl } from '#game';
import { zhenfa2UI } from '#views';
import { attrsOf } from './arrayAttrs';
import { ZhenFaActTpl } from './ZhenFaActTpl';

interface Shown {
  readonly type: number;
  /** 1 when it is 0 or missing. */
  readonly lev?: number;
}

const LEVEL = 935; // &0& &1&级
const HEAD = 'ZhenfaTips renderInfo 错误日志:';

/** What a battle array gives at one level. */
export class ZhenfaTips extends TipsBase<zhenfa2UI, Shown> {
  constructor() {
    super(zhenfa2UI);
  }

  override open(info: Shown): void {
    const { lev, type } = info;
    if (!type) return;
    const rows = rowsOf(type);
    if (rows[(lev || 1) - 1]) super.open(info);
    else if (!rows.length) report([HEAD, `_info: ${JSON.stringify(info)}`], 'zhenfatips -- info without type');
    else {
      const known = rows.map((row) => `[${row.index}-${row.type}-${row.name}]`);
      report([HEAD, `_info.type->${type} lev->${lev}`, ...known], 'zhenfatips');
    }
  }

  protected override renderInfo(): void {
    const { lev, type } = this._info;
    const row = rowsOf(type)[(lev || 1) - 1];
    const { _ui } = this;
    _ui.labName.text = `【${StrTools.getLocalText(LEVEL, [row.name, row.lev])}】`;
    _ui.labDesc.text = ZhenFaActTpl.ofType(type)?.desc ?? '';
    _ui.listAttr.array = attrsOf(row);
  }
}

const rowsOf = (type: number): readonly ZhenFaTpl[] => TplTable.getTbl(ZhenFaTpl).getTplInfo(0, { type }).list;

function report(lines: readonly string[], title: string): void {
  NetUtils.submitErrorInfo(lines.join('\n'));
  NetUtils.submitErrorImageOnce(title);
}

import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import type { PassRow } from './PassRow';

const MISSING = 63120001; // 再得&0&分
const NEXT = 63120002; // 下一份：&0&
const ALL_REACHED = 63120003; // 全部达成
const MISSING_COUNT = 63120004; // 还差&0&&1&

/** What scores count that are no points, by the ends of their names. */
const UNITS = {
  天数: '天',
  层数: '层',
  次数: '次',
  人数: '人',
  爵位: '阶',
  令: '枚',
  桃子: '个',
  点: '点',
} as const;

/** Characters from which on a name takes two lines. */
const LONG = 7;
const ROOM = 336;
const LARGEST = 96;
const LARGEST_OF_TWO = 72;

/** The face of a pass: its picture and name, its best reward, the score, and what comes next. */
export class PassHead extends Box<readonly PassRow[]> {
  override set dataSource(rows: readonly PassRow[]) {
    super.dataSource = rows;
    const first = rows?.[0];
    this.visible = !!first;
    if (!first) return;
    const { bg, name, res, title } = first.tpl;
    this.nodes.imgBg.skin = (bg && ResUrls.getMe().getFullResUrl('uiCommon', bg)) || '';
    this.nodes.imgHero.resID = res && `${res}.png`;
    // "Daily pass·Morning bell": the window says the first.
    this._showTitle(title.split('·').at(-1)!);
    this.nodes.labScoreName.text = name;
    this.nodes.labScore.text = `${first.score}`;
    const best = ItemTpl.queryByID(first.tpl.showRwd[0]?.dwBaseId ?? 0)?.name ?? '';
    this.nodes.boxEnd.nodes.labEnd.text = best;
    this.nodes.boxEnd.visible = !!best;
    this._showNext(rows.find(({ canGet }) => !canGet) ?? null);
  }

  /** As large as the place beside the figure allows; long ones take two lines. */
  private _showTitle(name: string): void {
    const length = name.length < LONG ? name.length : Math.ceil(name.length / 2);
    const label = this.nodes.labPass;
    label.fontSize = Math.min(name.length < LONG ? LARGEST : LARGEST_OF_TWO, Math.floor(ROOM / length));
    label.text = name.length < LONG ? name : `${name.slice(0, length)}\n${name.slice(length)}`;
  }

  private _showNext(next: PassRow | null): void {
    const { getLocalText } = StrTools;
    if (next) {
      const { con, free, name, rmb } = next.tpl;
      const gift = ItemTpl.queryByID((free[0] ?? rmb[0])?.dwBaseId ?? 0);
      const unit = Object.entries(UNITS).find(([end]) => name.endsWith(end))?.[1] ?? '';
      const text = name.includes('分') ? MISSING : MISSING_COUNT;
      this.nodes.labMissing.text = getLocalText(text, [con - next.score, unit]);
      this.nodes.labNext.text = getLocalText(NEXT, [gift?.name ?? '']);
    } else {
      this.nodes.labMissing.text = getLocalText(ALL_REACHED);
      this.nodes.labNext.text = '';
    }
  }
}

import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { GridEntry } from '../grid/GridItem';
import type { IconGrid } from '../grid/IconGrid';
import { ItemTool } from '../item/ItemTool';
import { iconIn } from './iconIn';

interface Signed {
  readonly item?: GridEntry;
  readonly got?: boolean;
  /** Where it comes from: 0 a challenge, 1 a kill, 2 chance, 3 a shop, 4 a ranking; or a page of "tubiao". */
  readonly iconSign?: number | string;
  readonly canOperate?: boolean;
  readonly clan?: boolean;
  /** Runs on a tap. */
  readonly clickFunc?: () => void;
}

interface Parts {
  readonly ctn?: Sprite;
  readonly name?: Label;
  readonly got?: Sprite;
}

const SIGNS = ['tiaozhan', 'jisha', 'gailv', 'duihuan', 'paiming'];

/** "item_count_sign|…": previews say where each thing comes from. */
export const signedItems = (text = ''): Signed[] =>
  ItemTool.splitAsItems(text).map((item, i) => ({ item, iconSign: Number(text.split('|')[i].split('_')[2] ?? -1) }));

/** A list cell with something to get and where it comes from. Without data it hides. */
export class IconGridNameBaseCell extends Box<Signed | null> {
  protected _icon: IconGrid | null = null;

  override set dataSource(data: Signed | null) {
    super.dataSource = data;
    this.visible = data !== null;
    if (!data) return;
    this.setIcon();
    this.setGot();
    this.setTuBiao();
    this.gray = this.isGray;
  }

  /** Subclasses grey the cell. */
  get isGray(): boolean {
    return false;
  }

  setIcon(): void {
    const { canOperate, clan, clickFunc, item } = this.dataSource!;
    const { ctn, name }: Parts = this.nodes;
    if (!ctn || !item) return;
    this._icon = iconIn(ctn, this._icon);
    this._icon.dataSource = item;
    this._icon.canOperate = !canOperate;
    this._icon.mouseEnabled = !clan;
    this._icon.isFun = clickFunc !== undefined;
    if (clickFunc) this._icon.clickFunc(clickFunc);
    if (name) name.text = this._icon.info?.baseInfo?.name ?? '';
  }

  setGot(): void {
    const { got }: Parts = this.nodes;
    if (got) got.visible = this.dataSource?.got ?? false;
  }

  setTuBiao(): void {
    const { iconSign } = this.dataSource!;
    const { tubiao = null } = this.nodes;
    const page = typeof iconSign === 'string' ? iconSign : SIGNS[iconSign ?? -1];
    if (page) UITools.showViewSwitcherByName(tubiao, page);
    else UITools.clearViewSwitcher(tubiao);
  }
}

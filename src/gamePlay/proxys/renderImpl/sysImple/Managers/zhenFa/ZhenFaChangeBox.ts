import { Box } from '#engine';
import type { EditorImg } from '#game';
import { StrTools, UITools } from '#game';
import type { ZhenFaActTpl } from './ZhenFaActTpl';
import { ZhenfaTips } from './ZhenfaTips';

export interface ArrayEntry {
  readonly tpl: ZhenFaActTpl;
  readonly lev: number;
  readonly act: boolean;
  /** The line-up has it. */
  readonly equip: boolean;
  /** 0 is none. */
  readonly choose: (type: number) => void;
}

const EQUIP = 960; // 装备
const INACTIVE = 962; // 未激活

/** A battle array that a line-up can take. */
export class ZhenFaChangeBox extends Box<ArrayEntry> {
  protected override onAwake(): void {
    super.onAwake();
    const entry = (): ArrayEntry => this.dataSource!;
    this.nodes.btnEquip.on('click', this, () => entry().choose(entry().tpl.type));
    this.nodes.unEquip.on('click', this, () => entry().choose(0));
    this.nodes.ctn.on('click', this, () => ZhenfaTips.getMe().open({ type: entry().tpl.type, lev: entry().lev }));
  }

  override get dataSource(): ArrayEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: ArrayEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { act, equip, tpl } = entry;
    this.nodes.labName.text = tpl.name;
    this.nodes.labDesc.text = tpl.desc;
    const picture = UITools.showViewSwitcherByName(this.nodes.ctn, tpl.type) as EditorImg | null;
    if (picture) picture.resID = `${tpl.bigRes}.png`;
    const button = this.nodes.btnEquip;
    button.visible = !equip;
    button.disabled = !act;
    button.label = StrTools.getLocalText(act ? EQUIP : INACTIVE);
    this.nodes.unEquip.visible = act && equip;
  }
}

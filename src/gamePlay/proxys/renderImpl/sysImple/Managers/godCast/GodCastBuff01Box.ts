import { Box } from '#engine';
import { StrTools } from '#game';
import { GodCastBuff01Tips } from './GodCastBuff01Tips';
import { iconOf, statusOf } from './statusOf';

interface OfferedBuff {
  readonly index: number;
  /** "1103_1_0_20" */
  readonly buff: string;
}

const OWN = 2420; // 我方·
const FOE = 2421; // 敌方·

/** One of the buffs to choose from. */
export class GodCastBuff01Box extends Box<OfferedBuff> {
  /** Whom it is for, by the side that its text names. */
  static readonly nameDesc: string[] = ['', ''];
  private static _inited = false;

  static init(): void {
    if (GodCastBuff01Box._inited) return;
    GodCastBuff01Box._inited = true;
    GodCastBuff01Box.nameDesc.splice(0, 2, StrTools.getLocalText(OWN), StrTools.getLocalText(FOE));
  }

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btn.on('click', this, () => {
      if (this.dataSource) GodCastBuff01Tips.getMe().selectBuff(this.dataSource.index);
    });
  }

  override get dataSource(): OfferedBuff | null {
    return super.dataSource;
  }
  override set dataSource(offered: OfferedBuff | null) {
    super.dataSource = offered;
    if (!offered) return;
    const status = statusOf(offered.buff);
    const [entry] = StrTools.splitAsObject(offered.buff);
    this.nodes.ctn.resID = iconOf(status);
    this.nodes.name.text = `${GodCastBuff01Box.nameDesc[Number(entry?.oneself)] ?? ''}${status?.name ?? ''}`;
    this.nodes.desc.innerHTML = StrTools.formatHTML(status?.desc ?? '');
  }
}

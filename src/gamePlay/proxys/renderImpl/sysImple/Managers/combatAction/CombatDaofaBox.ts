import { Box } from '#engine';
import type { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import type { ZhuJueDaofaTpl } from '../zhujue/ZhuJueDaofaTpl';

interface Art {
  readonly daofa: ZhuJueDaofaTpl;
  /** Rounds between two casts, and those left now. */
  readonly skillcd: number;
  readonly skillStartcd: number;
}

/** An art of a main character, and in how many rounds it comes. */
export class CombatDaofaBox extends Box<Art> {
  override set dataSource(value: Art | null) {
    super.dataSource = value;
    if (value) this.renderPanel();
  }

  renderPanel(): void {
    const art = this.dataSource;
    if (!art) return;
    this.nodes.imglock.visible = false;
    this._icon.resID = art.daofa.xiaoIcon;
    this.nodes.times.text = `${art.skillStartcd}`;
    this.isGray();
  }

  /** Gray as long as it waits. */
  isGray(): void {
    const waits = (this.dataSource?.skillStartcd ?? 0) > 0;
    this._icon.gray = waits;
    this.nodes.times.visible = this.nodes.timesBG.visible = waits;
  }

  clear(): void {
    this.dataSource = null;
    this._icon.resID = '';
    this.nodes.imglock.visible = true;
  }

  private get _icon(): EditorImg {
    return this.nodes.icon;
  }
}

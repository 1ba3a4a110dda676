import { Box } from '#engine';
import { SysRef } from '#game';
import type { Inscription } from '../Inscription';

/** An inscription in a list, with its level; a tick says that a page has it. */
export class GraphBagGrid extends Box<Inscription> {
  override set dataSource(info: Inscription) {
    super.dataSource = info;
    if (!info) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: info.baseId, dwCount: 1 };
    this.nodes.lev.text = `${info.tpl.lev}`;
    this.nodes.worn.visible = SysRef.graphMan.isEquiped(info.onlyId);
  }
}

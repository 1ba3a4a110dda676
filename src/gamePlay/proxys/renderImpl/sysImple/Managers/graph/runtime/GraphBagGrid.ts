import { Box, Label } from '#engine';
import { IconGrid, SysRef } from '#game';
import type { Inscription } from '../Inscription';

/** An inscription in a list, with its level; a tick says that a page has it. */
export class GraphBagGrid extends Box<Inscription> {
  override set dataSource(info: Inscription) {
    super.dataSource = info;
    if (!info) return;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: info.baseId, dwCount: 1 };
    this.getChildByName('lev', Label)!.text = `${info.tpl.lev}`;
    this.getChildByName('worn')!.visible = SysRef.graphMan.isEquiped(info.onlyId);
  }
}

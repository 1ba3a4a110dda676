import { Box } from '#engine';
import { fromBytes, ItemTool, StrTools, TimerServer } from '#game';
import type { pbTerritoryRec } from '#netData';
import { DomainInfoTpl } from './DomainInfoTpl';
import { DomainRecType } from './DomainOperType';

const words: Readonly<Record<number, string>> = {
  [DomainRecType.TAKEN]: '从[0]手里拿下了[1]',
  [DomainRecType.LOST]: '[0]占走了[1]',
  [DomainRecType.KEPT]: '[0]想要[1]，被守地的英雄劝回去了',
};

/** What happened to a cell, and what changed hands with it. */
export class DomainRecCell extends Box<pbTerritoryRec> {
  override set dataSource(record: pbTerritoryRec) {
    super.dataSource = record;
    if (!record) return;
    const { areatype, cellindex, items, rectype, targetname, time } = record;
    const cell = DomainInfoTpl.queryByTypeNPos(areatype, cellindex)?.name ?? '';
    this.nodes.labDesc.text = StrTools.replaceParm(words[rectype] ?? '', [fromBytes(targetname), cell]);
    this.nodes.labTime.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', time * 1000);
    this.nodes.listItem.array = ItemTool.srv2Client(items);
  }
}

import { Box } from '#engine';
import { StrTools, SysRef, TimerServer } from '#game';
import type { pbCountryWarRecordInfo } from '#netData';
import { CountryRecType } from './CountryOperType';

const words: Readonly<Record<number, string>> = {
  [CountryRecType.TAKEN]: '你把营旗插上了[1]',
  [CountryRecType.BEATEN]: '你在[1]请走了[0]',
  [CountryRecType.KEPT]: '[0]来攻[1]，没能说动你',
  [CountryRecType.LOST]: '[0]把你从[1]请回了大本营',
};

export class CountryRecordCell extends Box<pbCountryWarRecordInfo> {
  override set dataSource(record: pbCountryWarRecordInfo) {
    super.dataSource = record;
    if (!record) return;
    const city = SysRef.countryWar.getTpl(record.cityid)?.name ?? '';
    this.nodes.labDesc.text = StrTools.replaceParm(words[record.type] ?? '', [record.szName, city]);
    this.nodes.labTime.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', record.time * 1000);
  }
}

import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { CityPanel } from './CityPanel';
import { CountryOperType } from './CountryOperType';
import { CountryRankPanel } from './CountryRankPanel';
import { CountryRecordPanel } from './CountryRecordPanel';
import { CountryWarFormat } from './CountryWarFormat';
import { TargetPanel } from './TargetPanel';
import { TaskPanel } from './TaskPanel';

const WATCHED = 4;
const ask = (qType: number, parm1 = 0, parm2 = 0): void => SysRef.sendRpcNotice('31.158', { qType, parm1, parm2 });
const inCity = async (): Promise<void> => {
  await opened(SysRef.countryWar);
  SysRef.countryWar.lookAt(WATCHED);
  await until(() => CityPanel.getMe().isOpen);
};
const guard = (guardId: number, szName: string) => ({
  guardId,
  szName,
  fromcamp: 1,
  mixonlyid: guardId,
  platid: 0,
  headid: 1,
  headframeid: 0,
  lev: 80,
  scoreval: 90000,
});

export default {
  CountryWarField: () => standBattle(65_502_043, SysRef.countryWarField),
  CityPanel: inCity,
  WarriorPanel: async () => {
    await inCity();
    const { boxCity0, boxCity1, boxCity2 } = CityPanel.getMe().uiLoader!.view!;
    const guard = [boxCity0, boxCity1, boxCity2].find(({ dataSource }) => dataSource)?.dataSource;
    if (guard) ask(CountryOperType.REQ_PLAYER, WATCHED, Number(guard.mixonlyid));
  },
  TargetPanel: () => TargetPanel.getMe().showMe([guard(1, '采苇人'), guard(2, '无弦')]),
  TaskPanel: () => TaskPanel.getMe().showMe([{ itemid: 1, itemcount: 4 }], 0),
  CountryRankPanel: () => CountryRankPanel.getMe().openMe(),
  CountryRecordPanel: () => CountryRecordPanel.getMe().openMe(),
  CountryWarFormat: () => CountryWarFormat.getMe().openID(16),
};

import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import { CountryOperType } from './CountryOperType';
import type { CountryTask } from './TaskPanel';
import { TaskPanel } from './TaskPanel';

/** What the war asks: the way there is the map below. */
export class CountryTaskBox extends PerkRow<CountryTask> {
  protected override lookOf({ canGet, got, progress, tpl }: CountryTask): PerkLook {
    return {
      text: tpl.desc,
      progress: [progress, tpl.count],
      items: tpl.rwd,
      state: got ? 'got' : canGet ? 'ready' : 'open',
    };
  }

  protected override claim({ tpl }: CountryTask): void {
    SysRef.sendRpcNotice('31.158', { qType: CountryOperType.REQ_TASK, parm1: tpl.index });
  }

  protected override go(): void {
    TaskPanel.getMe().closeMe();
  }
}

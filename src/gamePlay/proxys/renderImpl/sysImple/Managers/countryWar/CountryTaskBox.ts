import type { PerkLook } from '#game';
import { GameAction, PerkRow, SysRef } from '#game';
import { CountryOperType } from './CountryOperType';
import type { CountryTask } from './TaskPanel';
import { TaskPanel } from './TaskPanel';

/** Drums are with the heroes. */
const DRUM = 5;
const TO_DRUM = 1117;

/** What the war asks: the way there is mostly the map below. */
export class CountryTaskBox extends PerkRow<CountryTask> {
  protected override lookOf({ canGet, got, progress, tpl }: CountryTask): PerkLook {
    return {
      text: tpl.desc,
      progress: [progress, tpl.count],
      items: tpl.rwd,
      state: got ? 'got' : canGet ? 'ready' : 'open',
      action: tpl.type === DRUM ? TO_DRUM : 0,
    };
  }

  protected override claim({ tpl }: CountryTask): void {
    SysRef.sendRpcNotice('31.158', { qType: CountryOperType.REQ_TASK, parm1: tpl.index });
  }

  protected override go({ tpl }: CountryTask): void {
    if (tpl.type === DRUM) GameAction.doAction(TO_DRUM);
    else TaskPanel.getMe().closeMe();
  }
}

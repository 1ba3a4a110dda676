import { localStore } from '#engine';
import { ManagerBase, SendMsgTools, SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { dingyueUI } from '#views';
import { SubscribeAsk } from './SubscribeAsk';
import { SubscribeTpl } from './SubscribeTpl';

const ANSWERED = 'systemMessages';

/** Reminders that the host sends to players who are away, as far as they want them. */
export class SubscribeManager extends ManagerBase<dingyueUI> {
  private _subs: readonly number[] = [];

  constructor() {
    super(dingyueUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.205': ({ errcode, subs }) => {
        if (errcode) SendMsgTools.msgByOper('2.205', errcode);
        else this._subs = subs;
        if (this.isOpen) this._render();
      },
    });
  }

  override beforeOpen(): boolean {
    return PfApi.getMe().showSub;
  }
  protected override afterOpen(): void {
    this._render();
  }
  private _render(): void {
    const isOpen = ({ funId }: SubscribeTpl) => !funId || SysRef.funcopenManager.sysAvailable(funId);
    this._ui.listSub.array = SubscribeTpl.getAllTpl()
      .filter(isOpen)
      .map((tpl) => ({ tpl, isSub: this._subs.includes(tpl.type) }));
  }

  /** Asks for one at the moment when it matters, unless the player has it. */
  openSub(type: number): void {
    if (PfApi.getMe().showSub && SubscribeTpl.getByType(type) && !this._subs.includes(type)) this.subscribeReq([type]);
  }

  /** The host asks the player first. */
  subscribeReq(types: readonly number[]): void {
    const templates = `${GameArgs.args.subscribeIds ?? ''}`.split(',').filter(Boolean);
    const own = types.map((type) => templates[type - 1]).filter(Boolean);
    const send = (subs: readonly number[], subscription = ''): void => {
      const asked = { operate: SubscribeAsk.SUBSCRIBE, subs: [...subs], ...(subscription && { subscription }) };
      if (subs.length) this.sendRpcNotice('2.205', asked);
    };
    // Where a channel has fewer templates than there are kinds, any of them brings the rest.
    const isWanted = (accepted: readonly string[]) => (type: number) =>
      templates[type - 1] ? accepted.includes(templates[type - 1]) : accepted.length > 0;
    const asked = own.length ? own : templates;
    const pf = PfApi.getMe();
    // The host's own messages follow the first question, and are asked for until the player has answered.
    const askForSystem = (): void => {
      if (!localStore.getJSON(ANSWERED)) pf.requestSubscribeSystemMessage(() => localStore.setJSON(ANSWERED, true));
    };
    pf.reqSubscribe(asked, (accepted, id) => send(types.filter(isWanted(accepted)), id), askForSystem);
  }

  cancelSub(types: readonly number[]): void {
    this.sendRpcNotice('2.205', { operate: SubscribeAsk.CANCEL, subs: [...types] });
  }
}

import { FeatureTool, MyLogicData, StrTools, TimerCountMode, TimerDisMode, TimerServer, TipsBase } from '#game';
import type { stClanRedPackPlayer } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { guildhongbao1UI } from '#views';
import type { RedPacket } from './ClanRedBagManager';
import { ClanRedBagTpl } from './ClanRedBagTpl';

/** A share that somebody has taken. */
export interface Grab {
  readonly grab: stClanRedPackPlayer;
  readonly tpl: ClanRedBagTpl | null;
  /** The largest of an empty packet. */
  readonly top: boolean;
}

/** Who has taken what of a red packet. */
export class RedBagTip extends TipsBase<guildhongbao1UI, RedPacket> {
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, TimerDisMode.DISMODE_CHINESE_HOUR_MM5);

  constructor() {
    super(guildhongbao1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  /** Others take their shares while somebody looks. */
  follows(packets: readonly RedPacket[]): void {
    const isShown = ({ i64onlyid }: RedPacket): boolean => `${i64onlyid}` === `${this._info.i64onlyid}`;
    const shown = this.isOpen && packets.find(isShown);
    if (shown) this.renew(shown);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._clock.timerListener = (rest, text) => {
      this._ui.labTime.text = rest ? text : '';
      if (!rest) this.closeMe();
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._clock.startCount(Math.max(0, this._info.endtime - MyLogicData.data.srvSysSec) * 1000);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._clock.stopCount();
  }

  protected override renderInfo(): void {
    const { _info: packet, _ui } = this;
    const tpl = ClanRedBagTpl.queryByID(packet.id || packet.redpackindex);
    _ui.labTitle.text = tpl?.redBagName ?? '';
    _ui.labDesc.text = PfApi.getMe().changePriceUnit(tpl?.desc ?? '', false);
    const shares = tpl?.num ?? 0;
    _ui.labNum.text = `余${shares - packet.grabList.length}/${shares}份`;
    _ui.labName.text = StrTools.asWritten(packet.delivername);
    _ui.imgIcon.skin = FeatureTool.getIcon(packet.deliversex);
    const grabs = packet.grabList.toSorted((a, b) => b.val - a.val);
    _ui.listGrab.array = grabs.map((grab, i) => ({ grab, tpl, top: i === 0 && packet.leftresnum === 0 }));
  }
}

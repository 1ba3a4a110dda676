import { CoinTpl, ManagerBase, MyLogicData, RDBinder, RDType, SendMsgTools } from '#game';
import type { pbClanRedPackInfo, pbClanRedPackSingle, stClanRedPackPlayer } from '#netData';
import { guildhongbao03UI } from '#views';
import { guild } from './neighbours';
import { RedBagTip } from './RedBagTip';

/** A packet that members grab from. */
export interface RedPacket extends Omit<pbClanRedPackSingle, 'id'> {
  /** Its tier. */
  readonly id: number;
  readonly grabList: readonly stClanRedPackPlayer[];
  /** The player has no share of it yet. */
  readonly canGet: boolean;
}

const GOT = 1426; // 获得&0&
export const GRAB_DOT: number = RDType.genType(1, 99, 3);

/** The red packets that hang in the guild's tree. */
export class ClanRedBagManager extends ManagerBase<guildhongbao03UI> {
  /** How many the guild has, also those that the player no longer sees. */
  clanredpackcursize = 0;
  private _packets: readonly RedPacket[] = [];

  constructor() {
    super(guildhongbao03UI);
  }

  protected override initManager(): void {
    this.follow({
      '6.120': this._told,
      '6.119': ({ errcode, grabnum, restype }) => {
        SendMsgTools.msgByOper('6.119', errcode);
        if (grabnum) SendMsgTools.messageLocalText(GOT, [`${CoinTpl.queryByID(restype)?.name}×${grabnum}`]);
      },
      '6.1': () => {
        this._packets = [];
        this.checkTip();
      },
      clanupdated: this.checkTip,
    });
  }

  protected override afterOpen(): void {
    this.checkTip();
    this.renderPanel();
  }

  renderPanel(): void {
    if (this.isOpen) this._ui.listGet.array = this._packets;
  }

  /** Also drops what is over. */
  checkTip(): void {
    const isMember = guild.myClanData.ClanName !== '';
    const now = MyLogicData.data.srvSysSec;
    const isDue = ({ canGet, endtime, leftresnum }: RedPacket): boolean => canGet && leftresnum > 0 && endtime > now;
    const isOn = isMember && this._packets.some(isDue);
    if (isMember) {
      const left = this._packets.filter(
        ({ canGet, endtime, leftresnum }) => endtime > now && (leftresnum > 0 || !canGet),
      );
      const isLess = left.length < this._packets.length;
      this._packets = left;
      if (isLess) this.renderPanel();
    }
    for (const dot of [RDType.CLAN_RED_BAG, RDType.CLAN, GRAB_DOT]) RDBinder.sendTip(this, dot, isOn);
  }

  private _told({ clanredpackcursize, infos, updatetype }: pbClanRedPackInfo): void {
    const news = infos.map(packetOf);
    const isSame = (a: RedPacket, b: RedPacket): boolean => `${a.i64onlyid}` === `${b.i64onlyid}`;
    const others = updatetype ? this._packets.filter((old) => !news.some((packet) => isSame(old, packet))) : [];
    this._packets = [...others, ...news].sort((a, b) => Number(b.canGet) - Number(a.canGet) || b.id - a.id);
    this.clanredpackcursize = clanredpackcursize;
    RedBagTip.getMe().follows(news);
    this.renderPanel();
    this.checkTip();
  }
}

function packetOf(packet: pbClanRedPackSingle): RedPacket {
  const grabList = packet.playerinfo.filter(({ name }) => name !== '');
  // Whoever has another name since is still the same.
  const canGet = !grabList.some(({ onlyID }) => `${onlyID}` === `${MyLogicData.roleOnlyId}`);
  return { ...packet, id: packet.redpackindex, grabList, canGet };
}

import type { Sprite } from '#engine';
import { timer } from '#engine';
import { FeatureTool, FeatureTpl, ModelBox, MyLogicData, randomBelow, StrTools } from '#game';
import type { simpleClanMember, stClanEvents2Player } from '#netData';
import type { guild1UI } from '#views';

const SEATS = [0, 1, 2, 3, 4, 5] as const;
/** Before the first of these seats, others stand in front of what is written below. */
const FRONT = 2;
/** Ms between two who speak. */
const SPEAKS = 7000;
/** Ms for which a bubble stays. */
const STAYS = 4500;
const words = [
  '水开了，谁带了茶',
  '今晚谁守钟',
  '雾小了些，明早去看看',
  '首领的鼓我听见了',
  '灯再添一点油',
  '有人会煮面吗',
  '下回轮到我先上',
];
const OWN = '#FFE9A8';

/** Up to six members who are there sit around the fire. */
export class ClanYard {
  private _count = 0;
  private _word = randomBelow(words.length);

  constructor(private readonly _ui: guild1UI) {
    _ui.boxSay.visible = false;
  }

  render(members: readonly simpleClanMember[], events: readonly stClanEvents2Player[]): void {
    const there = members.filter(({ online }) => online);
    const isMe = ({ cretName }: simpleClanMember): boolean => cretName === MyLogicData.name;
    const shown = [...there]
      .sort((a, b) => Number(isMe(b)) - Number(isMe(a)) || b.power - a.power)
      .slice(0, SEATS.length);
    this._ui.labOnline.text = there.length ? `在线 ${there.length}` : '';
    this._count = shown.length;
    // One deed at a time, the latest.
    const news = events.find(({ name }) => shown.findIndex(({ cretName }) => cretName === name) >= FRONT);
    for (const i of SEATS) {
      const seat = this._ui[`member${i}`];
      const member = shown[i];
      seat.visible = !!member;
      if (!member) continue;
      const look = isMe(member) ? FeatureTool.myModelID : (FeatureTpl.queryByID(member.headId)?.uiModel ?? 0);
      seat.nodes.figure.getComponent(ModelBox).show(look);
      const name = seat.nodes.name;
      name.text = StrTools.asWritten(member.cretName);
      if (isMe(member)) name.color = OWN;
      const deed = news?.name === member.cretName ? StrTools.asWritten(news.szMSG) : '';
      seat.nodes.deed.text = deed;
    }
    timer.loop(SPEAKS, this, this._speak);
  }

  rest(): void {
    timer.clearAll(this);
    this._ui.boxSay.visible = false;
  }

  private _speak(): void {
    if (!this._count) return;
    const { boxSay, labSay } = this._ui;
    const seat: Sprite = this._ui[`member${SEATS[randomBelow(this._count)]}`];
    this._word = (this._word + 1) % words.length;
    labSay.text = words[this._word];
    boxSay.visible = true;
    boxSay.x = Math.min(Math.max(10, seat.x + 40), 750 - boxSay.width - 10);
    boxSay.y = seat.y - boxSay.height + 14;
    timer.once(STAYS, this, this._hush);
  }

  private _hush(): void {
    this._ui.boxSay.visible = false;
  }
}

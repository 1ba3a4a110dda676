/*
 * Builds the list of those who can be shown a tower battle, each with a function that sends it.
 * The id and the words are fixed when the list is built, so a target needs no more than a call.
 * World and guild are reached by a share request, chat partners by a private line that carries the
 * id.
 */
import { ChatType, FightType, MyLogicData, neighboursOf, StrTools, SysRef, Texts } from '#game';
import type { Int64, pbTowerRecord } from '#netData';

/** Who can be told of a battle. */
export interface ShareTarget {
  readonly name: string;
  share(): void;
}

/** Of "2.70": a stored battle is shared. */
const SHARE = 3;
/** A line that leads to one. */
const VIDEO = 1;

interface Partner {
  readonly dwOnlyId: Int64;
  readonly szName: string;
}

/**
 * The chat manager may be absent; the list then ends after world and guild.
 */
const neighbours = neighboursOf<{ readonly chatManager?: { readonly pmTargets: readonly Partner[] } }>();

/** The world, the guild, and everyone whom the player talks to. */
export function shareTargets({ fightid, round }: pbTowerRecord, floor: number): readonly ShareTarget[] {
  const words = `试炼塔${StrTools.getLocalText(Texts.FLOOR, [floor])}，${round}回合登顶`;
  const post = (chattype: number) => (): void =>
    SysRef.sendRpcNotice('2.70', {
      opttype: SHARE,
      fightresulttype: FightType.TOWER,
      recordindex: fightid,
      chattype,
      strvsinfo: words,
    });
  // The two parm1 fields let the receiver ask for the recording: one holds its id, the other its
  // kind.
  const tell =
    ({ dwOnlyId, szName }: Partner) =>
    (): void =>
      SysRef.sendRpcNotice('2.9', {
        btChatType: ChatType.PRIVATE,
        dwSrcOnlyId: MyLogicData.roleOnlyId,
        szName: MyLogicData.name,
        szChatMsg: words,
        dwDestOnlyId: dwOnlyId,
        szTargetName: szName,
        chatspecialtype: VIDEO,
        i64parm1: fightid,
        i32parm1: FightType.TOWER,
      });
  return [
    { name: '世界', share: post(ChatType.WORLD) },
    { name: '宗门', share: post(ChatType.GUILD) },
    ...(neighbours.chatManager?.pmTargets ?? []).map((partner) => ({ name: partner.szName, share: tell(partner) })),
  ];
}

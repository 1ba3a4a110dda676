import { host } from '#engine';
import type { CardTpl } from '#game';
import {
  CardCamp,
  CretType,
  Framework,
  InsTpl,
  ItemTpl,
  QualityType,
  RTTool,
  SendMsgTools,
  SkillTpl,
  StrTools,
  TplTable,
} from '#game';
import type { stNoticeRecord } from '#netData';
import { NoticeTpl } from './NoticeTpl';

/** Kind, position and colour of what stands in a text. */
const PLACE = /\[(\d+)\|(\d+)(?:\|([^\]|]*))?\]/g;
/** Its words, and the game action of the number behind them. */
const LINK = /\{(.*)\}/;
const NAME = '#147558';
const NUMBER = '#f85e01';
const PLAIN = '#ffffff';
const NO_ITEM = '[无效的物品id]';

/** Rows of features that may be missing. */
interface Named {
  readonly name: string;
  readonly quality?: number;
  readonly sign?: number;
}

/** Gives the value at a position, in the colour that the text asks for, if it does. */
type Replace = (record: stNoticeRecord, at: number, color?: string) => string;

const valueAt = ({ nParam }: stNoticeRecord, at: number): number => Number(nParam[at]);
const colored =
  (text: (value: number) => string | number, own = NAME): Replace =>
  (record, at, color) =>
    RTTool.cStr(text(valueAt(record, at)), color || own);

/** Announcements of other servers, too: names in them tell where their players come from. */
const CROSS_NOTICE: readonly number[] = [9, 13];

const roleName: Replace = ({ nID, nParam, szNames }, at, color) => {
  const name = szNames[at] ?? '';
  const full = CROSS_NOTICE.includes(nID) ? StrTools.nameWithZone(name, nParam[at] ?? 0) : name;
  return RTTool.cStr(StrTools.foreignText(full), color || NAME);
};

const itemName = (id: number, color?: string, count = 1): string => {
  const item = ItemTpl.queryByID(id);
  if (!item) return RTTool.cStr(NO_ITEM, color || PLAIN);
  const text = count > 1 ? `[${item.name}]x${count}` : `[${item.name}]`;
  return RTTool.cStr(text, color || QualityType.getDeepColor(item.quality));
};

const boardItems: Replace = ({ BoardItems }, at, color) =>
  BoardItems.slice(at)
    .filter(({ itemid }) => itemid)
    .map(({ itemcount, itemid }) => {
      const text = itemName(itemid, color, Number(itemcount));
      return `${ItemTpl.queryByID(itemid) ? text : `[${text}]`}&nbsp;`;
    })
    .join('');

const hero =
  (text: (hero: CardTpl) => string | number): Replace =>
  (record, at, color) => {
    const tpl = CretType.getCardTpl(valueAt(record, at))!;
    return RTTool.cStr(text(tpl), color || QualityType.getDeepColor(tpl.quality));
  };

const gem: Replace = (record, at, color) => {
  const id = valueAt(record, at);
  const row = TplTable.getTbl('mydb_baoshishuxing_tbl')?.getTplInfo(id) as Named | null | undefined;
  if (!row) return RTTool.cStr(`无效的宝石ID:${id}`, color || '#2a89d2');
  return RTTool.cStr(`[${row.name}]`, color || QualityType.getDeepColor(ItemTpl.queryByID(id)?.quality ?? 0));
};

const starLord: Replace = (record, at, color) => {
  const rows = (TplTable.getTbl('mydb_pettianfu_tbl')?.getFlattenList() ?? []) as readonly Named[];
  const row = rows.find(({ sign }) => sign === valueAt(record, at));
  const own = { 3: '#e37b00', 4: '#CF4343' }[row?.quality ?? 0] ?? '#D352F3';
  return RTTool.cStr(row?.name ?? '', color || own);
};

/** Texts by number serve all that has no table of names. */
const numbered = colored((id) => StrTools.toStr(id) || id);

const kinds: Readonly<Record<number, Replace>> = {
  1: roleName,
  2: colored((id) => CretType.getTpl(id)!.name),
  3: ({ nParam }, _, color) => itemName(Number(nParam[0]), color),
  4: hero(({ name }) => `[${name}]`),
  5: colored((value) => value, NUMBER),
  6: numbered,
  7: gem,
  8: boardItems,
  9: numbered,
  12: colored((id) => SkillTpl.queryByIDNLevel(id)!.name),
  13: numbered,
  16: colored((id) => InsTpl.queryByID(id)!.name),
  18: colored((server) => `s${server}`),
  19: hero(({ star }) => star),
  20: colored((star) => star, NUMBER),
  21: numbered,
  22: numbered,
  23: colored((camp) => CardCamp.getName2(camp)),
  24: colored((camp) => CardCamp.getNameTitle(camp, false)),
  25: colored((level) => StrTools.getVIPStr(level), NUMBER),
  26: starLord,
  27: numbered,
  28: numbered,
};

/** Announcements of the server, as text with colours and links. */
export class NoticeDef {
  /** '' when it can't be told whole. */
  static getFmtedMsg(record: stNoticeRecord): string {
    const { isDebug } = Framework.getMe();
    const content = TplTable.getTbl(NoticeTpl).getTplInfo(record.nID)?.content;
    if (content === undefined) {
      if (isDebug) host.alert(`公告表没查到对应公告，公告id:${record.nID}`);
      return '';
    }
    let failed = '';
    // In one go: a name that looks like a place stays a name.
    const text = content.replace(PLACE, (_, kind: string, at: string, color?: string) => {
      try {
        return kinds[Number(kind)]?.(record, Number(at), color) ?? '';
      } catch {
        failed ||= `${kind}|${at}`;
        return '';
      }
    });
    if (!failed) return text.replace(LINK, (_, link: string) => linkOf(link, record));
    const [kind, at] = failed.split('|');
    if (isDebug) {
      SendMsgTools.message(`错误的公告id${record.nID},解析${kind}时出错`);
      SendMsgTools.message(`id -> ${record.nParam[Number(at)]}`);
    }
    return '';
  }
}

function linkOf(link: string, record: stNoticeRecord): string {
  const [words, action] = link.split('|');
  return RTTool.linkStr(words, `${action}?${JSON.stringify(record)}`);
}

import { eTeQuanType, RTTool, StrTools } from '#game';
import { CardShangZhenType } from './CardShangZhenType';
import { eggChancesOf } from './eggChances';
import type { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import type { BuildingTip } from './HomeLandTips';
import type { TimeTip } from './HomeLandTipsBuildTime';
import type { TipLine } from './HomeLandTipsLine';
import { HomeLandTools } from './HomeLandTools';

const OUTPUT = 2345; // 建筑信息
const STORE = 2337; // 存储时长
const RISE = 2338; // 升级时长
const NAME = 2332; // 名称：
const LEVEL = 2333; // 等级：
const MAKES = 2339; // 产出：
const EGGS = 2340; // 兽蛋上限：
const PETS = 2341; // 灵宠
const HEROES = 2342; // 英雄
const ADDS = 2344; // 效率加成：
const BASE = 2334; // 基础时长：
const REAL = 2336; // 实际时长：
const RISE_BASE = 2346; // 基础时长：
const MINUTE = 470; // 分钟
const UNLOCKED = 1108; // 已解锁
const OPENS_AT = 2314; // &0&级开放
const SOFT = '#B8B9BA';
const VALUE = '#EDEEF0';
const GAIN = '#3BBF98';
const LACK = '#FA5050';
const NOTICE = '#FFD16D';
const SIZE = 24;

const text = (id: number, params?: readonly (string | number)[]): string => StrTools.getLocalText(id, params);
const fact = (id: number, value: string | number, colour = VALUE): string =>
  RTTool.cStr(text(id), SOFT, SIZE) + RTTool.cStr(`${value}`, colour, SIZE);
const who = ({ level, name }: HomeLandBuildTpl): TipLine[] => [
  { html: fact(NAME, name) },
  { html: fact(LEVEL, level) },
];
const hours = (id: number, seconds: number): TipLine => ({
  html: fact(id, HomeLandTools.switchChineseTime(seconds * 1000), GAIN),
});

/** How many eggs the player may have before the nest lays no more. */
export const mostEggs = ({ specialOutPutLimit }: HomeLandBuildTpl): number =>
  specialOutPutLimit + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_DANGHUN);

function eggsOf(row: HomeLandBuildTpl): TipLine {
  const { specialOutPutLimit } = row;
  const more = mostEggs(row) - specialOutPutLimit;
  const note = more ? RTTool.cStr(`（${specialOutPutLimit}+${more}）`, NOTICE, SIZE) : '';
  return { html: fact(EGGS, mostEggs(row), GAIN) + note };
}

/** With all that raises it, as the building's panel shows it. */
function raisedTo(row: HomeLandBuildTpl, amount: number): string {
  const now = HomeLandTools.getOutPutNum(row);
  return now === amount ? '' : RTTool.cStr(`（加成后${now}）`, NOTICE, SIZE);
}

/** What it may find, with the level from which it does. */
const findsOf = ({ level, specialOutPutShow }: HomeLandBuildTpl) =>
  specialOutPutShow.map(([dwBaseId, from]) => ({
    item: { dwBaseId, dwCount: 1 },
    lab: level >= from ? RTTool.cStr(text(UNLOCKED), GAIN, 20) : RTTool.cStr(text(OPENS_AT, [from]), LACK, 20),
  }));

export function aboutOutput(row: HomeLandBuildTpl): BuildingTip {
  const [[item, amount] = []] = row.output;
  const isNest = row.type === HomeLandBuildType.DANGHUNSHAN;
  const workers = row.appear === CardShangZhenType.PET ? PETS : HEROES;
  const { outPutNum } = HomeLandTools.getAddNumFromPetsAndHeros(row);
  const made: TipLine[] = item
    ? [
        {
          html: RTTool.cStr(text(MAKES), SOFT, SIZE),
          resID: item,
          otherHtml: RTTool.cStr(`${amount}/${text(MINUTE)}`, GAIN, SIZE) + raisedTo(row, amount),
        },
      ]
    : [];
  return {
    type: row.type,
    title: text(OUTPUT),
    cardList: [...who(row), ...made, ...(isNest ? [eggsOf(row)] : [])],
    buffList: row.appear
      ? [RTTool.cStr(text(workers) + text(ADDS), SOFT, SIZE) + RTTool.cStr(`${outPutNum / 100}%`, GAIN, SIZE)]
      : [],
    specialListArr: findsOf(row),
    petEggListArr: isNest ? eggChancesOf(row) : [],
  };
}

export const aboutStore = (row: HomeLandBuildTpl): TimeTip => ({
  type: row.type,
  title: text(STORE),
  cardList: who(row),
  timeListArr: [
    hours(BASE, row.maxTime),
    hours(REAL, row.maxTime + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_TIME_AWARD)),
  ],
});

export const aboutLevelTime = (row: HomeLandBuildTpl, next: HomeLandBuildTpl): TimeTip => ({
  type: row.type,
  title: text(RISE),
  cardList: who(row),
  timeListArr: [hours(RISE_BASE, next.time), hours(REAL, HomeLandTools.getNextLevelRealTime(next))],
});

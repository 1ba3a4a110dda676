import { Button, Overlay, RedDot } from '#kit';
import type { Skin } from '#skins';

/** Where a building stands on the map, and how large it is. */
type Spot = readonly [x: number, y: number, size: number];
interface Site {
  /** Field of the building, of its sign and of its red dot. */
  name: string;
  sign?: string;
  dot: string;
  picture: string;
  title: string;
  spot: Spot;
}

const site = (picture: string, title: string, spot: Spot, name: string, dot: string, sign?: string): Site => ({
  ...{ picture, title, spot, name, dot, sign },
});

/** Farthest first. */
const sites = [
  site('palace', '英雄殿', [1000, 440, 1.06], 'imgPalace', 'imgTipPalace'),
  site('tower', '试炼塔', [190, 470, 0.8], 'imgPractice', 'imgTipPractice', 'labTower'),
  site('starPavilion', '星君阁', [1810, 470, 0.8], 'imgxingjun', 'imgxjhong', 'labxinjun'),
  site('martialHall', '神装', [590, 500, 0.8], 'imgWg', 'imgTipWg', 'labWg'),
  site('realmsGate', '三界战', [1410, 500, 0.84], 'sanJieBox', 'impTipSanJie', 'labSanJie'),
  site('guildHall', '宗门', [390, 680, 0.84], 'imgClan', 'imgTipClan', 'labClan'),
  site('flowerPavilion', '佳人', [790, 690, 0.8], 'imgBeauty', 'imgTipBeauty', 'labBeauty'),
  site('riftGate', '裂隙', [1210, 690, 0.8], 'imgRift', 'imgTipRift', 'labChlg'),
  site('warCamp', '三界演武', [1610, 690, 0.82], 'sanJiePracticeBox', 'impTipSanJiePractice', 'labSanJiePractice'),
  site('overlordTower', '霸主之塔', [180, 890, 0.86], 'imgOverLord', 'imgTipOverLord', 'labOverLord'),
  site('forge', '合成', [590, 890, 0.86], 'imgCombine', 'imgTipCombine', 'labMelt'),
  site('weaponStore', '神兵阁', [1410, 890, 0.86], 'imgWeaponStore', 'imgWSTips', 'labWS'),
  site('skyHarbour', '跨泽', [1820, 890, 0.9], 'imgCrossServer', 'imgTipCrossServer', 'labCS'),
  site('altar', '鸣钟', [1000, 900, 0.94], 'imgSummon', 'imgTipSum'),
  site('beastGarden', '灵宠', [390, 1090, 0.88], 'imgPet', 'imgPetTips', 'labPet'),
  site('arena', '论剑台', [1610, 1090, 0.94], 'imgArena', 'imgTipArena', 'labArena'),
  site('farm', '药圃', [790, 1110, 0.88], 'imgIns', 'imgTipFARM', 'labPrac'),
  site('trainingGround', '试炼场', [1210, 1110, 0.88], 'imgLilian', 'imgLilianTips', 'labLilian'),
  site('wishingTree', '祈愿', [1000, 1290, 0.8], 'imgWishing', 'imgTipWishing', 'labWish'),
];

function Building({ name, sign, dot, picture, title, spot: [x, y, size] }: Site) {
  const side = 280 * size;
  const width = 66 + title.length * 22;
  return (
    <box var={name} x={x - side / 2} y={y - side * 0.9} width={side} height={side} hitArea={[0, 0, side, side]}>
      <picture name="model" skin={`ui/city/${picture}.webp`} x={0} y={0} width={side} height={side} />
      <picture var={sign} skin="sign" x={(side - width) / 2} y={side * 0.9 + 12} width={width} height={52}>
        <label left={0} right={0} top={0} bottom={0} ground="ink" textAlign="center" text={title} />
        <RedDot var={dot} />
      </picture>
      <box name="lock" x={(side - 180) / 2} y={side * 0.9 + 12} width={180} height={52} visible={false}>
        <picture skin="plate" left={0} right={0} top={2} height={48} />
        <picture skin="lock" x={6} y={6} width={40} height={40} />
        <label name="desc" x={46} y={0} width={134} height={52} ground="ink" size="note" textAlign="center" />
      </box>
    </box>
  );
}

interface EntryProps {
  name: string;
  skin: Skin;
  label: string;
  dot: string;
  x: number;
  y: number;
}
const Entry = ({ name, skin, label, dot, x, y }: EntryProps) => (
  <Button var={name} skin={skin} dot={dot} x={x} y={y} width={88} height={88}>
    <label
      x={-10}
      y={74}
      width={108}
      height={32}
      size="second"
      bold
      ground="ink"
      outline="dark"
      textAlign="center"
      text={label}
    />
  </Button>
);

/** The city that the player lands in: islands with a building for each large feature, and entries at both sides. */
export default (
  <Overlay decoration="天地栏" ground="ink">
    <box var="boxSysMap" left={0} right={0} top={0} bottom={0}>
      <picture var="imgScrollBg3" skin="ui/common/citySky.webp" centerX={0} top={0} bottom={0} width={2000} />
      <picture var="boxScroll1" skin="ui/common/cityHills.webp" centerX={0} bottom={70} width={2000} height={1334} />
      <picture var="imgSysMap" skin="ui/common/cityGround.webp" centerX={0} bottom={70} width={2000} height={1334}>
        {sites.map((place) => (
          <Building {...place} />
        ))}
      </picture>
    </box>
    <box var="boxRT1" right={14} top={150} width={88} height={452} mouseThrough>
      <Entry name="btnMail" skin="entry-mail" label="邮件" dot="imgTipMail" x={0} y={0} />
      <Entry name="btnFriend" skin="entry-friends" label="道友" dot="imgTipFriend" x={0} y={116} />
      <Entry name="btnRank" skin="entry-rank" label="排行" dot="imgTipRank" x={0} y={232} />
      <Entry name="btnDailyTask" skin="entry-tasks" label="课业" dot="imgTipDailyTask" x={0} y={348} />
    </box>
    <box var="boxChat" left={12} bottom={150} width={640} height={84} hitArea={[0, 0, 640, 84]}>
      <picture skin="toast" x={18} y={14} width={620} height={60} />
      <label var="labChat" x={96} y={14} width={460} height={60} ground="ink" size="second" />
      <picture skin="entry-chat" x={0} y={2} width={80} height={80} />
      <RedDot var="imgTipChat1" right={560} top={-4} />
    </box>
  </Overlay>
);

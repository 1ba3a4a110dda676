/*
 * Lays out the altar scene: a wide map of six layers, f1 to f6, with fixed buttons above it. The
 * layers differ in width, which leaves the far ones less way to go: in a view of 750 the sky of
 * 900 has 150 to spare, the buildings' layer of 1640 has 890. Later elements cover earlier ones,
 * so clouds lie both behind and before the buildings. Small components build whatever repeats, and
 * each passes its name on as the var by which a node is reached, so a renamed var must be renamed
 * wherever it is used.
 */
import { altarSites, altarWays } from '#art/backdrop/warAltar';
import { EffBox, ModelBox } from '#classes';
import { Button, Caption, Overlay, place, RedDot, TitlePlate, whole } from '#kit';
import type { Skin } from '#skins';

/**
 * The same three paths serve as skins and as the overlay's loadList, so a picture renamed here
 * stays in step in both places.
 */
const [SKY, HILLS, WAYS] = ['altarSky', 'altarHills', 'altarWays'].map((name) => `ui/altar/${name}.webp` as const);
/** Of a building's own picture. */
const SIDE = 280;

/**
 * The name becomes the var of the building, and dot that of the red dot on its sign; without dot,
 * as for imgTop, the sign has none.
 */
interface SiteProps {
  name: string;
  /**
   * Limited to the keys of altarSites, so a building without a position there does not compile.
   */
  picture: keyof typeof altarSites;
  title: string;
  dot?: string;
  /**
   * Picks one of four island pictures. Sites may share one, as imgWorship and imgShop do.
   */
  isle: 0 | 1 | 2 | 3;
}

/** A building on its island, with its sign. */
function Site({ dot, isle, name, picture, title }: SiteProps) {
  // The point x, y is where the building stands: it is centred on x, with nine tenths of its
  // height above y. At size 1 and point 500, 600 the picture starts at 360, 348 and is 280 wide.
  // The island is drawn first, so it lies underneath, and it takes no taps; those belong to the
  // building.
  const [x, y, size] = altarSites[picture];
  const side = Math.round(SIDE * size);
  // The sign grows with its title, 22 for each character and 66 for the ends: two characters give
  // 110, four give 154. It is centred under the building, and since it is a child of the picture
  // it moves along with it.
  const width = 66 + title.length * 22;
  return (
    <>
      <picture
        skin={`ui/city/cityIsle${isle}.webp`}
        {...place(x - 200 * size, y - 88 * size, 400 * size, 260 * size)}
        mouseEnabled={false}
      />
      <picture
        var={name}
        skin={`ui/${picture === 'homeAltar' ? 'homeland' : 'city'}/${picture}.webp` as 'ui/city/arena.webp'}
        {...place(x - side / 2, y - Math.round(side * 0.9), side, side)}
        mouseEnabled
      >
        <picture skin="sign" {...place((side - width) / 2, Math.round(side * 0.9) + 12, width, 52)}>
          <label {...whole} ground="ink" textAlign="center" text={title} />
          {dot && <RedDot var={dot} />}
        </picture>
      </picture>
    </>
  );
}

/**
 * The scene puts both of its notices, boxWill and boxDoing, at 530, 440, so showing them together
 * would lay one over the other.
 */
interface NoticeProps {
  name: string;
  words: string;
  x: number;
  y: number;
}
/**
 * Hidden until somebody makes it visible. The tiny box at 110, 28 is the middle of the 220 by 56
 * area, which centres the effect there; the plate comes after it and so covers it.
 */
const Notice = ({ name, words, x, y }: NoticeProps) => (
  <box var={name} {...place(x, y, 220, 56)} mouseThrough visible={false}>
    <box {...place(110, 28, 1, 1)}>
      <EffBox _effID="50032" />
    </box>
    <picture skin="plate" {...place(0, 4, 220, 48)}>
      <label {...whole} ground="ink" tone="notice" bold textAlign="center" text={words} />
    </picture>
  </box>
);

/**
 * Position and skin go straight to the button, while label and dot are held back for the caption
 * and the red dot inside it.
 */
interface EntryProps {
  name: string;
  skin: Skin;
  label: string;
  dot: string;
  x: number;
  y: number;
}
/**
 * The caption starts at -10 and is 108 wide, so it reaches 10 beyond the button of 88 on either
 * side and stays centred. Entries in one row are 104 apart, so neighbouring captions overlap by 4
 * at their edges.
 */
const Entry = ({ dot, label, ...props }: EntryProps) => (
  <Button var={props.name} {...props} width={88} height={88}>
    <Caption {...place(-10, 74, 108, 32)} size="second" text={label} />
    <RedDot var={dot} />
  </Button>
);

/**
 * The height is 0.28 of the width, so a cloud 300 wide is 84 high and the picture keeps its
 * proportions at any size. Clouds take no taps, since some drift in front of the buildings.
 */
const cloud = (x: number, y: number, width = 190) => (
  <picture skin="city-cloud" {...place(x, y, width, width * 0.28)} mouseEnabled={false} />
);

/** The war god's altar by dusk: layers that follow the map, and whatever stands on it. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled loadList={[SKY, HILLS, WAYS].join()}>
    <label bgColor="#243B63" {...whole} />
    <label bgColor="#FAE6C9" left={0} right={0} bottom={0} height={400} />
    <box var="boxTween" x={0} centerY={0} width={750} height={1625} anchorX={0.5} anchorY={0.5}>
      <box var="boxImg" {...place(0, 0, 1640, 1625)} mouseEnabled>
        <picture var="f1" skin={SKY} {...place(0, 0, 900, 1625)} mouseEnabled={false} />
        <picture var="f2" skin={HILLS} {...place(0, 145, 1150, 1480)} mouseEnabled={false} />
        <box var="f3" {...place(0, 145, 1300, 1334)} mouseEnabled={false}>
          {cloud(90, 640, 260)}
          {cloud(620, 600, 220)}
          {cloud(1010, 690, 250)}
        </box>
        <box var="f4" {...place(0, 145, 1450, 1334)} mouseEnabled={false}>
          {cloud(330, 840, 300)}
          {cloud(980, 800, 280)}
        </box>
        <box var="f5" {...place(0, 145, 1640, 1334)}>
          <picture skin={WAYS} {...place(...altarWays.place)} mouseEnabled={false} />
          <Site name="imgWorship" picture="homeAltar" title="供奉" dot="imgTipWorship" isle={0} />
          <Site name="imgBoss" picture="riftGate" title="坛下之影" dot="imgTipBoss" isle={1} />
          <Site name="imgTop" picture="palace" title="群英" isle={2} />
          <Site name="imgBattle" picture="arena" title="巅峰云梯" dot="imgTipKing" isle={3} />
          <Site name="imgShop" picture="weaponStore" title="巅峰铺" isle={0} />
          <Site name="imgRank" picture="overlordTower" title="排行" isle={1} />
          <picture var="imgBoss2" skin="ui/altar/altarShade.webp" {...place(1060, 300, 150, 150)} mouseEnabled />
          <Notice name="boxWill" words="武神会将启" x={530} y={440} />
          <Notice name="boxDoing" words="武神会正酣" x={530} y={440} />
          <box var="boxWalk" x={70} y={1216} width={1} height={1} mouseThrough>
            <ModelBox />
            <picture skin="city-cloud" {...place(-70, -14, 140, 40)} />
          </box>
          <box var="boxEnd" x={1560} y={1216} width={1} height={1} />
        </box>
        <box var="f6" {...place(0, 145, 1300, 1334)} mouseEnabled={false}>
          {cloud(40, 1210, 320)}
          {cloud(520, 1250, 360)}
          {cloud(960, 1200, 320)}
        </box>
      </box>
    </box>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <TitlePlate text="武神坛" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <box right={16} bottom={30} width={438} height={220} mouseThrough>
      <box var="boxLDV" {...place(350, -100, 88, 210)} mouseThrough>
        <Entry name="btnDailyTask" skin="entry-tasks" label="课业" dot="imgTipDailyTask" x={0} y={0} />
        <Entry name="btnVideo" skin="entry-video" label="录像" dot="imgTipVideo" x={0} y={108} />
      </box>
      <box var="boxLDH" {...place(38, 119, 300, 110)} mouseThrough>
        <Entry name="btnMail" skin="entry-mail" label="邮件" dot="imgTipMail" x={0} y={0} />
        <Entry name="btnFriend" skin="entry-friends" label="道友" dot="imgTipFriend" x={104} y={0} />
        <Entry name="btnRank" skin="entry-rank" label="榜单" dot="imgTipRank" x={208} y={0} />
        <label
          var="labMail"
          {...place(62, -6, 28, 28)}
          size="note"
          bold
          ground="ink"
          outline="red"
          textAlign="center"
        />
      </box>
      <Button var="btnExpend" skin="btn-round" {...place(356, 125, 76, 76)} anchorX={0.5} anchorY={0.5}>
        <label {...place(0, 12, 76, 50)} size="title" bold ground="ink" textAlign="center" text="×" />
      </Button>
      <RedDot var="boxTip" right={2} top={122} />
      <RedDot var="imgTipExpend" right={2} top={122} />
    </box>
  </Overlay>
);

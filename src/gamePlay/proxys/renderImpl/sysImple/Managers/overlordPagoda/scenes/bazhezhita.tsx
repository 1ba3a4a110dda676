/*
 * Builds the camp in layers: tower, heroes and fire, then the top shade and the buttons around,
 * then the empty boxDrawer, and last the row of feet. Later siblings draw over earlier ones, so a
 * sheet put into boxDrawer covers the camp, yet it ends 150 above the bottom edge and leaves the
 * feet free to tap. Repeated parts such as storeys and hero spots give their inner nodes a name,
 * which may recur, while a var is unique in the scene; Clock and Power turn their name prop into a
 * var.
 */
import { ModelBox, OverLordPagodaBox, OverLordPagodaProBox, ScaleButton } from '#classes';
import type { Common } from '#kit';
import { Button, Caption, ItemBox, NotchBand, place, RedDot, RoundButton, whole } from '#kit';
import type { Skin } from '#skins';

/**
 * The cell of listItems. Four of them take 4 × 66 plus 3 gaps of 6, or 282, just inside the list's
 * width of 284, so a larger side needs a wider list.
 */
const gift = (
  <box width={66} height={66}>
    <ItemBox name="ctn" side={66} />
  </box>
);

/** Storeys stack into the tower; a tap on one tells what waits there. */
const storey = (
  <OverLordPagodaBox width={320} height={150} ground="ink">
    <picture name="imgState" {...place(0, 0, 320, 150)} mouseEnabled />
    <picture skin="sign" {...place(96, 54, 128, 40)} mouseEnabled={false} />
    <label name="labFloor" {...place(96, 54, 128, 40)} size="second" bold textAlign="center" mouseEnabled={false} />
    <Button
      name="btnInfo"
      kind="mist"
      small
      {...place(110, 98, 100, 46)}
      hitArea={[0, -14, 100, 74]}
      label="查看详情"
      labelSize="note"
    />
    <Button
      name="btnCha"
      kind="neutral"
      small
      {...place(162, 98, 100, 46)}
      hitArea={[0, -14, 100, 74]}
      label="挑战"
      labelSize="note"
      visible={false}
    />
  </OverLordPagodaBox>
);

/** A milestone, and the way to it from the one below. */
const milestone = (
  <OverLordPagodaProBox width={200} height={66} ground="ink">
    <label name="rail" bgColor="#101425" {...place(10, 20, 8, 66)} />
    <label name="way" bgColor="#FFD16D" {...place(11, 20, 6, 66)} />
    <label name="mark" bgColor="#DEC580" {...place(14, 20, 18, 18)} anchorX={0.5} anchorY={0.5} rotation={45} />
    <label name="core" bgColor="#101425" {...place(14, 20, 12, 12)} anchorX={0.5} anchorY={0.5} rotation={45} />
    <label name="labFloor" {...place(34, 2, 84, 36)} size="second" bold outline="dark" />
    <label name="labStar" {...place(116, 4, 84, 34)} size="note" outline="dark" />
  </OverLordPagodaProBox>
);

/** Feet of the six around the fire. */
const spots = [
  [84, 246],
  [186, 190],
  [290, 156],
  [460, 156],
  [564, 190],
  [664, 246],
] as const;

/**
 * One hero place by the fire, with the var boxHero0 to boxHero5. The scene lists them as 2, 3, 1,
 * 4, then the fire, then 0 and 5: the farther ones come first, so nearer heroes overlap them and
 * the front two stand before the flames. That order alone sets the depth.
 */
const Spot = ({ index }: { index: number }) => {
  // index has to be 0 to 5, as destructuring a missing entry throws. Places run from left to
  // right, so those above 2 lie right of the fire, whose middle is at x 375, and have their models
  // flipped.
  const [x, y] = spots[index];
  // Lower on the screen means nearer and so larger. The farthest row, at y 156, gets 0.62; y 190
  // gives about 0.68 and y 246 gives 0.62 + 90 / 600 = 0.77. Only the model is scaled, so the plus
  // and the tap area keep their size.
  const size = 0.62 + (y - 156) / 600;
  // The shift by 60 and 130 equals the model's place inside the box, so its origin lands on the
  // feet: for index 0 the box starts at 24, 116, and the model ends up at 84, 246. Both pairs must
  // change together.
  return (
    <box var={`boxHero${index}`} x={x - 60} y={y - 130} width={120} height={150} mouseEnabled>
      <picture name="spot" skin="ui/modes/overlordSpot.webp" {...place(0, 106, 120, 50)} />
      <picture name="add" skin="btn-plus" {...place(28, 40, 64, 64)} />
      <box name="model" x={60} y={130} width={1} height={1} scaleX={size} scaleY={size}>
        <ModelBox flip={index > 2} />
      </box>
    </box>
  );
};

/**
 * What a foot button takes beyond the common props, which Foot passes on to its ScaleButton. hint
 * becomes the var of a RedDot; without it no dot is built, and of the five feet only btnHeroShop
 * has one.
 */
interface DoorProps extends Common {
  icon: Skin | `icon/${string}`;
  label: string;
  /** Field of its quiet dot. */
  hint?: string;
}

/** At the foot; the light behind it says that its panel is open. */
const Foot = ({ hint, icon, label, ...props }: DoorProps) => (
  <ScaleButton width={150} height={140} anchorX={0.5} anchorY={0.5} {...props}>
    <picture name="on" skin="nav-selected" {...place(6, 28, 138, 112)} visible={false} />
    <picture skin={icon} {...place(41, 26, 68, 68)} />
    <Caption {...place(0, 100, 150, 30)} size="second" text={label} />
    {hint && <RedDot quiet var={hint} right={32} top={22} />}
  </ScaleButton>
);

/**
 * A fixed caption with a value beside it. Rows at y 18 and 54 are 34 high and end at 52 and 88,
 * inside the box of 92; the right edge, 324 + 206 = 530, stops just short of btnCha at 532.
 */
const Power = ({ y, name, label }: { y: number; name: string; label: string }) => (
  <box {...place(324, y, 206, 34)}>
    <label {...place(0, 3, 84, 28)} size="second" tone="soft" outline="dark" text={label} />
    <label var={name} {...place(92, 0, 114, 34)} size="name" bold outline="dark" />
  </box>
);

/** How long something still takes, on one line in the middle. */
const Clock = ({ name, text, ...props }: Common & { name: string; text: string }) => (
  <hBox centerX={0} height={26} space={8} {...props}>
    <label height={26} size="note" outline="dark" text={text} />
    <label var={name} height={26} size="note" bold outline="dark" />
  </hBox>
);

/** The camp before the tower: who is there, how far up they have been, and what waits next. */
export default (
  <box width={750} height={1334} top={0} bottom={0} ground="ink" mouseThrough>
    <box var="boxScene" {...whole} mouseThrough>
      <picture skin="ui/modes/overlordCamp.webp" x={0} bottom={0} width={750} height={1625} />
      <list var="listTower" cell={storey} scroll="vertical" gapY={0} x={215} top={222} bottom={512} width={320} />
      <list var="listProgressBar" cell={milestone} rows={5} gapY={0} x={546} y={206} width={200} height={330} />
      <box left={0} right={0} bottom={0} height={518} mouseThrough>
        {[2, 3, 1, 4].map((index) => (
          <Spot index={index} />
        ))}
        <picture var="imgFire" skin="ui/modes/overlordFire.webp" {...place(305, 130, 140, 140)} mouseEnabled={false} />
        <Spot index={0} />
        <Spot index={5} />
        <picture var="boxWords" skin="bubble" {...place(520, -16, 222, 92)}>
          <label var="labWords" {...place(10, 8, 202, 54)} size="second" ground="paper" textAlign="center" />
        </picture>
        <box {...place(0, 272, 750, 92)} mouseThrough>
          <label var="labFirst" {...place(26, -8, 200, 28)} size="second" bold outline="dark" text="本层奖励" />
          <list var="listItems" cell={gift} columns={4} rows={1} gapX={6} {...place(24, 22, 284, 66)} />
          <Power y={18} name="labRecCp" label="推荐战力" />
          <Power y={54} name="labMyCp" label="我方战力" />
          <Button var="btnCha" {...place(532, 10, 206, 78)} label="挑 战" />
        </box>
      </box>
    </box>
    <NotchBand />
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <box var="boxAround" {...whole} mouseThrough>
      <Button var="btnCoins" skin="pill" {...place(18, 124, 186, 48)}>
        <picture skin="icon/token_206096.png" {...place(4, 4, 40, 40)} />
        <label var="labCoins" {...place(54, 8, 120, 32)} size="name" bold ground="ink" />
      </Button>
      <picture skin="pill" {...place(540, 124, 194, 48)}>
        <label {...place(14, 10, 138, 28)} size="second" text="剩余首通次数:" />
        <label var="labRestCnt" {...place(152, 8, 36, 32)} size="name" bold tone="notice" />
      </picture>
      <box {...place(210, 122, 324, 56)}>
        <Clock name="labCus1" text="剩余时间" y={0} />
        <box var="boxCus2" {...place(0, 28, 324, 26)}>
          <Clock name="labCus2" text="下一场冠军赛：" y={0} />
        </box>
      </box>
      <RoundButton var="btnRank" picture="entry-rank" label="排行榜" x={22} y={196} />
      <RoundButton var="btnAssist" picture="entry-friends" label="协助大厅" dot="imgAssistTip" x={22} y={312} />
      <RoundButton var="btnHeroPool" picture="nav-hero" label="英雄池" x={22} y={428} />
      <RoundButton var="btnContest" picture="mark-war" label="冠军赛" x={22} y={544} />
      <RoundButton
        var="labReward"
        picture="icon/scroll_zhanling11.png"
        label="霸主战令"
        dot="imgTipReward"
        x={644}
        y={544}
      >
        <label
          var="labRewardText"
          {...place(-18, 106, 120, 24)}
          size="note"
          ground="ink"
          tone="gain"
          outline="dark"
          textAlign="center"
          text="（已激活）"
        />
      </RoundButton>
      <RoundButton var="btnTips" picture="icon/lantern_hint.png" label="提示" x={644} y={676} />
    </box>
    <box var="boxDrawer" left={0} right={0} bottom={150} height={680} mouseThrough />
    <box left={0} right={0} bottom={0} height={150} mouseThrough>
      <picture skin="navbar" {...whole} mouseEnabled />
      <Foot var="btnFmt" icon="entry-lineup" label="布阵" x={0} y={6} />
      <Foot var="btnSkill" icon="icon/talisman_run.png" label="调整技能" x={150} y={6} />
      <Foot var="btnPrefab" icon="icon/scroll_run.png" label="技能预设" x={300} y={6} />
      <Foot var="btnBag" icon="nav-bag" label="背包" x={450} y={6} />
      <Foot var="btnHeroShop" icon="icon/token_206096.png" label="英雄商店" hint="imgTipShop" x={600} y={6} />
    </box>
  </box>
);

import { AtFoot, ModelBox, ScaleButton } from '#classes';
import { Button, Caption, Dusk, Overlay, Progress, RedDot, Scenery } from '#kit';
import type { Common, PictureProps } from '#kit/controls';
import { place } from '#kit/place';
import { stage } from '#kit/style';
import type { Skin } from '#skins';

interface TerraceProps {
  readonly skin?: PictureProps['skin'];
  /** Where its picture begins and ends. */
  readonly from?: number;
  readonly to?: number;
  /** How much of what taller phones show more lies above it. */
  readonly lower: number;
  readonly children: Common['children'];
}

/** On taller phones they move apart. */
const Terrace = ({ skin, from = 0, to = 0, lower, children }: TerraceProps) => (
  <box {...place(0, 0, stage.width, stage.height)} mouseThrough>
    <AtFoot share={lower} />
    {skin && <Scenery skin={skin} {...place(0, from, stage.width, to - from)} />}
    {children}
  </box>
);

interface DoorProps {
  readonly name: string;
  readonly sign: string;
  readonly dot?: string;
  /** Middle of the sign, and the house above it. */
  readonly at: readonly [x: number, y: number];
  readonly house: readonly [width: number, height: number];
}

/** A house with its sign: all of it can be tapped. */
const Door = ({ name, sign, dot, at: [x, y], house: [width, height] }: DoorProps) => {
  const wide = 66 + sign.length * 22;
  return (
    <ScaleButton var={name} x={x - width / 2} y={y - height} width={width} height={height + 52}>
      <picture skin="sign" x={(width - wide) / 2} y={height} width={wide} height={52}>
        <label left={0} right={0} centerY={0} height={30} ground="ink" textAlign="center" text={sign} />
        {dot && <RedDot var={dot} />}
      </picture>
    </ScaleButton>
  );
};

/** Who sits at the fire: feet at (x, y). */
const Seat = ({ name, x, y, left = false }: { name: string; x: number; y: number; left?: boolean }) => (
  <box var={name} x={x - 70} y={y - 124} width={140} height={176} visible={false}>
    <box name="figure" x={70} y={124} width={1} height={1} scaleX={0.58} scaleY={0.58}>
      <ModelBox flip={left} />
    </box>
    <Caption name="name" x={0} y={128} width={140} height={24} size="note" />
    <label
      name="deed"
      x={0}
      y={150}
      width={140}
      height={24}
      size="note"
      ground="ink"
      outline="dark"
      textAlign="center"
    />
  </box>
);

interface TodayProps {
  readonly name: string;
  readonly title: string;
  readonly state: string;
  readonly skin: `${string}/${string}`;
  readonly dot: string;
  readonly x: number;
}

const Today = ({ name, title, state, skin, dot, x }: TodayProps) => (
  <ScaleButton var={name} x={x} y={16} width={204} height={98}>
    <picture skin={skin} x={0} y={13} width={72} height={72}>
      <RedDot var={dot} />
    </picture>
    <label x={82} y={18} width={122} height={32} size="name" bold ground="paper" text={title} />
    <label var={state} x={82} y={54} width={122} height={28} size="second" ground="paper" tone="soft" />
  </ScaleButton>
);

const Way = ({ name, label, skin, dot, i }: { name: string; label: string; skin: Skin; dot?: string; i: number }) => (
  <ScaleButton var={name} x={i * 187.5} bottom={0} width={187.5} height={126}>
    <picture skin={skin} centerX={0} top={12} width={66} height={66}>
      {dot && <RedDot var={dot} />}
    </picture>
    <Caption left={0} right={0} top={82} height={28} size="second" text={label} />
  </ScaleButton>
);

export default (
  <Overlay decoration="无" headline={232} mouseEnabled mouseThrough={false}>
    <Dusk />
    <Terrace skin="ui/clan/guildHill.webp" to={700} lower={0}>
      <Door name="btnGuardian" sign="守灵阁" dot="btnGuardianRed" at={[112, 474]} house={[190, 190]} />
      <Door name="btnMember" sign="议事堂" dot="imgTipApply" at={[375, 464]} house={[280, 230]} />
      <Door name="btnSkill" sign="演武堂" dot="imgTipSkill" at={[638, 474]} house={[190, 140]} />
    </Terrace>
    <Terrace skin="ui/clan/guildFire.webp" from={510} to={960} lower={0.4}>
      <Door name="btnRedBag" sign="红包树" dot="imgTipRedBag" at={[108, 716]} house={[180, 180]} />
      <Door name="btnRealm" sign="秘境" dot="imgTipRealm" at={[644, 716]} house={[180, 170]} />
    </Terrace>
    <Terrace skin="ui/clan/guildYard.webp" from={750} to={1200} lower={0.8}>
      <Door name="btnTreasury" sign="宝库" at={[112, 950]} house={[190, 130]} />
      <Door name="btnBoss" sign="镇钟塔" dot="imgTipBoss" at={[640, 950]} house={[170, 170]} />
    </Terrace>
    <Terrace lower={0.4}>
      {/* The nearest first: nobody's head covers the name of who sits behind. */}
      <Seat name="member5" x={445} y={960} left />
      <Seat name="member4" x={290} y={960} />
      <Seat name="member3" x={540} y={820} left />
      <Seat name="member2" x={210} y={820} />
      <Seat name="member1" x={460} y={710} left />
      <Seat name="member0" x={290} y={710} />
      {/* So low that it ends below the signs of the houses. */}
      <picture var="boxSay" skin="bubble" x={296} y={526} width={250} height={74} visible={false}>
        <label var="labSay" left={14} right={14} top={10} height={30} size="second" ground="paper" textAlign="center" />
      </picture>
    </Terrace>
    <picture skin="shade-top" left={0} right={0} top={0} height={190} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <label var="labName" x={116} y={18} width={250} height={44} size="title" brush ground="ink" />
    <label var="labLev" x={300} y={28} width={90} height={32} size="name" bold ground="ink" tone="notice" />
    <label
      var="labMaster"
      x={116}
      y={64}
      width={300}
      height={28}
      size="second"
      ground="ink"
      tone="soft"
      outline="dark"
    />
    <Progress var="progExp" text="labFund" x={440} y={24} width={290} />
    <label
      var="labMember"
      outline="dark"
      x={440}
      y={60}
      width={180}
      height={28}
      size="second"
      ground="ink"
      tone="soft"
      textAlign="right"
    />
    <Caption var="labOnline" x={630} y={60} width={100} height={28} size="second" tone="gain" textAlign="right" />
    <picture var="imgNotice" skin="title-label" x={60} y={128} width={630} height={66}>
      <label var="labNotice" left={48} right={72} centerY={0} height={30} ground="paper" textAlign="center" />
    </picture>
    <picture var="pNotice" skin="card-parchment" x={60} y={128} width={630} height={200} visible={false} mouseEnabled>
      <label var="labNotice2" x={32} y={22} width={540} ground="paper" wrap />
      <label var="labWeekContr" x={32} bottom={20} width={330} height={28} size="second" ground="paper" tone="notice" />
      <Button
        var="btnNotice"
        kind="neutral"
        small
        x={454}
        bottom={8}
        width={120}
        height={56}
        hitArea={[0, -8, 120, 72]}
        label="修改"
      />
    </picture>
    <Button
      var="btnExpend"
      skin="btn-arrow"
      x={634}
      y={140}
      width={40}
      height={40}
      rotation={90}
      hitArea={[-16, -16, 72, 72]}
    />
    <picture skin="card-parchment" x={20} bottom={164} width={710} height={130}>
      <label x={26} y={26} width={40} size="title" brush ground="paper" wrap text="今日" />
      <Today name="btnDonate" title="捐献" state="labDonate" skin="icon/coin_701001-8.png" dot="imgTipDonate" x={84} />
      <Today name="btnQuest" title="任务" state="labQuest" skin="icon/book_3.png" dot="imgTipQuest" x={292} />
      <Today name="btnSecret" title="首领" state="labLeader" skin="icon/bell_658261.png" dot="imgSecret" x={500} />
    </picture>
    <picture skin="navbar" left={0} right={0} bottom={0} height={150} />
    <Way name="btnClanBattle" label="宗门战" skin="mark-war" dot="imgTipCB" i={0} />
    <Way name="btnShop" label="商店" skin="nav-shop" i={1} />
    <Way name="btnAuction" label="拍卖" skin="mark-auction" dot="btnAuctionRed" i={2} />
    <Way name="btnList" label="榜单" skin="mark-rank" i={3} />
  </Overlay>
);

/*
 * Lays out the summoning page and holds no logic: nodes with a `var` are reached by that name from
 * the code that runs the view. The middle has three alternatives, a ring of pictures (`boxCards`),
 * an invitation to choose (`boxAdd`) and the wished hero (`boxHero`), of which only the invitation
 * is visible at first. Full-size boxes are `mouseThrough`, so that they don't swallow taps meant
 * for what lies beneath. At the bottom `btnPick` starts at y 100 and the draw buttons at 56 + 50 =
 * 106, so they cover each other when shown together.
 */
import { EditorImg, ViewSwitcher } from '#classes';
import { Button, Caption, Cost, EventPage, Ground, Help, NextGoal, Odds, RedDot, Shine, whole } from '#kit';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

/**
 * What differs between the round buttons at the right edge. Their x, size and picture frame are
 * fixed in `Door`.
 */
interface DoorProps {
  /**
   * Becomes the button's `var`, so it has to be unique within the scene.
   */
  name: string;
  /**
   * Leave 104 for each door, as its caption ends at 76 + 28, below the 80 of the button. The doors
   * here stand 116 apart (20, 136, 252), which leaves a gap of 12.
   */
  y: number;
  /**
   * One of two named skins, or the path of a picture under `ui/`.
   */
  picture: 'nav-bag' | 'nav-hero' | `ui/${string}`;
  label: string;
  /**
   * The `var` of the red dot, not a flag. Without it no dot is created, so there is no node to
   * switch on later.
   */
  dot?: string;
  shines?: boolean;
}

/**
 * Children are drawn in order: the shine lies behind the picture and the dot on top of everything.
 * The caption is 120 wide on a button of 80, so it starts at -20 to stay centred.
 */
const Door = ({ dot, label, name, picture, shines, y }: DoorProps) => (
  <Button var={name} skin="btn-round" x={578} y={y} width={80} height={80}>
    {shines && <Shine />}
    <picture skin={picture} x={14} y={12} width={52} height={52} />
    <Caption x={-20} y={76} width={120} height={28} size="second" text={label} />
    {dot && <RedDot var={dot} />}
  </Button>
);

/**
 * Each name becomes the `var` of one picture in `boxCards`. All five start on the same spot,
 * centred at x 339, half of the box's 678, and lie on one another until code moves them apart.
 */
const pools = ['img0', 'img1', 'img2', 'img3', 'img4'];

/** The hero whom the bell is to bring, and the bell's prices. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <Ground var="imgGround" foot="imgGroundFoot" art="ui/common/arenaRing.webp" />
      <box left={0} right={0} top={0} bottom={0} mouseThrough>
        <picture skin="burst" centerX={0} y={0} width={560} height={560} alpha={0.35} />
        <box var="boxCards" x={0} y={20} width={678} height={532} mouseThrough visible={false}>
          {pools.map((name) => (
            <EditorImg var={name} x={339} y={210} width={280} height={392} anchorX={0.5} anchorY={0.5} mouseEnabled />
          ))}
          <Button var="btnLast" skin="btn-arrow" x={20} y={430} scaleX={-1}>
            <RedDot var="imgTipLast" />
          </Button>
          <Button var="btnNext" skin="btn-arrow" x={586} y={430}>
            <RedDot var="imgTipNext" />
          </Button>
        </box>
        <box var="boxAdd" x={153} y={24} width={372} height={521} mouseEnabled>
          <picture skin="ui/summon/uncalledHeroes.webp" {...whole} />
          <Button var="btnAdd" skin="btn-plus" centerX={0} y={356} />
          <Caption x={20} y={440} width={332} height={34} size="name" text="选一位心愿英雄" />
        </box>
        <box var="boxHero" x={153} y={24} width={372} height={521} mouseThrough visible={false}>
          <EditorImg var="boxmodel" {...whole} mouseEnabled />
          <picture var="imgFoot" skin="ui/summon/risingClouds.webp" x={-153} y={290} width={678} height={380} />
          <label
            var="labName"
            x={10}
            y={410}
            width={352}
            height={50}
            size="title"
            brush
            outline="dark"
            textAlign="center"
          />
          <Stars var="listStar" x={71} y={466} width={230} />
          <box var="imgType" x={14} y={412} width={48} height={48}>
            <ViewSwitcher />
            {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
              <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={48} height={48} />
            ))}
          </box>
          <Caption var="labLocation" x={256} y={420} width={102} height={32} size="second" textAlign="right" />
        </box>
        <NextGoal x={20} y={24} />
        <Button var="btnCard" kind="mist" small x={12} y={184} width={120} label="更换" />
        <Door name="btnGift" y={20} picture="nav-bag" label="礼包" dot="imgTipGift" shines />
        <Door name="btnCardTrain" y={136} picture="nav-hero" label="培养" shines />
        <Door name="btnRec" y={252} picture="ui/shenbing/book_3.png" label="推荐" />
      </box>
      <box left={0} right={0} bottom={0} height={226} mouseThrough>
        <picture skin="sign" x={109} y={0} width={460} height={52}>
          <richText var="labNum" ground="ink" left={20} right={20} y={10} height={32} textAlign="center" />
        </picture>
        <Help var="btnIntro" x={590} y={-12} />
        <Button var="btnPick" x={194} y={100} width={290} label="选一位英雄" dot="imgTipPick" />
        <box var="boxDraw" left={0} right={0} top={56} bottom={0} mouseThrough>
          <Caption var="labTime" x={32} y={8} width={290} height={32} tone="gain" />
          <Odds x={283} y={-2} />
          <Cost var="boxCost" x={106} y={4} />
          <Cost var="boxCost1" x={432} y={4} />
          <Button var="btnOne" kind="neutral" x={32} y={50} width={290} label="">
            <RedDot var="imgTipFree" />
          </Button>
          <Button var="btnTen" x={356} y={50} width={290} label="">
            <RedDot quiet var="imgTenTip" />
          </Button>
          <label var="labFree" x={32} y={136} width={200} height={28} size="second" outline="dark" textAlign="center" />
          <label var="labCnt" x={239} y={136} width={200} height={28} size="second" outline="dark" textAlign="center" />
          <label var="Ybtime" x={446} y={136} width={200} height={28} size="second" outline="dark" textAlign="center" />
        </box>
      </box>
    </box>
  </EventPage>
);

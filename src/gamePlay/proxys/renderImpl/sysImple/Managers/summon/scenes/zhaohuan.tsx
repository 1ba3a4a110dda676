/*
 * Builds the main summoning screen: scenery with the bell in the middle, a foot with the draw
 * buttons and the tabs of the pools, and round entries along both sides. The scene holds no logic;
 * its parts are reached by their `var`, and those inside a tab by their `name`, so renaming either
 * breaks whoever looks them up. Scenery sits in a box of 1334 that is centred vertically, while
 * the controls hang from the top or the bottom edge, so both fit screens of other heights.
 */
import { EditorImg, TabNav } from '#classes';
import { Button, Caption, Choice, Dusk, ItemBox, Overlay, Purse, place, RedDot, Row, TitlePlate, whole } from '#kit';
import { Bell } from './_bell';

/**
 * Shares its name with the component below. That works because TypeScript keeps types and values
 * apart: in the parameter's annotation `Entry` is this interface, in JSX it is the function.
 */
interface Entry {
  name: string;
  x: number;
  y: number;
  /**
   * Either the one shared skin or a path under `ui/`; any other string fails to compile.
   */
  picture: 'nav-hero' | `ui/${string}`;
  label: string;
  /**
   * The `var` of the red dot. Without it no dot is made at all, as for `btnRecomm` and `btnIntro`,
   * so there is nothing to look up for those.
   */
  dot?: string;
}

/**
 * `name` becomes the `var` of the button, so it must be unique in the scene. The caption is wider
 * than the button and hangs over by 20 on both sides: it runs from -20 to 104 on a width of 84.
 * `btnIntergral` passes an empty label, since `labProcess` stands below it instead.
 */
const Entry = ({ name, x, y, picture, label, dot }: Entry) => (
  <Button var={name} skin="btn-round" {...place(x, y, 84, 84)}>
    <picture skin={picture} {...place(15, 13, 54, 54)} />
    <Caption {...place(-20, 80, 124, 28)} size="second" text={label} />
    {dot && <RedDot var={dot} />}
  </Button>
);

/**
 * The position in this list is the tab's index: it gives both the name, "item0" to "item2", and
 * the place, 250 further right for each. Three tabs fill the width of 750, so a fourth would need
 * narrower ones. Each `dot` is a `var` that other code can look up, unlike the `selectBox`, which
 * is named alike in every tab.
 */
const pools = [
  { label: '初鸣', picture: 'ui/zhaohuan/bellBase.png', dot: 'imgTipBase' },
  { label: '和鸣', picture: 'ui/zhaohuan/bellFriend.png', dot: 'imgTipFriend' },
  { label: '长鸣', picture: 'ui/zhaohuan/bellFar.png', dot: 'imgTipAdv' },
] as const;

/**
 * The marker of the selected tab comes first in each button, so that bell and caption are drawn
 * over it. It starts hidden in all of them, and `TabNav` is given no index to start with here.
 */
const Pools = () => (
  <TabNav var="tabSummon" x={0} bottom={0} width={750} height={150}>
    {pools.map(({ label, picture, dot }, i) => (
      <button name={`item${i}`} {...place(i * 250, 0, 250, 150)}>
        <picture name="selectBox" skin="nav-selected" {...place(20, 38, 210, 112)} visible={false} />
        <picture skin={picture} {...place(82, 10, 86, 86)} />
        <Caption {...place(0, 102, 250, 36)} size="name" text={label} />
        <RedDot var={dot} right={74} top={12} />
      </button>
    ))}
  </TabNav>
);

/** Of the recommended offer of the day. */
const Offer = () => (
  <box var="boxRecDeli" {...place(626, 492, 120, 170)} visible={false}>
    <ItemBox var="boxRecDeliItem" side={92} x={14} y={0} />
    <hBox var="hboxNum" centerX={0} y={98} space={4}>
      <label height={26} size="second" outline="dark" text="已鸣" />
      {/* The line below says it, too. */}
      <label var="labRecDeliNum" height={26} size="second" bold outline="dark" visible={false} />
    </hBox>
    <hBox var="hboxTotle" centerX={0} y={124} space={2}>
      <label var="labRecDeliTotle" height={26} size="second" bold outline="dark" />
      <label height={26} size="second" outline="dark" text="/" />
      <label var="labRecDeliTotle2" height={26} size="second" bold outline="dark" />
    </hBox>
    <label var="labRecDeliTip" {...place(0, 98, 120, 28)} size="second" outline="dark" textAlign="center" />
    <RedDot var="boxRecDeliTip" />
  </box>
);

/**
 * `btn10` and `btnCrazy` have the same place, and the second starts hidden; whoever shows one has
 * to hide the other. The icons of 40 get a hit area that reaches 16 further on each side, 72 in
 * all, so that they are easier to tap. The words after the countdown are a child of `labFree` and
 * so appear and vanish with it. The bar behind the tabs starts at 250, because 400 less the 150 of
 * `Pools` leaves just that.
 */
const Foot = () => (
  <box x={0} bottom={0} width={750} height={400} mouseThrough>
    <picture skin="shade-foot" {...place(0, 0, 750, 400)} />
    <picture skin="sign" {...place(175, 8, 400, 52)}>
      <label left={20} width={172} centerY={0} height={30} textAlign="right" text="集愿" />
      <label var="labTip" left={202} width={120} centerY={0} height={30} tone="notice" bold />
    </picture>
    <box {...place(66, 74, 290, 40)} mouseThrough>
      <picture var="imgBgOne" skin="pill" {...place(0, 0, 150, 40)} />
      <EditorImg var="imgWealth1" {...place(4, 0, 40, 40)} hitArea={[-16, -16, 72, 72]} />
      <label var="labWealth1" {...place(52, 5, 92, 30)} bold />
      <label var="txtFree" {...place(60, 5, 64, 30)} bold tone="notice" textAlign="right" text="免费" />
      <label var="labTipFree" {...place(128, 5, 34, 30)} bold tone="notice" textAlign="center" />
      <label var="txtTime" {...place(164, 5, 40, 30)} bold tone="notice" text="次" />
      <label var="labFree" {...place(156, 6, 90, 28)} size="second" tone="soft" visible={false}>
        <label {...place(86, 0, 64, 28)} size="second" tone="soft" text="后免费" />
      </label>
    </box>
    <box {...place(394, 74, 290, 40)} mouseThrough>
      <picture skin="pill" {...place(45, 0, 200, 40)} />
      <EditorImg var="imgWealth10" {...place(50, 0, 40, 40)} hitArea={[-16, -16, 72, 72]} />
      <label var="labWealth10" {...place(96, 5, 144, 30)} bold />
    </box>
    <Button var="btn1" kind="neutral" {...place(66, 118, 290, 80)} label="鸣一声">
      <RedDot var="imgTipFree" />
    </Button>
    <Button var="btn10" {...place(394, 118, 290, 80)} label="鸣十声">
      <RedDot quiet var="imgTipTen" />
    </Button>
    <Button var="btnCrazy" {...place(394, 118, 290, 80)} label="连鸣" visible={false} />
    <Row x={84} y={190} width={640} height={72} gap={24}>
      <Choice var="checkSkip" label="跳过动画" />
      <Choice var="checkBack" label="自动化灵" />
      <box var="boxCrazy" width={150} height={72} mouseThrough>
        <Choice var="checkCrazy" label="百声连鸣" />
      </box>
    </Row>
    <picture skin="navbar" {...place(0, 250, 750, 150)} />
    <Pools />
  </box>
);

/**
 * Later children are drawn over earlier ones, so the reeds stand before the bell, and the controls
 * before the reeds. `boxRing` and `btnIntergral` share their centre: 14 + 50 and 22 + 42 are both
 * 64, 198 + 50 and 206 + 42 both 248, so the ring runs around the button. `longshenjitan` comes
 * last and covers the whole stage; it must let the mouse through, or nothing under it could be
 * tapped.
 */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <Dusk />
    <picture skin="ui/zhaohuan/summonFen.webp" centerX={0} centerY={0} width={750} height={1626} />
    <box {...place(0, 0, 750, 1334)} centerY={0} mouseThrough>
      <picture skin="ui/zhaohuan/summonShade1.webp" {...place(70, 690, 150, 162)} alpha={0.42} />
      <picture skin="ui/zhaohuan/summonShade2.webp" {...place(545, 690, 150, 162)} alpha={0.42} />
      <picture skin="ui/zhaohuan/summonBeam.webp" {...place(0, 690, 750, 330)} />
      <picture var="imgShade" skin="ui/zhaohuan/summonShade0.webp" {...place(300, 776, 150, 162)} alpha={0.8} />
      <Bell name="boxBell" />
    </box>
    <picture skin="ui/zhaohuan/summonReeds.webp" x={0} bottom={120} width={750} height={620} />
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <Foot />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="鸣钟" />
    <box {...place(16, 122, 200, 48)}>
      <picture skin="pill" {...whole} />
      <EditorImg var="imgWealth" {...place(4, 4, 40, 40)} hitArea={[-4, -16, 200, 72]} />
      <label var="labWealth" left={52} right={12} centerY={0} bold />
    </box>
    <box {...place(520, 122, 214, 48)}>
      <Purse coin="jade" />
    </box>
    <box var="boxRing" {...place(14, 198, 100, 100)} mouseThrough>
      <box var="imgPro" {...place(0, 0, 100, 100)} mouseThrough />
    </box>
    <Entry name="btnIntergral" x={22} y={206} picture="ui/zhaohuan/bellFar.png" label="" dot="imgTipInter" />
    <Caption var="labProcess" {...place(0, 302, 130, 28)} size="second" />
    <progressBar var="proIntergral" skin="progress-gold" {...place(20, 332, 90, 12)} />
    <Entry name="btnRecomm" x={22} y={368} picture="nav-hero" label="推荐" />
    <Entry name="btnIntro" x={644} y={206} picture="ui/zhaohuan/dice_5.png" label="概率" />
    <Entry name="btnWish" x={644} y={344} picture="ui/zhaohuan/lantern_wish.png" label="祈愿" dot="imgTipWish" />
    <Entry name="btnRare" x={22} y={506} picture="ui/zhaohuan/bellRare.png" label="仙缘" dot="imgTipRare" />
    <Entry name="btnSmAd" x={22} y={644} picture="ui/zhaohuan/lantern_video.png" label="赠鸣" dot="imgTipSmAd" />
    <Offer />
    <picture var="imgBgAllTimes" skin="plate" {...place(245, 176, 260, 48)} visible={false}>
      <label var="labCnt" {...whole} size="second" textAlign="center" />
    </picture>
    <box var="longshenjitan" {...place(0, 0, 750, 1334)} mouseThrough />
  </Overlay>
);

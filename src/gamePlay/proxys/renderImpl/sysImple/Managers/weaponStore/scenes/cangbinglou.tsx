/*
 * Lays out the hall as one overlay with two pages over each other: the weapons, visible from the
 * start, and the boxes, which begin hidden. Both fill the overlay and let the mouse through, and
 * the tabs, the back button and the purse come after them in the tree, so the two pages share
 * them. Nodes are reached by their var, as in hall.btnGrow of the tests, and the parts of a list
 * cell carry a name instead, so renaming either breaks whoever looks it up.
 */
import { AttrCell, EditorImg, StarRow, TabNav, WeaponStoreShenbingBox } from '#classes';
import {
  Button,
  Caption,
  Cost,
  FullList,
  Help,
  Overlay,
  Purse,
  place,
  RedDot,
  SubTabs,
  Tabs,
  TitlePlate,
  whole,
} from '#kit';
import { qualities } from './_weapon';

/**
 * Top of the lower sheet on both pages. The sheet ends 96 above the bottom, and the tab bar, 102
 * high and drawn later, covers the seam by 6.
 */
const SHEET = 742;

/**
 * lvl and alive have the same rectangle, so showing both would print one over the other. The
 * selection frame is 116 wide from -6, which leaves 6 on each side of the 104 wide cell.
 */
const weapon = (
  <WeaponStoreShenbingBox width={104} height={104}>
    <EditorImg name="bg" codeUI {...whole} />
    <EditorImg name="ctn" {...place(8, 6, 88, 88)} />
    <Caption name="lvl" {...place(0, 72, 98, 28)} size="second" textAlign="right" />
    <Caption name="alive" {...place(0, 72, 98, 28)} size="second" tone="gilt" textAlign="right" text="可合成" />
    <picture name="selectBox" skin="cell-selected" {...place(-6, -6, 116, 116)} visible={false} />
    <RedDot quiet name="hot" />
  </WeaponStoreShenbingBox>
);

/**
 * Four of these with gaps of 2 make 4 * 116 + 3 * 2 = 470, the exact width of listAttr.
 */
const attr = (
  <AttrCell width={116} height={60}>
    <label name="labName" {...place(0, 0, 116, 28)} size="second" tone="soft" />
    <label name="labAttr" {...place(0, 30, 116, 30)} size="name" bold tone="gain" />
  </AttrCell>
);

/**
 * The caption hangs out of the button and ends at 80 + 28 = 108, so doors placed 128 apart keep 20
 * between them.
 */
const Door = ({
  name,
  picture,
  label,
  dot,
  ...at
}: {
  name: string;
  /**
   * Either a skin name such as nav-bag or a path such as ui/shenbing/book_3.png. The cast to one
   * known skin lets any string pass the type check, so a misspelt name is not caught there.
   */
  picture: string;
  label: string;
  /**
   * Var of the red dot. Without it no dot is made at all, so there is nothing to light.
   */
  dot?: string;
  x: number;
  y: number;
}) => (
  <Button var={name} skin="btn-round" width={84} height={84} {...at}>
    <picture skin={picture as 'nav-shop'} {...place(14, 12, 56, 56)} />
    <Caption {...place(-18, 80, 120, 28)} size="second" text={label} />
    {dot && <RedDot var={dot} />}
  </Button>
);

/**
 * The hints of the quality tabs count down while the index goes up: 1 gets hot4, 5 gets hot0, and
 * 0, which is all qualities, gets none. Adding a quality means changing the 5 as well. In the
 * list, six cells of 104 with gaps of 11 take 679 of the 690 between the margins.
 */
const Weapons = () => (
  <box var="boxShengbin" {...whole} mouseThrough>
    <picture skin="ui/shenbing/weaponCradle.webp" {...place(165, 604, 420, 150)} />
    <EditorImg var="imgChosen" {...place(195, 250, 360, 360)} mouseEnabled />
    <label
      var="labChosen"
      {...place(16, 186, 100, 230)}
      size="big"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
      wrap
    />
    <StarRow var="starChosen" {...place(16, 420, 150, 24)} />
    <label var="labLvl" {...place(16, 450, 130, 30)} bold outline="dark" />
    <label {...place(16, 642, 200, 28)} size="second" bold outline="dark" text="予全体英雄" />
    <label var="labGift" {...place(16, 672, 240, 42)} size="head" bold tone="gain" outline="dark" />
    <Button var="btnGrow" small {...place(584, 652, 150, 72)} label="培养" />
    <Door name="btnLibrary" x={650} y={200} picture="ui/shenbing/book_3.png" label="图鉴" />
    <Door name="btnBag" x={650} y={328} picture="nav-bag" label="残片" />
    <Door name="btnShop" x={650} y={456} picture="nav-shop" label="商店" />
    <box left={0} right={0} top={SHEET} bottom={96} ground="paper">
      <picture skin="panel" {...whole} />
      <picture skin="card" {...place(30, 24, 690, 100)}>
        <label {...place(22, 14, 120, 30)} size="second" bold text="全体英雄" />
        <label var="labOwned" {...place(22, 46, 130, 34)} size="name" bold text="0/24件" />
        <list var="listAttr" cell={attr} columns={4} rows={1} gapX={2} {...place(152, 18, 470, 60)} />
        <Button var="btnAttr" skin="btn-arrow" {...place(628, 24, 52, 52)} />
      </picture>
      <box {...place(30, 134, 690, 72)}>
        <SubTabs
          var="tabShenbing"
          gap={6}
          items={qualities.map((label, i) => ({ label, hint: i ? `hot${5 - i}` : undefined }))}
        />
      </box>
      <box flow="column" left={34} right={26} top={220} bottom={24}>
        <FullList
          var="listShenbing"
          cell={weapon}
          columns={6}
          gapX={11}
          gapY={14}
          selectEnabled
          empty="没有这个品阶的神兵"
        />
      </box>
    </box>
  </box>
);

/**
 * index runs from 0 to 3, as there are four titles. It also builds the image name: 2 gives
 * box_208003.png, and 3 switches to chest_208004.png. Steps of 172 leave 6 between buttons that
 * are 166 wide.
 */
const Box = ({ index }: { index: number }) => (
  <button name={`item${index}`} {...place(index * 172, 0, 166, 150)}>
    <picture skin="card-dark" {...whole} />
    <picture name="selectBox" skin="cell-selected" {...whole} visible={false} />
    <EditorImg
      var={`item${index}`}
      resID={`${index < 3 ? 'box' : 'chest'}_${208001 + index}.png`}
      {...place(33, 8, 100, 100)}
    />
    <label
      {...place(0, 112, 166, 30)}
      size="second"
      bold
      ground="ink"
      textAlign="center"
      text={['渡口兵匣', '长堤兵匣', '鸣渊兵匣', '旧庭兵匣'][index]}
    />
  </button>
);

/**
 * The four itemBox covers repeat the geometry of the tabs: 34 + index * 172 is the left edge of
 * tabDraw plus the step in Box, so both must change together. They follow the tabs in the tree, so
 * a visible one lies over its button with the lock. labGiftDesc and hHoxTime share one row, which
 * is why the countdown starts hidden. treasureBox lies behind the picture of the box and skNode
 * before it.
 */
const Boxes = () => (
  <box var="boxTreasure" {...whole} mouseThrough visible={false}>
    <label
      var="labBoxName"
      {...place(225, 196, 300, 60)}
      size="title"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
    />
    <box var="treasureBox" {...place(215, 280, 320, 320)} />
    <EditorImg var="imgBox" {...place(225, 300, 300, 300)} />
    <box var="skNode" {...place(215, 280, 320, 320)} />
    <box var="boxRateSel" {...place(22, 206, 130, 176)} mouseEnabled>
      <picture skin="cell-empty-dark" {...place(11, 0, 108, 108)} />
      <EditorImg var="imgSelIcon" {...place(19, 8, 92, 92)} />
      <Caption var="labWish" {...place(0, 108, 130, 30)} />
      <label
        var="labSelName"
        {...place(0, 138, 130, 28)}
        size="second"
        tone="notice"
        outline="dark"
        textAlign="center"
        text="概率提升"
      />
    </box>
    <Door name="btnRateShow" x={650} y={200} picture="ui/zhaohuan/dice_5.png" label="预览" />
    <Door name="btnReward" x={650} y={328} picture="chest" label="犒赏" dot="imgRewardTips" />
    <Door name="btnAddItem" x={650} y={456} picture="nav-shop" label="礼包" dot="imgTipGift" />
    <Help var="btnIntro2" {...place(656, 598, 72, 72)} />
    <picture var="imgDiscount" skin="badge" {...place(606, 1016, 90, 40)} visible={false}>
      <label {...whole} size="second" bold ground="ink" textAlign="center" text="九折" />
    </picture>
    <box left={0} right={0} top={SHEET} bottom={96} ground="ink">
      <picture skin="card-dark" {...whole} />
      <TabNav var="tabDraw" {...place(34, 26, 682, 150)}>
        {[0, 1, 2, 3].map((index) => (
          <Box index={index} />
        ))}
      </TabNav>
      {[0, 1, 2, 3].map((index) => (
        <box var={`itemBox${index}`} {...place(34 + index * 172, 26, 166, 150)} mouseEnabled visible={false}>
          <picture skin="lock" centerX={0} centerY={-12} width={48} height={48} />
        </box>
      ))}
      <box {...place(66, 196, 618, 40)}>
        <label
          var="labGiftDesc"
          {...whole}
          size="second"
          tone="soft"
          textAlign="center"
          text="每周六、周日，开启十次只需九把钥匙"
        />
        <box var="hHoxTime" {...whole} visible={false}>
          <label {...place(120, 5, 210, 30)} size="second" tone="notice" textAlign="right" text="九折剩余时间" />
          <label var="labTime" {...place(344, 5, 200, 30)} size="second" bold tone="notice" />
        </box>
      </box>
      <Cost var="boxCost1" x={120} y={244} />
      <Cost var="boxCost10" x={448} y={244} />
      <Button var="btnOne" kind="neutral" {...place(66, 292, 290, 80)} label="开启1次" />
      <Button var="btnTen" {...place(394, 292, 290, 80)} label="开启10次">
        <RedDot quiet var="btnTenRed" />
      </Button>
      <label {...place(160, 386, 290, 30)} size="second" tone="soft" textAlign="right" text="本周还可用鸣玉开启" />
      <label var="labYbCnt" {...place(462, 386, 100, 30)} bold tone="notice" />
    </box>
  </box>
);

/** The hall of divine weapons, and the boxes that hold their pieces. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#101425" {...whole} />
    <picture skin="ui/shenbing/armoury.webp" {...place(0, 0, 750, 900)} />
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <Weapons />
    <Boxes />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabWeaponStore"
      items={[
        { label: '神兵', hint: 'shenbingTips' },
        { label: '探匣', dot: 'imgShenbingTips2' },
      ]}
    />
    <Button var="btnBack" skin="btn-back" x={14} y={14} />
    <TitlePlate text="神兵阁" />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <box {...place(16, 122, 190, 48)}>
      <picture skin="pill" {...whole} />
      <EditorImg var="imgIcon" {...place(6, 4, 40, 40)} />
      <label var="labCnt" left={54} right={10} centerY={0} bold />
    </box>
    <box {...place(520, 122, 214, 48)}>
      <Purse coin="jade" />
    </box>
  </Overlay>
);

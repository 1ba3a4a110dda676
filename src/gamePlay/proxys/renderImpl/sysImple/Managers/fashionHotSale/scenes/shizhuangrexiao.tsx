/*
 * Lays out the hot sale screen: the chosen skin in the upper part, and a foot sheet with the row
 * of skins, the goods, the gift and the price. `boxLook` starts hidden and holds just a way back,
 * for looking at the skin without the controls of `boxOper`. `boxThanks` and `getRwd` take nearly
 * the same place, so one has to be hidden while the other shows; at first that is `getRwd`. The
 * picture ends 334 above the bottom and the sheet is 444 high, so the sheet covers its last 110.
 */
import { AttrCell, EditorImg, FashionHotSaleBox, ModelBox } from '#classes';
import { Button, FootSheet, ItemBox, Overlay, PriceButton, place, RedDot, WordButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Height of the sheet. */
const SHEET = 444;
/** Where the floor of the picture ends. */
const BELOW = 334;

/**
 * One skin in `listFashion`. The list is 678 wide and its gap is -6, so six cells fill it exactly:
 * 6 * 118 - 5 * 6 = 678; change one of these numbers and the row no longer ends flush. The icon
 * takes no taps itself, which leaves them to the cell and the selection of the list. The frame
 * `isShow` starts hidden and ends at 116, where the name begins.
 */
const fashion = (
  <FashionHotSaleBox width={118} height={150} mouseEnabled>
    <ItemBox name="ctn" side={106} x={6} y={4} mouseEnabled={false} />
    <picture name="isShow" skin="cell-selected" {...place(0, -2, 118, 118)} visible={false} />
    <label name="name" {...place(2, 116, 114, 28)} size="second" textAlign="center" />
    <RedDot name="red" right={2} top={-2} />
  </FashionHotSaleBox>
);

/**
 * One attribute, its name on the left and its value from 94 on. With a height of 34 and a gap of
 * 4, four rows take 148 of the 160 that `listAttr` has; a fifth would need 186.
 */
const attr = (
  <AttrCell width={190} height={34} ground="ink">
    <label name="labName" {...place(0, 0, 90, 32)} outline="dark" />
    <label name="labAttr" {...place(94, 0, 96, 32)} bold tone="gain" outline="dark" />
  </AttrCell>
);

/** Skins that are sold for some days: the chosen one before the moon. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#18142C" {...whole} />
    <picture skin="ui/pifu/wardrobeNight.webp" x={0} bottom={BELOW} width={750} height={1000} />
    <picture var="bgImg" {...whole} visible={false} />
    <box left={0} right={0} bottom={BELOW} height={1000} mouseThrough>
      <EditorImg var="imgHero" {...place(82, 190, 586, 780)} />
      <box var="boxModel2" {...place(375, 840, 1, 1)} scaleX={2.6} scaleY={2.6} visible={false}>
        <box var="boxFigure" {...place(0, 0, 1, 1)}>
          <ModelBox />
        </box>
      </box>
    </box>
    <box var="boxLook" {...whole} visible={false} mouseEnabled>
      <Button var="btnBack" skin="btn-back" x={14} y={14} />
    </box>
    <box var="boxOper" {...whole} mouseThrough>
      <picture skin="shade-top" left={0} right={0} top={0} height={150} />
      <picture skin="title-label" {...place(235, 26, 280, 66)}>
        <label {...whole} size="title" brush ground="paper" textAlign="center" text="霓裳热卖" />
        <RedDot var="imgBtnTip" />
      </picture>
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <hBox x={332} y={104} height={30} space={8}>
        <label height={30} size="second" outline="dark" text="剩余" />
        <label var="labTime" height={30} size="second" bold outline="dark" />
      </hBox>
      <picture skin="card-dark" {...place(14, 112, 300, 190)} />
      <hBox x={28} y={122} height={48} space={2}>
        <label var="labName" height={48} size="title" brush outline="dark" tone="title" />
        <label var="labName2" height={48} size="title" brush outline="dark" tone="notice" />
      </hBox>
      <list var="listAttr" {...place(30, 178, 190, 160)} columns={1} gapY={4} cell={attr} />
      <WordButton var="btnObs" label="细看" x={646} y={130} width={84} height={84} labelSize="second" />
      <WordButton var="btnPreview" label="试战" x={646} y={226} width={84} height={84} labelSize="second" />
      <WordButton var="btnFashion" label="皮肤" x={646} y={322} width={84} height={84} labelSize="second" />
      <WordButton var="btnModel" label="战姿" x={646} y={418} width={84} height={84} labelSize="second" />
      <FootSheet high={SHEET}>
        <list
          var="listFashion"
          {...place(36, 28, 678, 150)}
          scroll="horizontal"
          gapX={-6}
          selectEnabled
          cell={fashion}
        />
        <picture skin="card" {...place(36, 190, 678, 122)} />
        <list var="listitem" {...place(60, 208, 300, 88)} columns={3} gapX={12} cell={rewardCell} />
        <box var="boxThanks" {...place(440, 208, 250, 88)} mouseThrough>
          <label {...place(0, 28, 154, 32)} size="second" textAlign="right" text="买下另有答谢" />
          <ItemBox var="thanks" side={80} x={166} y={4} />
        </box>
        <Button var="getRwd" kind="gold" {...place(440, 210, 250, 84)} label="" visible={false}>
          <ItemBox var="ctn" side={64} x={24} y={9} mouseEnabled={false} />
          <label {...place(100, 22, 130, 40)} size="name" bold textAlign="center" color="#4B2E1D" text="领答谢礼" />
          <RedDot var="imtTipRwd" />
        </Button>
        <richText var="htmlCount" {...place(60, 350, 260, 32)} visible={false} />
        <PriceButton var="btnBuy" {...place(245, 330, 260, 80)} label="" />
        <picture var="btnLock" skin="lock" {...place(255, 346, 48, 48)} visible={false} />
      </FootSheet>
    </box>
  </Overlay>
);

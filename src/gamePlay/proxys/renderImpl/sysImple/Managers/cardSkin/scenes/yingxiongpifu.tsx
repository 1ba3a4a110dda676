/*
 * Lays out the wardrobe in layers, from the night sky over the stage to the controls and the
 * sheet. SkinStage shows and hides whole boxes, so a node belongs in the box it should vanish
 * with: boxOper goes in both other views, lh and boxModel show in the portrait, boxScale when the
 * hero is observed. The buttons for back and portrait lie outside boxOper and are switched one by
 * one. The stage is a box of one by one from which picture and figure hang; the picture reaches
 * from -293 to 293 around it, so it grows evenly to both sides.
 */
import { CardSkinBox, EditorImg, FeatureAttrCell, ModelBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Bubble, Button, Caption, FootSheet, Overlay, Row, TitlePlate, whole } from '#kit';
import { SkinCard } from '#scenes/_skinCard';

/**
 * The sheet's height. The night ends 334 above the bottom, so 444 - 334 = 110 of it lies behind
 * the sheet; a sheet lower than 334 would bare the plain ground between them. The last row of
 * buttons ends at 336 + 80 = 416 and has to stay within this height.
 */
const SHEET = 444;
/** The floor goes on behind the sheet. */
const BELOW = 334;

/**
 * One look in listSkin. The card itself is the shared one; only the class that fills it and the
 * check for an owned skin are given here, and the check is reached by its name.
 */
const look = (
  <SkinCard as={CardSkinBox} owned={<picture name="goted" skin="check-on" x={84} y={10} width={40} height={40} />} />
);

/**
 * One attribute in listAttr, its name above and its value below. The dividing line stands 10 to
 * the left of the cell, in the gap before it, and stays hidden unless the cell's class shows it.
 */
const attr = (
  <FeatureAttrCell width={126} height={60}>
    <label name="imgSep" bgColor="#DEC580" x={-10} y={6} width={2} height={48} visible={false} />
    <label name="labName" x={4} y={0} width={120} height={28} size="second" tone="soft" />
    <label name="labAttr" x={4} y={28} width={120} height={32} size="name" bold tone="gain" />
  </FeatureAttrCell>
);

/**
 * A round button at the right edge. The six of them form a column from 132 down to 612 in steps of
 * 96, which is 84 of button and 12 of gap. One more would go at 708.
 */
const Round = ({
  name,
  label,
  at,
  children,
}: {
  /**
   * Becomes the var, under which the code finds the button. The spelling has to match there, as
   * with bntSwitch.
   */
  name: string;
  label: string;
  /**
   * From the top of the parent. The portrait's button hangs on the overlay and the others on
   * boxOper; both fill the screen, so the column stays in line.
   */
  at: number;
  /**
   * Drawn inside the button and moving with it. Only btnCollect has any: the caption for its
   * count.
   */
  children?: Common['children'];
}) => (
  <Button
    var={name}
    skin="btn-round"
    right={20}
    y={at}
    width={84}
    height={84}
    label={label}
    labelSize="second"
    labelTone="gilt"
    ground="ink"
  >
    {children}
  </Button>
);

/** The hero before the moon, its looks on the sheet below. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    {/* Taller phones show more of the night. */}
    <label bgColor="#18142C" {...whole} />
    <picture skin="ui/pifu/wardrobeNight.webp" x={0} bottom={BELOW} width={750} height={1000} />
    <box var="lh" {...whole} visible={false}>
      <picture var="imgLhBg" {...whole} />
    </box>
    <box left={0} right={0} bottom={BELOW} height={1000} mouseThrough>
      <box var="boxStage" x={375} y={900} width={1} height={1}>
        <EditorImg var="imgHero" x={-293} y={-710} width={586} height={780} />
        <box var="boxFigure" x={0} y={-60} width={1} height={1} scaleX={2.6} scaleY={2.6} visible={false}>
          <ModelBox />
        </box>
      </box>
    </box>
    <box var="boxModel" x={375} y={700} width={1} height={1} visible={false} />
    <box var="boxLook" {...whole} visible={false} mouseEnabled />
    <label
      var="labNameSkin"
      x={24}
      y={196}
      width={84}
      height={400}
      size="ribbon"
      brush
      outline="dark"
      tone="title"
      wrap
    />
    <box var="boxOper" {...whole} mouseThrough>
      <picture skin="shade-top" left={0} right={0} top={0} bottom={BELOW + 850} />
      <TitlePlate var="labTitle" text="皮肤" />
      <box x={20} y={132} width={380} height={40}>
        <box var="boxJob" x={0} y={0} width={40} height={40}>
          <ViewSwitcher />
          {(['job-tank', 'job-war', 'job-mage', 'job-priest'] as const).map((skin, job) => (
            <picture name={`${job}`} skin={skin} width={40} height={40} />
          ))}
        </box>
        <Row live x={52} y={2} height={36} gap={4}>
          <label var="labName" height={36} size="name" bold outline="dark" />
          <label var="labHeroTitle" height={36} size="second" tone="soft" outline="dark" />
        </Row>
      </box>
      <Round name="btnModel" label="战姿" at={228} />
      <Round name="btnObs" label="细看" at={324} />
      <Round name="btnPreview" label="试战" at={420} />
      <Round name="btnCollect" label="收藏" at={516}>
        <Caption var="labCollect" left={0} right={0} bottom={8} height={26} size="note" tone="notice" />
      </Round>
      <Round name="btnShop" label="衣铺" at={612} />
      <FootSheet high={SHEET}>
        <picture skin="card" x={30} y={22} width={690} height={84}>
          <label x={22} y={10} width={160} height={32} bold text="拥有即得" />
          <label x={22} y={42} width={160} height={28} size="note" tone="soft" text="穿不穿都生效" />
          <list var="listAttr" cell={attr} x={180} y={12} width={500} height={60} columns={4} />
          <label
            var="labNil"
            x={180}
            y={12}
            width={490}
            height={60}
            tone="soft"
            textAlign="center"
            text="这是本来的样子"
          />
        </picture>
        <list
          var="listSkin"
          cell={look}
          x={36}
          y={112}
          width={678}
          height={206}
          gapX={7}
          scroll="horizontal"
          selectEnabled
        />
        <Button var="btnUP" kind="neutral" label="升级" x={120} y={336} width={220} hint="imgTip" />
        <Button var="btnGet" kind="gold" label="获取" x={410} y={336} width={220} />
        <box var="boxWear" x={410} y={336} width={220} height={80}>
          <Button var="btnDone" label="穿上" x={0} y={0} width={220} />
          <Button var="btnOff" kind="neutral" label="换回原样" x={0} y={0} width={220} />
        </box>
        <box var="boxTime" x={225} y={-52} width={300} height={44} ground="ink" visible={false}>
          <picture skin="plate" {...whole} />
          <label var="labTime" {...whole} bold textAlign="center" />
        </box>
        <box var="wearTip" x={430} y={214} width={220} height={124} visible={false}>
          <Bubble text="穿上看看" {...whole} />
        </box>
      </FootSheet>
      <Button var="btnPrev" skin="btn-arrow" x={120} y={790} scaleX={-1} />
      <Button var="btnNext" skin="btn-arrow" x={566} y={790} />
    </box>
    <EditorImg var="cardLhName" x={40} y={1120} width={300} height={90} visible={false} />
    <box var="boxScale" x={125} bottom={60} width={500} height={88} visible={false}>
      <picture skin="plate" {...whole} />
      <Button var="btnRed" skin="btn-minus" x={14} y={8} />
      <slider var="sliderScale" skin="slider" x={110} y={34} width={280} min={1} max={20} value={1} showLabel={false} />
      <Button var="btnAdd" skin="btn-plus" x={414} y={8} />
    </box>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Round name="bntSwitch" label="立绘" at={132} />
  </Overlay>
);

/*
 * Lays out the convoy screen: the roads above, and a panel at the foot for choosing goods, setting
 * out and watching the trip. Each track is widened by the inverse of its scale, so it still spans
 * the screen: 750 / 0.8 is 937.5, drawn at 0.8 as 750. boxRefresh and boxBuff fill the same
 * rectangle and labArrived lies inside it, so whatever shows one of them has to hide the others;
 * at first boxRefresh is visible. Elements with a var occur once, while those inside the list
 * cells have a name, as every cell repeats them.
 */
import { ClickPosSender, EscortBuffBox, EscortQualityBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Amount, Button, ModeFoot, ModePlace, place, RoundButton, Stakes, whole } from '#kit';

/** Where the roads of the picture carry their convoys, and how large those are. */
const tracks = [
  [273, 0.8],
  [413, 0.9],
  [570, 1],
] as const;
/**
 * The labels stand in order of grade, and the position alone ties each to its view and picture:
 * the third, 药材, becomes select3 with convoyGoods3.png. Reordering them puts words under the wrong
 * goods. A sixth would need its own picture and a sixth column in ListQuality, which has one row
 * of five.
 */
const GOODS = ['柴米', '茶布', '药材', '玉器', '贡品'];

/**
 * One kind of goods, drawn twice over: the card itself, and above it the marks of the chosen one,
 * hidden until selected. Both parts hold a box called boxSelect with views select1 to select5, so
 * a lookup has to go through btnQuality or select to reach the right one, and both must be
 * switched to the same grade. The lit pill at y 112 covers the plain label at y 116 with the same
 * word. Five cells of 132 and four gaps of 8 make 692, exactly the width of ListQuality, so a
 * wider cell no longer fits.
 */
const goods = (
  <EscortQualityBox width={132} height={150} mouseEnabled>
    <ClickPosSender _eventName="junxu" />
    <Button name="btnQuality" skin="card" width={132} height={150}>
      <box name="boxSelect" {...whole}>
        <ViewSwitcher />
        {GOODS.map((label, i) => (
          <box name={`select${i + 1}`} {...whole}>
            <picture skin={`ui/modes/convoyGoods${i + 1}.png`} {...place(6, 6, 120, 112)} />
            <label {...place(0, 116, 132, 28)} bold textAlign="center" text={label} />
          </box>
        ))}
      </box>
    </Button>
    <box name="select" {...whole} visible={false}>
      <picture skin="cell-selected" left={-9} right={-9} top={-9} bottom={-9} />
      <box name="boxSelect" {...place(10, 112, 112, 36)} ground="ink">
        <ViewSwitcher />
        {GOODS.map((label, i) => (
          <picture name={`select${i + 1}`} skin="pill-lit" {...whole}>
            <label {...whole} bold textAlign="center" text={label} />
          </picture>
        ))}
      </box>
    </box>
  </EscortQualityBox>
);

/**
 * A buff as a bare icon. The dark ground comes first so that the icon lies on top, 6 in from each
 * edge: 6 + 52 + 6 is 64. The picture has no skin here and shows nothing until one is set. Five
 * cells with their gaps take 5 * 64 + 4 * 8 = 352 of the 360 that ListBuffs has.
 */
const buff = (
  <EscortBuffBox width={64} height={64} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <picture name="imgBuff" {...place(6, 6, 52, 52)} />
  </EscortBuffBox>
);

/** Opens at the foot of the roads and unfolds upwards. */
const Folded = ({ children }: Pick<Common, 'children'>) => (
  <>
    <box var="boxEscort" x={646} y={-394} width={96} height={336} anchorY={1} mouseThrough>
      {children}
    </box>
    <picture var="imgBtn" skin="arrow-down" x={676} y={-112} anchorX={0.5} anchorY={0.5} mouseEnabled={false} />
    <Button var="btnTween" skin="pill" {...place(640, -56, 100, 44)} hitArea={[-10, -60, 120, 110]} dot="imgTipColumn">
      <label {...whole} size="second" bold ground="ink" textAlign="center" text="商路" />
    </Button>
  </>
);

/** Three roads full of convoys; below them what the player's own one is to carry. */
export default (
  <ModePlace title="护商" picture="ui/modes/convoyRoad.webp" fixed>
    <box var="boxeff" {...place(375, 470, 1, 1)} mouseEnabled={false} />
    <list var="ListBuffs" {...place(20, 116, 360, 64)} columns={5} rows={1} gapX={8} cell={buff} />
    <box var="boxLimit" {...place(470, 108, 264, 132)} mouseEnabled>
      <picture skin="card-dark" {...whole} alpha={0.8} />
      <picture var="ImgLimitBuff" {...place(10, 12, 56, 56)} />
      <label var="LabLimitName" {...place(14, 74, 48, 50)} size="note" bold tone="notice" textAlign="center" wrap />
      {[1, 2, 3].map((i) => (
        <label var={`LabLimitTime${i}`} {...place(80, 10 + 38 * (i - 1), 176, 34)} size="second" bold />
      ))}
    </box>
    <box var="boxJunxuTrack" {...place(0, 0, 750, 770)} mouseThrough>
      {tracks.map(([y, size]) => (
        <box {...place(0, y, 750 / size, 150)} scaleX={size} scaleY={size} mouseThrough />
      ))}
    </box>
    <box left={0} right={0} bottom={0} height={564} mouseThrough>
      <Folded>
        <RoundButton var="btnReport" picture="mark-record" label="见闻" dot="imgTipReport" x={6} y={0} />
        <RoundButton var="btnShop" picture="nav-shop" label="商铺" x={6} y={112} />
        <RoundButton var="btnRefreshEscort" picture="mark-again" label="换一批" x={6} y={224} />
      </Folded>
      <box {...place(14, 0, 722, 410)} ground="paper" mouseEnabled>
        <picture skin="card-parchment" {...whole} />
        <label {...place(24, 16, 300, 36)} size="name" bold text="这一趟运什么" />
        <hBox right={24} y={18} height={32} space={6}>
          <label height={32} tone="soft" text="今日还能送" />
          <label var="LabSurPlus" height={32} size="name" bold />
          <label height={32} tone="soft" text="趟" />
        </hBox>
        <list var="ListQuality" {...place(15, 62, 692, 150)} columns={5} rows={1} gapX={8} cell={goods} />
        <label {...place(24, 232, 300, 30)} size="second" tone="soft" text="送到后得到" />
        <Stakes var="ListItem" side={60} count={5} x={20} y={280} />
        <box var="boxRefresh" {...place(350, 224, 360, 170)}>
          <box var="boxCost" {...place(30, 10, 150, 40)}>
            <Amount var="labCost" icon="coin-jade" />
          </box>
          <Button var="btnRefresh" kind="mist" small {...place(16, 62, 150, 72)} label="换货" />
          <label var="labChance" {...place(-4, 136, 190, 28)} size="note" tone="notice" textAlign="center" />
          <box var="boxLuck" {...place(232, 34, 88, 88)} anchorX={0.5} anchorY={0.5}>
            <Button var="btnLuck" skin="btn-round" {...place(0, 0, 88, 88)}>
              <picture skin="star" {...place(16, 14, 56, 56)} />
              <label {...place(-20, 88, 128, 28)} size="second" bold textAlign="center" text="一步到顶" />
            </Button>
          </box>
        </box>
        <label
          var="labArrived"
          {...place(350, 290, 340, 36)}
          bold
          tone="gain"
          textAlign="center"
          text="商队到了，在门口等你点货"
          visible={false}
        />
        <box var="boxBuff" {...place(350, 224, 360, 170)} visible={false}>
          <label {...place(10, 12, 170, 32)} tone="soft" textAlign="center" text="还要走" />
          <label var="LabBuffTime" {...place(10, 50, 170, 48)} size="head" bold textAlign="center" />
          <Button var="btnQuicken" kind="gold" small {...place(196, 34, 150, 72)} label="快马加鞭" />
        </box>
      </box>
      <ModeFoot>
        <RoundButton var="btnEscortMenu" picture="mark-war" label="拦截" x={76} y={24} />
        <Button var="btnEscort" x={265} y={40} dot="imgTip" />
        <label
          {...place(520, 50, 214, 60)}
          size="second"
          tone="soft"
          ground="ink"
          textAlign="center"
          wrap
          text="轻点路上的商队，也能去拦截"
        />
      </ModeFoot>
    </box>
    <picture var="imgPreview" skin="tip" width={406} height={150} ground="ink" visible={false} mouseEnabled>
      <label {...place(20, 12, 290, 30)} size="second" bold text="送到后得到" />
      <Stakes var="listShowItem" side={66} count={5} x={18} y={56} />
    </picture>
    <picture var="imgPreviewJianTou" skin="arrow-down" visible={false} mouseEnabled={false} />
  </ModePlace>
);

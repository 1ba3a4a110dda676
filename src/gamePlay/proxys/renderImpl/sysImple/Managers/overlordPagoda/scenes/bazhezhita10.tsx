/*
 * Lays out a floor's guards, both powers, its first-clear rewards and what can be done next. The
 * foot of the dialog has three states in the same area: imgDone, labAhead and boxNext. Only
 * boxNext is visible at the start, so whoever shows one of the others has to hide it, or they
 * overlap.
 */
import { FoeCell, ModelBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Six of these fill listCard exactly: 3 × 96 plus 2 gaps of 10 is 308 wide, and 2 × 96 plus one
 * gap is 202 high. A change of side has to reach the list as well.
 */
const foe = (
  <FoeCell width={96} height={96}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={96} />
  </FoeCell>
);

/**
 * value is the var of the number's label, not the number itself. Two stand side by side: the first
 * spans x 70 to 330, the second starts at 350.
 */
const Power = ({ x, label, value }: { x: number; label: string; value: string }) => (
  <box {...place(x, 388, 260, 40)}>
    <label {...place(0, 6, 110, 28)} tone="soft" text={label} />
    <label var={value} {...place(112, 2, 148, 36)} size="name" bold />
  </box>
);

/** A floor before its battle. */
export default (
  <PlacedDialog width={680} height={806} titleVar="labFloor">
    <picture skin="card-dark" {...place(56, 92, 568, 282)} ground="ink">
      <box var="boxModel" x={112} y={246} width={1} height={1} scaleX={0.85} scaleY={0.85}>
        <ModelBox flip />
      </box>
      <label {...place(230, 14, 130, 32)} size="name" bold tone="gilt" text="本关守卫" />
      <label var="labZhenfa" {...place(360, 16, 190, 28)} size="second" tone="soft" textAlign="right" />
      <list var="listCard" cell={foe} columns={3} rows={2} gapX={10} gapY={10} {...place(230, 56, 308, 202)} />
    </picture>
    <Power x={70} label="推荐战力" value="labRecCp" />
    <Power x={350} label="我方战力" value="labMyCp" />
    <label {...place(70, 442, 200, 32)} size="name" bold text="首通奖励" />
    <label {...place(350, 444, 190, 28)} tone="soft" text="可获得排名积分：" />
    <label var="labPoints" {...place(530, 440, 90, 36)} size="name" bold tone="notice" />
    <list var="listRwd" cell={itemCell} columns={5} rows={1} gapX={10} {...place(62, 486, 556, 120)} />
    <picture
      var="imgDone"
      skin="ui/code/img_tong.png"
      centerX={0}
      y={622}
      width={104}
      height={104}
      rotation={-6}
      visible={false}
    />
    <label
      var="labAhead"
      {...place(56, 690, 568, 36)}
      size="name"
      tone="soft"
      textAlign="center"
      text="先通过下面的楼层"
      visible={false}
    />
    <box var="boxNext" {...place(56, 630, 568, 180)} mouseThrough>
      <Button var="btnFmt" kind="neutral" {...place(10, 0, 176, 80)} label="调整阵容" />
      <Button var="btnHelp" kind="mist" {...place(196, 0, 176, 80)} label="求 助" />
      <Button var="btnCha" {...place(382, 0, 176, 80)} label="挑 战" />
      <label var="labAsk" {...place(84, 90, 400, 30)} size="second" tone="soft" textAlign="center" />
    </box>
  </PlacedDialog>
);

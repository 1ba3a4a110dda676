import { EditorImg, PetStarMapBox, StarCostCell, StarMapAttrCell } from '#classes';
import { Button, Cost, Overlay, place, RedDot, RoundButton, Tabs, whole } from '#kit';

const SHEET = 372;

/** Where each box stands, by its id. */
const seats = [
  ...([
    [112, 250],
    [244, 322],
    [352, 420],
    [456, 520],
  ] as const),
  ...([
    [372, 668],
    [548, 706],
    [640, 572],
    [590, 376],
  ] as const),
];
/** The box that each one is joined to. */
const joins = [2, 3, 4, 7, 4, 5, 6, 7];

const line = (from: number, to: number) => {
  const [x, y] = seats[from - 1];
  const [endX, endY] = seats[to - 1];
  const angle = (Math.atan2(endY - y, endX - x) * 180) / Math.PI;
  return (
    <label
      name={`${from}`}
      ground="paper"
      bgColor="#FFE9B0"
      x={x}
      y={y}
      width={Math.hypot(endX - x, endY - y)}
      height={3}
      rotation={angle}
      text=""
    />
  );
};

const box = (id: number) => {
  const [x, y] = seats[id - 1];
  return (
    <PetStarMapBox name={`${id}`} {...place(x - 50, y - 50, 100, 134)} mouseEnabled>
      <picture name="selectEff" skin="cell-selected" {...place(-8, -8, 116, 116)} />
      <picture name="back" skin="btn-round" {...place(6, 6, 88, 88)} />
      <box name="boxXingxiu" {...place(6, 6, 88, 88)} />
      <EditorImg name="imgXingxiu" {...place(14, 14, 72, 72)} />
      <picture name="imgAdd" skin="btn-plus" {...place(24, 24, 52, 52)} />
      <picture name="imgLock" skin="lock" {...place(31, 29, 38, 38)} />
      <label name="imgNameBg" bgColor="#101425" alpha={0.6} {...place(4, 96, 92, 28)} text="" />
      <label name="labName" {...place(-10, 96, 120, 28)} size="second" bold textAlign="center" />
      <label name="labUnlock" {...place(-40, 94, 180, 26)} size="note" outline="dark" tone="soft" textAlign="center" />
      <RedDot name="imgTip" right={0} top={0} />
    </PetStarMapBox>
  );
};

const attr = (
  <StarMapAttrCell width={330} height={36}>
    <label name="labName" {...place(0, 0, 100, 36)} tone="soft" />
    <label name="labAttr" {...place(104, 0, 110, 36)} bold />
    <label name="labMore" {...place(216, 0, 114, 36)} bold tone="gain" />
  </StarMapAttrCell>
);
const cost = (
  <StarCostCell width={190} height={40}>
    <Cost name="cost" x={0} y={0} width={190} />
  </StarCostCell>
);

/** The star map of a pet, and all constellations. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#0F1633" {...whole} />
    <picture skin="ui/pet/starChart.webp" {...place(0, -160, 750, 1334)} />
    <box var="boxMap" left={0} right={0} top={0} bottom={96} mouseThrough>
      <box var="boxXingtuLine" {...place(0, 0, 750, 860)} mouseThrough>
        {seats.map((_, i) => line(i + 1, joins[i]))}
      </box>
      <box var="boxXingtu" {...place(0, 0, 750, 860)} mouseThrough>
        {seats.map((_, i) => box(i + 1))}
      </box>
      <box var="effCtn" x={375} y={460} width={1} height={1} />
      <label var="labXingtuName" {...place(24, 430, 200, 56)} size="title" brush outline="dark" tone="title" />
      <label var="labXingtuLv" {...place(26, 488, 200, 34)} size="name" bold outline="dark" tone="notice" />
      <RoundButton var="btnXingxOverview" picture="ui/pet/constellation_3.png" label="总览" x={644} y={120} />
      <RoundButton var="imgAttrTip" picture="nav-role" label="属性" x={540} y={120} />
      <box left={0} right={0} bottom={0} height={SHEET} ground="paper" mouseEnabled>
        <picture skin="panel" {...whole} />
        <list var="listAttr" cell={attr} {...place(40, 30, 680, 120)} columns={2} gapX={20} gapY={6} />
        <list var="listCost" cell={cost} {...place(80, 176, 590, 40)} columns={3} rows={1} gapX={10} />
        <box var="boxUpLvEff" x={375} y={290} width={1} height={1} />
        <label
          var="imgMax"
          {...place(75, 250, 600, 50)}
          size="name"
          bold
          tone="gilt"
          textAlign="center"
          text="星图已经升到最高"
        />
        <hBox var="hboxCondTxt" centerX={0} y={256} space={8} height={40}>
          <label height={40} tone="soft" text="灵宠达到" />
          <label var="labCondV" height={40} size="name" bold tone="lack" />
          <label height={40} tone="soft" text="后可以继续提升" />
        </hBox>
        <Button var="btnUp" label="提升星图" centerX={0} y={240} width={260} dot="imgUpTip" />
        <Button var="btnUnlock" kind="gold" label="打开星宫" centerX={0} y={240} width={260} dot="imgUnlockTip" />
      </box>
    </box>
    <box var="x_panel" left={0} right={0} top={0} bottom={96} mouseThrough />
    <picture skin="shade-top" left={0} right={0} top={0} height={110} mouseEnabled={false} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabXingtu"
      items={[
        { label: '星图', dot: 'imgMapTip', tag: 0 },
        { label: '星宿', dot: 'imgConsTip', tag: 1 },
      ]}
    />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="星图" />
    </picture>
    <Button var="btnIntro2" skin="btn-help" x={660} y={20} />
  </Overlay>
);

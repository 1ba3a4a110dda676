import { EditorImg, RelicGiftCell, RelicGrid, RelicListCell } from '#classes';
import type { Common } from '#kit';
import { Button, Caption, FootSheet, Overlay, Progress, place, RedDot, Sight, SubTabs, TitlePlate, whole } from '#kit';
import { relicTask } from './_task';

/** From the lower edge up: taller phones show the relic larger. */
const SHEET = 592;
const SIDE = 112;

const relic = (
  <RelicListCell width={SIDE} height={SIDE} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="icon" {...place(10, 8, 92, 92)} />
    <picture name="lock" skin="lock" {...place(36, 32, 40, 40)} />
    <Caption name="lev" {...place(0, 80, 104, 26)} size="second" textAlign="right" />
    <picture name="selectBox" skin="cell-selected" {...place(-6, -6, 124, 124)} visible={false} />
    <picture name="imgEquip" skin="badge" {...place(-4, -4, 58, 30)}>
      <label {...whole} size="note" bold ground="ink" textAlign="center" text="出战" />
    </picture>
    <RedDot quiet name="dot" />
  </RelicListCell>
);

const gift = (
  <RelicGiftCell width={610} height={34} ground="ink">
    <picture name="dot" skin="star" {...place(0, 5, 24, 24)} />
    <label name="labLev" {...place(32, 0, 76, 34)} size="second" />
    <richText name="desc" {...place(108, 5, 500, 28)} />
  </RelicGiftCell>
);

/** A round way to something that belongs to the relic. */
const Side = ({ name, label, ...at }: Common & { name: string; label: string; dot?: string; hint?: string }) => (
  <Button
    var={name}
    skin="btn-round"
    width={76}
    height={76}
    label={label}
    labelSize="second"
    labelTone="gilt"
    {...at}
  />
);

const Place = () => (
  <box {...whole} bottom={SHEET} mouseThrough>
    <picture skin="shade-top" {...place(0, 0, 750, 130)} />
    <label
      var="labName"
      {...place(24, 140, 84, 330)}
      size="ribbon"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
      wrap
    />
    <Caption var="labLev" {...place(16, 476, 100, 30)} />
    <Button var="btnPrev" skin="btn-arrow" x={20} bottom={42} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" x={666} bottom={42} />
    <box var="boxActs" x={640} y={140} width={100} height={460} mouseThrough>
      <Side name="btnEmblem" label="灵纹" hint="imgTipEmblem" x={12} y={0} />
      <Side name="btnRedo" label="重置" x={12} y={184} />
      <Button var="btnSkill" skin="btn-round" x={12} y={276} width={76} height={76}>
        <EditorImg var="imgSkill" {...place(8, 8, 60, 60)} />
      </Button>
      <Caption var="labSkill" {...place(-10, 350, 120, 28)} size="second" />
      <RelicGrid var="boxSubRelic" {...place(12, 384, 76, 76)} mouseEnabled>
        <picture skin="cell-empty-dark" {...whole} />
        <EditorImg name="icon" {...place(8, 6, 60, 60)} />
        <picture var="relicLock" skin="lock" {...place(20, 10, 36, 36)} />
        <picture var="relicAdd" skin="btn-plus" {...place(18, 10, 40, 40)} />
        <Caption var="relicNull" {...place(0, 50, 76, 24)} size="note" text="已融入" />
        <RedDot quiet var="imgTipSub" />
      </RelicGrid>
    </box>
    <Side name="btnFashion" label="换貌" dot="imgTipSkin" x={652} y={232} />
  </box>
);

const Growth = () => (
  <box var="boxOper" {...whole} mouseThrough>
    <SubTabs
      var="tabRelicOper"
      x={0}
      y={0}
      width={420}
      items={[
        { label: '升级', dot: 'imgTipLev' },
        { label: '技能', dot: 'imgTipSkill' },
        { label: '精炼', dot: 'imgTipRefine' },
      ]}
    />
    <Button var="btnChlg" kind="mist" small label="去布阵" right={0} y={0} />
    {['boxLev', 'boxSkill', 'boxRefine'].map((name) => (
      <box var={name} left={0} right={0} top={86} bottom={0} mouseThrough />
    ))}
  </box>
);

const Activation = () => (
  <box var="boxUnOper" {...whole} visible={false}>
    <box var="boxTask" {...whole}>
      <Progress var="barVal" text="labVal" x={0} y={6} width={678} />
      <list var="listTask" x={0} y={42} width={678} height={300} gapY={6} cell={relicTask} />
    </box>
    <label var="labWait" left={0} right={0} y={150} height={40} size="name" tone="soft" textAlign="center" />
  </box>
);

/** The relics: one large in its light, the five below it, and what can be done with it. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#1A1018" {...whole} />
    <Sight sheet={SHEET}>
      <picture skin="ui/shenqi/relicHall.webp" {...place(0, 0, 750, 900)} />
      <box var="boxEff1" x={375} y={420} width={1} height={1} />
      <EditorImg var="imgIcon" {...place(215, 300, 320, 320)} mouseEnabled />
      <box var="boxEff2" x={375} y={640} width={1} height={1} />
      <box var="boxEff" x={375} y={600} width={1} height={1} />
    </Sight>
    <Place />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="法器" />
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <FootSheet high={SHEET}>
      <list var="listRelic" cell={relic} x={36} y={28} width={678} height={SIDE} columns={5} selectEnabled />
      <box left={36} right={36} top={156} bottom={30} mouseThrough>
        <Growth />
        <Activation />
      </box>
    </FootSheet>
    <label var="boxShield" bgColor="#101425" alpha={0.5} {...whole} mouseEnabled visible={false} text="" />
    <picture var="pSkill" skin="tip" {...place(45, 380, 660, 420)} mouseEnabled visible={false}>
      <label {...place(30, 24, 600, 40)} size="head" brush text="法器技能" />
      <richText var="htmlSkill" {...place(30, 76, 600, 90)} wrap />
      <list var="listSkillDesc" cell={gift} {...place(30, 186, 610, 210)} gapY={8} />
    </picture>
  </Overlay>
);

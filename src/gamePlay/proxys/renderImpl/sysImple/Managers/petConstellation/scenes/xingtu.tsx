import { EditorImg, ModelBox, PetStarMapBox, StarCostCell, StarMapAttrCell } from '#classes';
import {
  Button,
  Caption,
  Cost,
  FootSheet,
  Overlay,
  place,
  RedDot,
  RoundButton,
  StarSky,
  starLooks,
  Tabs,
  TitlePlate,
  UprightName,
  whole,
} from '#kit';

const SHEET = 330;

const star = (id: number) => (
  <PetStarMapBox name={`${id}`} {...place(0, 0, 100, 100)} mouseEnabled>
    {starLooks()}
    <EditorImg name="imgXingxiu" {...place(20, 20, 60, 60)} />
    <picture name="imgAdd" skin="btn-plus" {...place(26, 26, 48, 48)} />
    <Caption name="labName" {...place(-20, 85, 140, 28)} size="second" />
    <RedDot quiet name="imgTip" right={8} top={4} />
  </PetStarMapBox>
);

const attr = (
  <StarMapAttrCell width={318} height={36}>
    <label name="labName" {...place(0, 0, 100, 36)} tone="soft" />
    <label name="labAttr" {...place(104, 0, 104, 36)} bold />
    <label name="labMore" {...place(210, 0, 108, 36)} bold tone="gain" />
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
    <label bgColor="#0B202B" {...whole} />
    <box var="boxMap" left={0} right={0} top={0} bottom={96} mouseThrough>
      <StarSky
        var="boxSky"
        hill="ui/stars/starHill.webp"
        sheet={SHEET}
        stars={Array.from({ length: 8 }, (_, i) => star(i + 1))}
      />
      <box var="boxPet" x={112} bottom={SHEET + 92} width={1} height={1} mouseEnabled={false}>
        <ModelBox />
      </box>
      <UprightName var="labXingtuName" {...place(16, 124, 100, 170)} />
      <label var="labXingtuLv" {...place(14, 300, 160, 32)} size="second" bold outline="dark" />
      <label var="labLit" {...place(14, 330, 160, 32)} size="second" bold outline="dark" />
      <RoundButton var="btnXingxOverview" picture="ui/pet/constellation_3.png" label="总览" x={650} y={120} />
      <RoundButton var="imgAttrTip" picture="nav-role" label="属性" x={546} y={120} />
      <FootSheet high={SHEET}>
        <label var="labGoal" {...place(46, 32, 340, 52)} size="title" brush />
        <label var="labNeed" {...place(46, 86, 340, 32)} size="second" tone="soft" />
        <list var="listAttr" cell={attr} {...place(396, 36, 318, 148)} gapY={1} />
        <list var="listCost" cell={cost} {...place(46, 140, 190, 140)} rows={3} gapY={8} />
        <box var="boxUpLvEff" x={584} y={240} width={1} height={1} />
        <label
          var="imgMax"
          {...place(396, 216, 318, 50)}
          size="name"
          bold
          tone="gilt"
          textAlign="center"
          text="星图已经升到最高"
        />
        <picture var="boxFits" skin="card-parchment" {...place(46, 136, 396, 144)}>
          <picture skin="ui/pet/constellation_3.png" {...place(20, 28, 88, 88)} />
          <label {...place(126, 34, 250, 32)} size="second" tone="soft" text="点亮以后，这里能安放" />
          <label var="labFits" {...place(126, 72, 250, 38)} size="name" bold tone="notice" />
        </picture>
        <hBox var="hboxCondTxt" x={46} y={140} space={8} height={40}>
          <label height={40} tone="soft" text="灵宠达到" />
          <label var="labCondV" height={40} size="name" bold tone="lack" />
          <label height={40} tone="soft" text="后可以继续提升" />
        </hBox>
        <Button var="btnUp" label="提升星图" x={474} y={200} width={240} dot="imgUpTip" repeats />
        <Button var="btnUnlock" label="点亮" x={474} y={200} width={240} dot="imgUnlockTip" />
      </FootSheet>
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
    <TitlePlate text="星图" />
    <Button var="btnIntro2" skin="btn-help" x={660} y={20} />
  </Overlay>
);

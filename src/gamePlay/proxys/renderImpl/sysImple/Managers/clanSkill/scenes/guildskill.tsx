import { AttrCellB, ClanSkillStar, WealthNumGrid } from '#classes';
import {
  Button,
  Caption,
  FootSheet,
  Overlay,
  place,
  RoundButton,
  StarSky,
  SubTabs,
  starLooks,
  Tabs,
  TitlePlate,
  UprightName,
  whole,
} from '#kit';
import { Node } from './_node';

const SHEET = 340;

/** One of the six of a floor. */
const star = (id: number) => (
  <ClanSkillStar name={`${id}`} {...place(0, 0, 140, 120)}>
    {starLooks(140)}
    <picture name="icon" skin="icon/buff_leaf.png" {...place(44, 24, 52, 52)} />
    <Caption name="name" {...place(-10, 86, 160, 28)} size="second" />
  </ClanSkillStar>
);

const attr = (
  <AttrCellB width={290} height={34}>
    <label name="labName" x={0} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={114} centerY={0} width={84} bold />
    <label name="labAddAttr" x={200} centerY={0} width={84} size="second" bold tone="gain" />
  </AttrCellB>
);

const price = (
  <WealthNumGrid width={110} height={122} ground="paper">
    <picture skin="cell-empty" {...place(11, 0, 88, 88)} />
    <box name="ctn" {...place(23, 12, 64, 64)} />
    <label name="num" {...place(0, 90, 110, 32)} size="name" bold textAlign="center" />
  </WealthNumGrid>
);

const track = (
  <Node level night>
    <picture name="selectBox" skin="cell-selected" x={11} y={-8} width={108} height={108} visible={false} />
  </Node>
);

/** The guild's hall under the night sky: a master of each calling lights up with what is learnt. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#0B202B" {...whole} />
    <box left={0} right={0} top={0} bottom={96} mouseThrough>
      <picture skin="ui/stars/starNight.webp" left={0} right={0} bottom={SHEET - 30} height={930} />
      <StarSky
        var="boxBase"
        hill="ui/stars/starHall.webp"
        sheet={SHEET}
        stars={Array.from({ length: 6 }, (_, i) => star(i + 1))}
      />
      <box var="boxPVP" left={0} right={0} bottom={SHEET + 60} height={560} visible={false} mouseThrough>
        <list var="listTrack" {...place(70, 40, 610, 166)} columns={4} gapX={30} selectEnabled cell={track} />
        <richText var="htmlDesc2" {...place(60, 236, 630, 32)} size="second" textAlign="center" />
        <Node level night var="boxSkill1" x={200} y={310} mouseEnabled />
        <Node level night var="boxSkill2" x={420} y={310} mouseEnabled />
      </box>
      <UprightName var="labJob" {...place(16, 124, 100, 170)} />
      <label var="labFloor" {...place(14, 300, 160, 32)} size="second" bold outline="dark" />
      <label var="labProgress" {...place(14, 330, 160, 32)} size="second" bold outline="dark" />
      <SubTabs var="tabType" items={['基础', '竞技']} x={246} y={116} width={260} height={72} />
      <RoundButton var="btnAdd" picture="coin-guild" label="获取贡献" x={650} y={120} />
      <RoundButton var="btnReset" picture="mark-again" label="重置" x={546} y={120} />
      <FootSheet high={SHEET}>
        <label var="labGoal" {...place(46, 30, 360, 52)} size="title" brush />
        <label var="labCP" {...place(420, 38, 284, 36)} size="name" bold tone="notice" textAlign="right" />
        <list var="listAttr" cell={attr} {...place(46, 86, 660, 106)} columns={2} rows={3} gapX={60} gapY={1} />
        <list var="listCost" cell={price} {...place(40, 196, 340, 122)} columns={3} rows={1} gapX={4} />
        <Button var="btnUP" label="点亮" x={466} y={214} width={240} hint="imgTip" />
        <label
          var="imgFull"
          {...place(466, 236, 240, 34)}
          size="name"
          tone="off"
          textAlign="center"
          text="已满级"
          visible={false}
        />
      </FootSheet>
    </box>
    <picture skin="shade-top" left={0} right={0} top={0} height={110} mouseEnabled={false} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabClanSkill"
      items={['武修', '术修', '护卫', '灵医'].map((label, i) => ({ label, hint: `imgTip${i}` }))}
    />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="演武堂" />
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
  </Overlay>
);

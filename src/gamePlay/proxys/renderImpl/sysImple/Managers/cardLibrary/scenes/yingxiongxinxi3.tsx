/*
 * Lays out the gallery's page for one hero: a large picture with controls on top of it, then level
 * and attributes, skills with the talent, and a row of buttons. The picture grows into whatever
 * height the rows below leave free. Several parts inside it share a place and start hidden, so the
 * code that shows one has to hide its counterpart.
 */
import { AttrCell, EditorImg, LibraCardSisCell, ModelBox, SkillGrid, StarRow } from '#classes';
import { Button, Card, Column, FullPanel, ItemBox, RedDot, Row, whole } from '#kit';
import { HeroPicture } from '#scenes/_heroPicture';
import { CampIcons } from './_campIcons';

/**
 * The name is used as a var, so sis1 and sis2 become fields of the page and have to stay unique in
 * it. The lock comes last and thus covers icon and camp; at 20 + 44 + 20 = 84 it sits in the
 * middle of the cell.
 */
const Deputy = ({ name }: { name: string }) => (
  <LibraCardSisCell var={name} width={84} height={84}>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="imgIcon" x={6} y={6} width={72} height={72} />
    <CampIcons name="boxCamp" side={36} x={4} y={4} />
    <picture name="_imgS" skin="lock" x={20} y={18} width={44} height={44} />
  </LibraCardSisCell>
);

/**
 * Three cells and two gaps fill the list exactly: 3 * 140 + 2 * 39 = 498. The name is 168 wide and
 * hangs over by 14 on both sides, which leaves 39 - 28 = 11 between neighbouring names. A smaller
 * gap in the list could make long names touch.
 */
const skill = (
  <SkillGrid width={140} height={132}>
    <picture skin="cell-purple" x={22} y={0} width={96} height={96} />
    <picture name="icon" x={30} y={8} width={80} height={80} mouseEnabled />
    <label name="name" x={-14} width={168} y={100} height={30} size="second" textAlign="center" />
  </SkillGrid>
);

/**
 * Two columns need 2 * 295 + 20 = 610. The list is 74 high, which is two rows of 34 with a gap of
 * 6, so from the fifth attribute on the player has to scroll.
 */
const attribute = (
  <AttrCell width={295} height={34}>
    <label name="labName" x={0} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={120} centerY={0} width={170} bold />
  </AttrCell>
);

/**
 * The order of the children is the order of drawing: background, hero, shade, then labels and
 * buttons. The 750 by 1334 background is larger than its frame and sits in a panel that cuts it
 * off; mouseThrough keeps that panel from swallowing taps meant for the picture. imgLock covers
 * the place of boxSis, and boxRiseLev that of listStar, which is why both start hidden. btnPrev is
 * the arrow of btnNext, mirrored by a negative scaleX.
 */
const Art = () => (
  <picture var="boxHero" skin="card-dark" ground="ink" grow mouseEnabled>
    <panel left={8} right={8} top={8} bottom={8} mouseThrough>
      <EditorImg var="imgGround" codeUI x={-32} y={-86} width={750} height={1334} alpha={0.45} />
    </panel>
    <HeroPicture most={1.8} />
    <picture skin="shade-foot" left={2} right={2} bottom={2} height={182} />
    <Row left={20} top={18} gap={12}>
      <CampIcons var="boxCamp" side={60} />
      <label var="labJob" width={180} />
    </Row>
    <hBox right={22} top={32} space={8}>
      <label tone="soft" text="战力" />
      <label var="labCP" tone="gilt" size="name" bold />
    </hBox>
    <Row live left={20} top={84} height={48} gap={6}>
      <Button var="imgLockTip" skin="lock" width={44} height={44} hitArea={[-14, -14, 72, 72]} />
      <label var="labLock" height={28} size="second" outline="dark" />
    </Row>
    <Column var="boxSis" left={20} top={134} gap={10}>
      <label width={84} size="second" textAlign="center" text="副将" />
      <Deputy name="sis1" />
      <Deputy name="sis2" />
    </Column>
    <Column right={20} top={134} gap={14}>
      <ItemBox var="boxJewel" side={84} />
      <ItemBox var="boxFairy" side={84} />
      <Button
        var="btnFeature"
        skin="btn-round"
        width={84}
        height={84}
        label="外观"
        labelSize="second"
        labelTone="gilt"
      />
    </Column>
    <box var="boxModel" right={100} bottom={114} width={10} height={10}>
      <ModelBox wide={170} high={150} />
    </box>
    <Button var="btnPrev" skin="btn-arrow" left={48} bottom={22} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" right={48} bottom={22} />
    <label var="labHeroTitle" centerX={0} bottom={104} width={330} height={30} outline="dark" textAlign="center" />
    <label var="labName" centerX={0} bottom={56} width={330} height={48} size="title" brush textAlign="center" />
    <StarRow var="listStar" centerX={0} bottom={18} height={36} />
    <picture var="boxRiseLev" skin="plate" centerX={0} bottom={10} width={160} height={48} visible={false}>
      <label var="labRiseLev" {...whole} bold textAlign="center" />
    </picture>
    <picture var="imgLock" skin="card-dark" left={20} top={138} width={400} height={96} visible={false}>
      <label var="labLock1" x={24} y={14} width={352} height={32} size="name" bold />
      <label x={24} y={50} width={352} height={30} size="second" text="解锁之前，还不能结识这位英雄" />
    </picture>
  </picture>
);

/**
 * The talent repeats the measures of a skill cell, 140 by 132 with its frame at x 22, so that it
 * lines up with the skills beside it. Change the two together.
 */
export default (
  <FullPanel title="图鉴" coins={[]} gap={14}>
    <Art />
    <Card gap={10}>
      <Row height={32} gap={14}>
        <label var="labLevel" width={90} size="name" bold />
        <label var="labRank" grow tone="soft" />
      </Row>
      <list var="listAttr" cell={attribute} columns={2} gapX={20} gapY={6} scroll="vertical" height={74} />
    </Card>
    <Row justify="between" height={132}>
      <list var="listSkill" cell={skill} columns={3} rows={1} gapX={39} width={498} height={132} />
      <box var="boxTalent" width={140} height={132} mouseEnabled>
        <picture skin="cell-orange" x={22} y={0} width={96} height={96} />
        <EditorImg var="imgTalent" x={30} y={8} width={80} height={80} />
        <label var="labTalent" x={-14} width={168} y={100} height={30} size="second" textAlign="center" />
      </box>
    </Row>
    <box height={80}>
      <Row live centerX={0} gap={24}>
        <Button var="btnConfer" kind="neutral" small label="封神" />
        <Button var="btnAttr" kind="mist" small label="属性" />
        <Button var="btnComment" kind="mist" small label="评论" />
        <Button var="btnLegend" small label="传记">
          <RedDot var="imgTipLegend" />
        </Button>
      </Row>
    </box>
  </FullPanel>
);

import type { Common } from '#kit';
import { Actions, Button, Choice, Column, FullList, FullPanel, Grid, Row, SubTabs, whole } from '#kit';

const HEIGHT = 64;

const Field = (props: Common & { prompt?: string; text?: string; restrict?: string }) => (
  <textInput skin="field" height={HEIGHT} size="second" {...props} />
);

const motion = (
  <box width={180} height={44}>
    <label name="labName" {...whole} size="second" ground="ink" textAlign="center" />
  </box>
);

/** An event of the motion, where it lies on the way. */
const mark = (
  <box var="aniLableRender" width={1} height={44}>
    <label name="labName" x={-60} width={120} height={22} size="note" textAlign="center" text="事件" />
    <label name="labTime" x={-60} y={22} width={120} height={22} size="note" tone="soft" textAlign="center" text="0" />
  </box>
);

const Colour = ({ name, label, most }: { name: string; label: string; most: number }) => (
  <Row grow height={48}>
    <label var={`lab${name}`} width={100} size="second" text={label} />
    <slider var={`hs${name}`} skin="slider" grow min={-most} max={most} value={0} showLabel={false} />
  </Row>
);

/** Three in front, three behind; those on the right look to the left. */
const Place = ({ side, position }: { side: 0 | 1; position: number }) => {
  const far = (position < 3 ? 230 : 90) - 20 * (position % 3);
  const forth = side ? -1 : 1;
  return (
    <box
      var={`place${side}${position}`}
      x={side ? 678 - far : far}
      y={94 + 78 * (position % 3)}
      width={1}
      height={1}
      scaleX={0.38 * forth}
      scaleY={0.38}
    />
  );
};
const places = [0, 3, 1, 4, 2, 5].flatMap((position) => [
  <Place side={0} position={position} />,
  <Place side={1} position={position} />,
]);

const viewer = (
  <Column free var="boxEffEditor" {...whole} gap={10}>
    <Row gap={8}>
      <Field var="inputResID" grow prompt="0特效 1模型_编号" />
      <Button var="btnConfirm" small label="载入" />
      <Button var="btnAllList" kind="neutral" small label="资源" />
      <Button var="btnEditSkill" kind="mist" small label="技能" />
    </Row>
    <picture skin="card-dark" grow>
      <box var="boxModel" centerX={-100} bottom={50} width={1} height={1} />
      <list
        var="listMotions"
        right={10}
        width={180}
        top={10}
        bottom={10}
        scroll="vertical"
        selectEnabled
        cell={motion}
      />
      <Button var="btnModelOpen" kind="neutral" small left={10} top={10} label="换肤" visible={false} />
    </picture>
    <Row gap={12}>
      <Column gap={0}>
        <box height={44} />
        <Choice var="cManualProg" label="手动" />
      </Column>
      <Column grow gap={0}>
        <box var="boxLabel" height={44}>
          {mark}
        </box>
        <slider var="hsProg" skin="slider" min={0} max={1000} value={0} showLabel={false} />
      </Column>
      <label var="labProg" width={120} size="second" textAlign="right" />
    </Row>
    <Row gap={12}>
      <Choice var="chkBlendModeAdd" label="叠加" />
      <Field var="iXOff" grow prompt="横移" restrict="0-9.\-" />
      <Field var="iYOff" grow prompt="纵移" restrict="0-9.\-" />
      <Button var="btnReColor" kind="neutral" small label="还原颜色" />
    </Row>
    <Grid columns={2} gap={8}>
      <Colour name="Brightness" label="亮度 0" most={100} />
      <Colour name="Contrast" label="对比 0" most={100} />
      <Colour name="Saturation" label="饱和 0" most={100} />
      <Colour name="Hue" label="色相 0" most={180} />
    </Grid>
    <picture skin="card-dark" width={678} height={264}>
      <box var="boxCenter" centerX={0} y={170} width={1} height={1} />
      {places}
      <picture var="boxModelEditor" skin="card" {...whole} visible={false} flow="column" pad={16} gap={8}>
        <Row gap={8}>
          <Field var="inputSlot" grow prompt="插槽" />
          <Field var="inputSlotSkin" grow prompt="皮肤" />
          <Button var="btnSlotSkin" kind="neutral" small label="换插槽" />
        </Row>
        <Row gap={8}>
          <Field var="inputSkin" grow prompt="整体皮肤" />
          <Button var="btnSkin" kind="neutral" small label="换整体" />
        </Row>
        <Row justify="end">
          <Button var="btnModelClose" kind="neutral" small label="收起" />
        </Row>
      </picture>
    </picture>
    <Row gap={8}>
      <Field var="inputModel" grow prompt="方_位_模型" />
      <Button var="btnAddModel" kind="neutral" small label="放模型" />
      <Field var="inputMotion" grow prompt="方_位_动作" />
      <Button var="btnDoAct" kind="neutral" small label="做动作" />
    </Row>
    <Row gap={8}>
      <Field var="inputEff" grow prompt="方_位_特效" />
      <Button var="btnPlayEff" kind="neutral" small label="放特效" />
      <Button var="btnActNEff" kind="neutral" small label="动作特效" />
    </Row>
  </Column>
);

const argument = (
  <Row width={678} height={72} gap={12}>
    <label name="argInfo" width={230} size="second" />
    <textInput name="value" skin="field" grow height={HEIGHT} size="second" />
  </Row>
);

const skills = (
  <Column free var="boxSkillEditor" {...whole} visible={false}>
    <Row gap={8}>
      <Field var="iSkillID" grow prompt="技能编号" restrict="0-9" />
      <Field var="iptSkillLv" width={110} prompt="等级" text="1" restrict="0-9" />
      <Button var="btnLoadSkillTpl" kind="neutral" small label="读取" />
      <Button var="btnBack2Eff" kind="neutral" small label="返回" />
    </Row>
    <Row gap={16}>
      <label var="labSkillID" width={140} size="name" bold />
      <label var="labSkillName" grow size="name" bold />
    </Row>
    <FullList var="listSkillArgs" cell={argument} gapY={4} empty="读取技能后在此修改" />
    <Actions gap={20}>
      <Button var="btnRestSkill" kind="neutral" small label="重置" />
      <Button var="btnCopySkill" kind="neutral" small label="复制" />
      <Button var="btnModSkill" kind="neutral" small label="修改" />
      <Button var="btnPlaySkill" small label="试放" />
    </Actions>
  </Column>
);

const resource = (
  <box width={160} height={200}>
    <picture skin="card-dark" {...whole} />
    <box name="boxContent" x={5} y={5} width={150} height={160} mouseThrough />
    <label name="labName" left={0} right={0} bottom={8} height={24} size="second" ground="ink" textAlign="center" />
  </box>
);

const resources = (
  <Column free var="boxAllList" {...whole} visible={false}>
    <Row gap={8}>
      <SubTabs var="tabAllListType" width={270} items={['模型', '特效']} />
      <Field var="iptAllListFilter" grow prompt="按编号筛选" restrict="0-9" />
      <Button var="btnCloseAllList" kind="neutral" small label="返回" />
    </Row>
    <FullList var="listAll" columns={4} gapX={12} gapY={12} selectEnabled cell={resource} empty="没有符合的资源" />
  </Column>
);

/** For developers: looks at models and effects, and tries skills. */
export default (
  <FullPanel title="技能编辑" coins={[]}>
    {viewer}
    {skills}
    {resources}
  </FullPanel>
);

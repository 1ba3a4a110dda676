import { EditorImg, GrowWithParent, HWrapBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Button, Column, ItemBox, RedDot, Row } from '#kit';
import type { Skin } from '#skins';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const Gear = ({ slots, ...place }: { slots: number[]; left?: number; right?: number }) => (
  <Column top={96} gap={14} {...place}>
    {slots.map((slot) => (
      <ItemBox var={`boxEquip${slot}`} side={96} />
    ))}
  </Column>
);

/** Opens a part of the hero that not all have. */
const Extra = ({ name, label, dot, children }: { name: string; label: string; dot?: string } & Common) => (
  <Button var={name} skin="btn-round" width={72} height={72} label={label} labelSize="note" labelTone="gilt">
    {children}
    {dot && <RedDot var={dot} />}
  </Button>
);

/** Folds into one button. */
const Switch = () => (
  <picture var="boxSwitch" skin="card-dark" left={124} top={92} width={194} height={262} visible={false}>
    <picture var="imgSbtn" skin="card-dark" {...whole} />
    <HWrapBox var="HWrapSwitch" x={17} y={14} width={160} spaceX={16} spaceY={8}>
      <Extra name="btnPellet" label="丹药" dot="imgTipPellet" />
      <Extra name="btnFeature" label="外观" dot="imgTipFeature" />
      <Extra name="btnWarDrum" label="战鼓" dot="imgTipWarDrum" />
      <Extra name="btnBreakCard" label="突破" dot="imgBreakCardTip" />
      <Extra name="btnXiuxian" label="修仙" />
      <Extra name="btnSwitchHide" label="收起" />
    </HWrapBox>
  </picture>
);

/** The hero, with what it wears and whom it is bound to. */
export const HeroArt = () => (
  <picture skin="card-dark" ground="ink" grow>
    <box centerX={0} bottom={20} width={360} height={504} anchorX={0.5} anchorY={1}>
      <GrowWithParent design={540} most={1.35} />
      <EditorImg var="imgHero" {...whole} />
    </box>
    <picture skin="shade-foot" left={2} right={2} bottom={2} height={182} />
    <Row left={20} top={18} gap={12}>
      <box var="boxCamp" width={60} height={60}>
        <ViewSwitcher />
        {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
          <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={60} height={60} />
        ))}
      </box>
      <label var="labJob" width={200} />
    </Row>
    <hBox right={22} top={32} space={8}>
      <label tone="soft" text="战力" />
      <label var="labCP" tone="gilt" bold />
    </hBox>
    <Gear slots={[0, 2, 4]} left={20} />
    <Gear slots={[1, 3, 6]} right={20} />
    <Column left={124} top={100} width={72} gap={10}>
      <Extra name="btnSwitchShow" label="修炼" dot="imgTipSwitch" />
      <Extra name="btnGraph" label="图谱" dot="imgTipGraph" />
      <box var="talentSkill" width={72} height={72} visible={false} mouseEnabled>
        <EditorImg var="imgTalentSkill" {...whole} />
        <label
          var="labTanlentSkillLev"
          right={4}
          bottom={0}
          width={60}
          height={24}
          size="note"
          bold
          outline="dark"
          textAlign="right"
        />
        <picture var="lock" skin="lock" x={12} y={12} width={48} height={48} />
      </box>
      <box var="boxDaoYun" width={72} height={72} visible={false}>
        <Extra name="btnDaoYun" label="道韵" dot="daoyunTips" />
      </box>
      <box var="boxLink" width={72} height={72} visible={false}>
        <Extra name="btnLink" label="" dot="imgLinkTip">
          <label var="labLink" {...whole} size="note" bold tone="gilt" textAlign="center" text="链接" />
          <label var="labUnlink" {...whole} size="note" bold tone="gilt" textAlign="center" text="断开" />
        </Extra>
        <ItemBox var="boxCardLink" side={72} />
        <picture var="linklock" skin="lock" x={12} y={12} width={48} height={48} />
      </box>
    </Column>
    <box var="boxCardTran" right={124} top={100} width={72} height={72} visible={false}>
      <ItemBox var="boxTranCard" side={72} />
    </box>
    <Switch />
    <Button var="btnPrev" skin="btn-arrow" left={48} bottom={22} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" right={48} bottom={22} />
    <Button var="btnEquip" kind="mist" small label="穿戴" left={122} bottom={22} width={104} dot="imgTipEquip" />
    <Button var="btnDropAll" kind="mist" small label="卸下" left={122} bottom={22} width={104} visible={false} />
    <Button var="btnEchoInfo" kind="mist" small label="共鸣" right={122} bottom={22} width={104} visible={false} />
    <Column centerX={0} bottom={18} width={230} align="center" gap={6}>
      <label var="labName" size="title" brush />
      <list var="listStar" cell={<picture name="star" skin="star" />} columns={6} gapX={0} />
    </Column>
  </picture>
);

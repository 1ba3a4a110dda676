/*
 * Lays out the panel that VipManager fills: a banner with two buttons, a strip of levels, then
 * cards for the privileges, the reward and the pack of the chosen level. Each `var` is the field
 * that the manager reads on its `_ui`, so renaming one means changing both. Some parts lie on top
 * of each other, and the manager shows one at a time: btnGet or labGot, and btnBuy, btnPay or
 * imgSellOut. The text starts 440 wide to leave room for the skill box, and is widened when there
 * is none.
 */
import { SkillGrid } from '#classes';
import { Button, Card, Page, PriceButton, Row, SubTabs } from '#kit';
import { VipBanner } from '#scenes/_vipFace';
import rewardCell from '#scenes/rewardCell';

/**
 * A level in the strip. The list's data fills `labLevel` by its name, and VipManager turns `tip`
 * on where a reward can be claimed. Five cells with their gaps take 5 × 107 + 4 × 18 = 607 of the
 * 678, so part of a sixth shows at the edge.
 */
const level = (
  <box width={107} height={72}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <label name="labLevel" left={0} right={0} top={0} bottom={0} size="name" bold textAlign="center" />
    <picture name="tip" skin="red-dot" right={-2} top={-2} visible={false} />
  </box>
);

/**
 * Shared by the two labels that stand in for a button once its gift is claimed or bought. They
 * start hidden, until the manager's first draw decides.
 */
const done = { size: 'name', tone: 'off', textAlign: 'center', visible: false } as const;

/** The VIP level, and what each one brings. */
export default (
  <Page gap={14}>
    <VipBanner art="stars">
      <Button var="btnDaily" kind="gold" small label="每日福利" dot="imgTipDaily" />
      <Button var="btnRwds" kind="mist" small label="全部礼包" dot="imgTipRwds" />
    </VipBanner>
    <list var="listVip" cell={level} scroll="horizontal" width={678} height={72} gapX={18} selectEnabled />
    <Card height={212} pad={[14, 24]} gap={8}>
      <label var="labVipName" size="head" bold />
      <box grow>
        <richText var="listDesc" left={0} top={0} width={440} height={124} wrap />
        <box var="boxVipSkill" right={0} top={0} width={150} height={116} visible={false}>
          <SkillGrid var="boxSkill" x={31} y={0} width={88} height={120}>
            <picture name="icon" x={0} y={0} width={88} height={88} mouseEnabled />
            <label name="name" x={-31} y={94} width={150} height={30} bold textAlign="center" />
          </SkillGrid>
        </box>
      </box>
    </Card>
    <Card height={116} pad={[14, 24]}>
      <Row gap={20} grow>
        <label width={92} tone="soft" text="升级即得" />
        <list var="listRwd" cell={rewardCell} columns={3} gapX={10} grow height={88} />
        <box width={150} height={72}>
          <Button var="btnGet" kind="gold" small x={0} y={0} label="领取" />
          <label var="labGot" x={0} y={0} width={150} height={72} {...done} text="已领取" />
        </box>
      </Row>
    </Card>
    <Card height={236} pad={[14, 24]} gap={8}>
      <Row justify="between" height={72}>
        <SubTabs var="tabSASys" items={['鸣玉礼包', '超值礼包']} />
        <label var="labGift" width={330} size="name" bold textAlign="right" />
      </Row>
      <Row gap={20} height={124}>
        <list var="listGift" cell={rewardCell} columns={4} gapX={10} grow height={88} />
        <box width={150} height={124}>
          <label var="labOrig" x={0} y={0} width={150} height={30} size="second" tone="soft" textAlign="center" />
          <Button var="btnBuy" kind="gold" small x={0} y={40}>
            <hBox centerX={0} centerY={0} space={6}>
              <picture skin="coin-jade" width={32} height={32} />
              <label var="labPrice" height={32} size="name" bold color="#4B2E1D" />
            </hBox>
          </Button>
          <PriceButton var="btnPay" small x={0} y={40} />
          <label var="imgSellOut" x={0} y={26} width={150} height={72} {...done} text="已购买" />
        </box>
      </Row>
    </Card>
  </Page>
);

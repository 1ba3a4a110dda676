/*
 * Builds the panel of a quick hunt from top to bottom: what it yields, the item that can pay for
 * it, the button that starts it, and two offers that can be bought. Several parts share a place
 * and depend on code to show the right one: in boxPrivilege the texts of an active privilege lie
 * where bthBuy is, and in vipMonthCardBox the time lies under the price button. boxAdTip starts
 * hidden beside btnFreeCombat. Parts inside QuickHuntTeQuanCell have a name instead of a var,
 * unlike the rest of the panel, so the two must not be swapped when one is moved.
 */
import { QuickHuntTeQuanCell } from '#classes';
import { Banner, Button, Card, Choice, Column, FullPanel, Grid, PriceButton, Row } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Only the name is text; value is the var of the label that shows the amount, which stays empty
 * until code fills it. For instance, value="labGoldEff" makes a label that is reached as
 * labGoldEff. The name has a fixed width of 60, so amounts line up below each other, and the
 * amount takes the rest of the column.
 */
const Yield = ({ name, value }: { name: string; value: string }) => (
  <Row gap={10} height={36}>
    <label width={60} tone="soft" text={name} />
    <label var={value} grow bold tone="gain" />
  </Row>
);

/** Hours of the hunt at once. */
export default (
  <FullPanel title="疾巡" coins={['energy', 'gold', 'jade']} gap={16}>
    <Banner art="skySail">
      <richText var="labDesc" x={28} y={44} width={290} height={110} size="name" wrap />
    </Banner>
    <Card>
      <Grid columns={3} gap={6}>
        <Yield name="修为" value="labExpEff" />
        <Yield name="灵贝" value="labGoldEff" />
        <Yield name="灵露" value="labCardExpEff" />
        <Yield name="精力" value="labEngrgyEff" />
        <Yield name="阅历" value="labPrest" />
      </Grid>
    </Card>
    <Card>
      <Row gap={16}>
        <box var="imgUseItem" width={80} height={80} mouseEnabled />
        <Column grow gap={0}>
          <richText var="htmlUseItem" height={32} />
          <label var="labItemCnt" size="second" tone="soft" />
        </Column>
        <Choice var="cUseItem" label="用符" />
      </Row>
    </Card>
    <Column gap={8}>
      <richText var="labRestT" height={34} textAlign="center" />
      <box height={84}>
        <Button var="btnFreeCombat" centerX={0} top={0} width={260}>
          <hBox var="boxCost" centerX={0} centerY={0} space={8}>
            <picture var="imgCost" width={40} height={40} />
            <label var="labCost" height={40} size="name" ground="ink" outline="jade" bold />
          </hBox>
        </Button>
        <box var="boxAdTip" right={0} top={4} width={150} height={72} visible={false}>
          <Button var="goAd" kind="mist" small label="免看广告" />
        </box>
      </box>
    </Column>
    <Card var="boxPrivilege">
      <Row gap={14}>
        <Column grow gap={4}>
          <label size="name" bold text="疾巡特权" />
          <label var="tip" size="second" tone="soft" text="30天内，每日可多疾巡2次" />
        </Column>
        <Button var="btnAct" kind="mist" small label="更多特权" />
      </Row>
      <Row gap={14}>
        <list var="listRmb" cell={itemCell} columns={4} gapX={8} width={424} />
        {/* One of the two shows. */}
        <box grow height={72}>
          <label var="imgAct" left={0} right={0} top={0} tone="gain" bold textAlign="center" text="特权生效中" />
          <label var="labPrivTime" left={0} right={0} top={34} size="second" tone="soft" textAlign="center" />
          <PriceButton var="bthBuy" small right={0} top={0} width={150} />
        </box>
      </Row>
    </Card>
    <Card var="boxMonthCard" title="贵客月卡">
      <label size="second" tone="soft" text="巡泽所得修为增加20%" />
      <QuickHuntTeQuanCell var="vipMonthCardBox" height={96}>
        <list name="list" cell={itemCell} columns={4} gapX={8} x={0} y={0} width={424} />
        <box name="timeBox" right={0} top={14} width={220} height={72}>
          <label
            name="timeLab"
            left={0}
            right={0}
            top={0}
            size="second"
            tone="soft"
            textAlign="center"
            text="剩余时间"
          />
          <label name="timeNum" left={0} right={0} top={34} bold textAlign="center" />
        </box>
        <PriceButton name="btn" small right={0} top={14} width={180} />
      </QuickHuntTeQuanCell>
    </Card>
  </FullPanel>
);

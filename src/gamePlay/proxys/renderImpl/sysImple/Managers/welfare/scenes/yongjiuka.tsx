import { Banner, Button, Card, Page, PriceButton, Row, Space } from '#kit';
import rewardCell from '#scenes/rewardCell';

const Gifts = ({ field }: { field: string }) => (
  <list var={field} cell={rewardCell} columns={6} gapX={14} height={92} />
);

/** The card that lasts for ever. */
export default (
  <Page gap={14}>
    <Banner art="tide" title="永久卡" words="一张船票，坐到雾散。" />
    <Card title="买下就有">
      <Gifts field="listOnce" />
    </Card>
    <Card title="往后每一天">
      <Gifts field="listDaily" />
    </Card>
    <label var="labAds" height={34} textAlign="center" tone="gain" text="持卡免看广告，奖励照领" visible={false} />
    <Row justify="center" height={80}>
      <box width={260} height={80}>
        <PriceButton var="btnBuy" x={0} y={0} width={260} label="" />
        <Button var="btnGet" kind="gold" x={0} y={0} width={260} label="领取" />
      </box>
    </Row>
    <Space />
  </Page>
);

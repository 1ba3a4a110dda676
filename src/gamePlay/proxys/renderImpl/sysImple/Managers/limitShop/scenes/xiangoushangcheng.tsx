import { LimitShopCell } from '#classes';
import { Banner, Button, FullList, ListRow, Page, PriceButton, SubTabs } from '#kit';
import rewardCell from '#scenes/rewardCell';

const Limit = ({ name, words }: { name: string; words: string }) => (
  <hBox name={name} x={0} y={0} space={6} visible={false}>
    <label size="second" tone="soft" text={words} />
    <label name="count" size="second" bold />
  </hBox>
);

const pack = (
  <ListRow
    as={LimitShopCell}
    height={150}
    title="desc"
    action={
      <box width={160} height={120}>
        <box x={0} y={8} width={160} height={28}>
          <Limit name="day" words="今日已购" />
          <Limit name="week" words="本周已购" />
          <Limit name="month" words="本月已购" />
        </box>
        <PriceButton name="btnCharge" small x={5} y={42} dot="imgFreeTip" />
        <label name="hadGet" x={0} y={60} width={160} tone="off" textAlign="center" text="已买齐" visible={false} />
      </box>
    }
  >
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} height={88} />
  </ListRow>
);

export default (
  <Page gap={14}>
    <Banner art="reeds_5022" title="限购礼包" words="一天一碗粥，一月一趟船。">
      <hBox x={28} y={136} space={8} height={40}>
        <label height={32} size="second" tone="soft" text="上新" />
        <label var="labTime" height={32} size="name" bold tone="notice" />
      </hBox>
      <Button var="btnChips" kind="neutral" small x={240} y={122} label="精选铺" />
    </Banner>
    <SubTabs
      var="tabType"
      items={[
        { label: '每日', dot: 'imgDayTip' },
        { label: '每周', dot: 'imgWeekTip' },
        { label: '每月', dot: 'imgMonthTip' },
      ]}
    />
    <FullList var="listItem" cell={pack} />
  </Page>
);

import { Banner, Button, FullList, Page, SubTabs } from '#kit';
import { lot } from './_lot';

export default (
  <Page gap={14}>
    <Banner art="hoard" title="宗门拍卖">
      <label var="labTip" x={28} y={72} width={330} height={54} size="note" tone="soft" wrap />
      <hBox x={28} y={126} height={32} space={8}>
        <label var="labState" height={28} size="second" tone="soft" />
        <label var="labTime" height={32} size="name" bold tone="notice" />
      </hBox>
      <hBox x={28} y={160} height={32} space={8}>
        <label height={28} size="second" tone="soft" text="全宗分红" />
        <label var="labBouns" height={32} size="name" bold text="0" />
      </hBox>
      <Button var="btnLog" kind="mist" small x={258} y={126} width={130} label="成交簿" />
    </Banner>
    <SubTabs var="listSubType" items={['全部', '', '', '', '']} />
    <FullList var="listMarketClan" cell={lot} emptyVar="labEmpty" way={{ var: 'btnEarn', label: '去攒鸣玉' }} />
  </Page>
);

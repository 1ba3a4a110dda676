import { Banner, FullList, Page } from '#kit';
import { lot } from './_lot';

export default (
  <Page gap={14}>
    <Banner art="market" title="全泽拍卖">
      <label x={28} y={78} width={360} height={28} size="second" tone="soft" text="各宗门没卖出去的，谁都能出价。" />
      <hBox x={28} y={116} height={32} space={8}>
        <label height={28} size="second" tone="soft" text="距离落槌" />
        <label var="labTime" height={32} size="name" bold tone="notice" />
      </hBox>
    </Banner>
    <FullList var="listMarket" cell={lot} empty="都有了主人" />
  </Page>
);

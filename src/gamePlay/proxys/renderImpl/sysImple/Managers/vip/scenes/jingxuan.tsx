import { Banner, Page, PriceButton, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** The pack of the day. */
export default (
  <Page>
    <Banner art="blossoms_5010" title="每日精选" words="一天一样，错过的等下一周。" />
    <picture skin="card" width={678} height={360}>
      <label var="labName" {...place(30, 24, 618, 44)} size="title" brush textAlign="center" />
      <label var="labDesc" {...place(30, 76, 618, 32)} size="second" tone="soft" textAlign="center" />
      <list var="listItems" cell={rewardCell} columns={4} gapX={18} centred {...place(30, 126, 618, 100)} />
      <PriceButton var="btnBuy" {...place(189, 252, 300, 80)} label="" />
      <label
        var="labBought"
        visible={false}
        {...place(189, 252, 300, 80)}
        size="head"
        tone="off"
        textAlign="center"
        text="今天的已买下"
      />
    </picture>
  </Page>
);

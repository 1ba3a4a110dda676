import { IndulgenceCell } from '#classes';
import { Banner, FullList, Help, Page, PriceButton } from '#kit';
import { DayCell } from '#scenes/_dayCell';

const Sum = ({ field, words, x }: { field: string; words: string; x: number }) => (
  <hBox x={x} y={64} height={40} space={6}>
    <label height={40} size="second" text={words} />
    <label var={field} height={40} size="name" bold tone="notice" text="0" />
  </hBox>
);

/** A month fund: its price, and its thirty days. */
export default (
  <Page gap={14}>
    <Banner art="market" face="imgTop">
      <richText var="desc1" x={28} y={20} width={420} height={36} />
      <Sum field="totalValue" words="总值" x={28} />
      <Sum field="buyGet" words="立得鸣玉" x={190} />
      <PriceButton var="btnBuy" x={26} y={118} width={250} label="" />
      <Help var="btnIntro" x={590} y={14} />
      <box var="boxNormal" x={290} y={146} width={170} height={30} visible={false}>
        <label var="orig" x={0} y={0} width={170} height={30} size="second" bold outline="dark" />
        <label var="imgRedLine" bgColor="#FFD16D" x={0} y={15} width={130} height={2} text="" />
      </box>
      <label var="txtHasGet" x={290} y={146} width={200} height={30} size="second" bold visible={false} />
    </Banner>
    <hBox height={32} space={4}>
      <label var="labTimeMaster" height={32} tone="soft" />
      <label var="labTime" height={32} bold tone="notice" />
    </hBox>
    <FullList
      var="listRwd"
      cell={<DayCell as={IndulgenceCell} states={{ state1: '已领取' }} />}
      columns={5}
      gapX={12}
      gapY={12}
    />
  </Page>
);

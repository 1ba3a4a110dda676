import { OnlineRwdBox } from '#classes';
import { Banner, FullList, ItemBox, Page, RedDot, whole } from '#kit';

const gift = (
  <OnlineRwdBox width={158} height={196}>
    <picture skin="card" {...whole} />
    <label name="labTime" left={0} right={0} y={12} height={30} size="second" bold textAlign="center" />
    <ItemBox name="imgIcon" side={110} x={24} y={50} />
    <label
      name="labState"
      left={0}
      right={0}
      y={164}
      height={26}
      size="note"
      tone="off"
      textAlign="center"
      text="已领取"
    />
    <RedDot name="imgTip" />
  </OnlineRwdBox>
);

/** Gifts for the time in the game. */
export default (
  <Page gap={14}>
    <Banner art="tide" title="在线有礼" words="坐久一点，潮水会把东西送到脚边。">
      <label var="labOnline" x={28} y={122} width={350} height={32} size="name" bold tone="notice" />
      <label var="labNext" x={28} y={160} width={350} height={30} size="second" tone="soft" />
    </Banner>
    <FullList var="listRwd" cell={gift} columns={4} gapX={15} gapY={14} />
  </Page>
);

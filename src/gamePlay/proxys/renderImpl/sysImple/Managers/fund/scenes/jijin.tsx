/*
 * Lays out the panel that `FundManager` fills by `var` names. Both headlines lie at the same spot
 * of the banner, so no more than one may be visible: `boxTip` for type 1, `boxTip2` for type 3.
 */
import { FundRwdBox } from '#classes';
import { Banner, GoalGrid, Help, Page, PriceButton } from '#kit';

/**
 * A plain string becomes a fixed label, an object one that code can fill under the name in
 * `value`. Those names must differ between headlines, hence `lab1` and `lab3`.
 */
const Headline = ({ box, words }: { box: string; words: (string | { value: string })[] }) => (
  <hBox var={box} x={28} y={74} height={40} space={6}>
    {words.map((word) =>
      typeof word === 'string' ? (
        <label height={40} size="second" ground="ink" text={word} />
      ) : (
        <label var={word.value} height={40} size="head" bold tone="notice" ground="ink" text="0" />
      ),
    )}
  </hBox>
);

/** A fund: what it brings, and what of it can be claimed. */
export default (
  <Page gap={14}>
    <Banner face="imgRes" art="reeds">
      <label var="labName" x={26} y={18} width={160} height={60} size="title" brush tone="title" />
      <label var="labGrade" x={190} y={36} width={90} height={30} size="second" />
      <Headline box="boxTip" words={['返还', { value: 'lab1' }, '倍 共得', { value: 'lab2' }, '鸣玉']} />
      <Headline box="boxTip2" words={['返还', { value: 'lab3' }, '倍']} />
      <PriceButton var="btnBuy" x={26} y={122} width={220} />
      <Help var="btnIntro" x={262} y={124} />
    </Banner>
    <GoalGrid var="listItem" as={FundRwdBox} />
  </Page>
);

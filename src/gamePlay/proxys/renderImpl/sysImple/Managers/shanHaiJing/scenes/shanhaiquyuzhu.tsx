import { ModePlace, Tabs, whole } from '#kit';
import { LOWER } from './_parts';

/** A chapter: its land, and who waits in it. */
export default (
  <ModePlace title="" picture="ui/shanhaijing/seasView1.webp" help="" fixed lower={LOWER}>
    <box var="boxContent" {...whole} mouseThrough />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabShanHaiJingChapter"
      items={[
        { label: '游历', dot: 'imgTipTravel' },
        { label: '奇遇', dot: 'imgTipEvent' },
      ]}
    />
  </ModePlace>
);

import { ChapionTop32Box } from '#classes';
import { bracketOfEight, bracketOfFour, FullPanel, place, SubTabs, whole } from '#kit';

const cells = { as: ChapionTop32Box, player: 'boxPlayer' };

/** The bracket of the championship. */
export default (
  <FullPanel title="对阵图" coins={[]}>
    <SubTabs var="tabTop" items={['三十二强', '四强']} />
    <SubTabs var="tabGroup" items={['甲组', '乙组', '丙组', '丁组']} />
    <box grow mouseThrough>
      <box var="boxTop32" {...whole} mouseThrough>
        {bracketOfEight(cells)}
      </box>
      <box var="boxTop4" {...whole} mouseThrough visible={false}>
        {bracketOfFour(cells)}
      </box>
      <picture var="boxTop" skin="row-selected" left={0} right={0} bottom={0} height={112} visible={false}>
        <picture var="imgChampion" {...place(20, 16, 80, 80)} />
        <label {...place(120, 16, 300, 30)} size="second" tone="soft" text="上一届的钟声由他敲响" />
        <label var="labChampion" {...place(120, 48, 400, 46)} size="head" brush />
        <picture skin="ui/arena/championCrown.png" {...place(566, 10, 92, 92)} />
      </picture>
    </box>
  </FullPanel>
);

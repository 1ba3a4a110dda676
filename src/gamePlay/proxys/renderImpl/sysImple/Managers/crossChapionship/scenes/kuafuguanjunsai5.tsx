import { CsChapionTop64Cell } from '#classes';
import { bracketOfEight, FullPanel, SubTabs, whole } from '#kit';

const [one, two, three, four, five, six, last] = bracketOfEight({ as: CsChapionTop64Cell, player: 'imgPlayer' });

/** The bracket of a knockout between servers. */
export default (
  <FullPanel title="对阵图" coins={[]}>
    <SubTabs var="tabTop" items={['六十四强', '八强']} />
    <SubTabs var="tabGroup" items={['一组', '二组', '三组', '四组', '五组', '六组', '七组', '八组']} />
    <box grow mouseThrough>
      <box var="boxTop" {...whole} mouseThrough>
        {one}
        {two}
        {five}
      </box>
      <box var="boxDown" {...whole} mouseThrough>
        {three}
        {four}
        {six}
        {last}
      </box>
    </box>
  </FullPanel>
);

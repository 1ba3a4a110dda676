import { FullList, SmallSheet, SubTabs } from '#kit';
import { Constellation } from './_constellation';
import { qualityTabs } from './xingxiu';

/** Every constellation at its highest star. */
export default (
  <SmallSheet title="星宿图鉴" height={900}>
    <SubTabs var="tabBelong" items={qualityTabs(false)} />
    <FullList var="listXingXiu" cell={<Constellation mouseEnabled />} columns={5} gapX={39} gapY={14} />
  </SmallSheet>
);

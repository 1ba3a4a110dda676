import { BondCell } from '#classes';
import { CampTabs, FullList, ItemBox, SmallSheet } from '#kit';

const bond = (
  <BondCell width={678} height={124} mouseEnabled>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={100} x={14} y={12} />
    <label name="labHero" x={444} y={14} width={210} height={32} size="second" tone="soft" textAlign="right" />
    <label name="labSkill" x={132} y={12} width={300} height={34} size="name" bold />
    <richText name="desc" x={132} y={50} width={522} height={60} size="second" wrap />
  </BondCell>
);

/** All heroes who lend a skill as deputies. */
export default (
  <SmallSheet title="羁绊技能" height={1040}>
    <CampTabs var="tabBelong" />
    <FullList var="listSkill" cell={bond} gapY={12} empty="这一族没有羁绊技能" selectEnabled />
  </SmallSheet>
);

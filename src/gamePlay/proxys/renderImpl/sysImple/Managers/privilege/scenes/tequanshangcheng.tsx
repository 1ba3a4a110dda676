import { Banner, FullList, Page } from '#kit';
import { pack } from './_pack';

/** Privileges for sale. */
export default (
  <Page>
    <Banner art="belfry_1008" title="特权" words="掌灯人替你多走几步路，你只管听钟。" />
    <FullList var="listPacks" cell={pack(678)} gapY={12} />
  </Page>
);

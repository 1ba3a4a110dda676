import { OpenActivityCell } from '#classes';
import { FullList, Page, whole } from '#kit';

const activity = (
  <OpenActivityCell width={678} height={208} ground="ink" mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <picture name="img" width={678} height={208} />
    <label name="activityStr" x={26} y={18} width={380} height={60} size="title" brush tone="title" />
    <picture skin="btn-mist-s" x={26} y={118}>
      <label left={0} right={0} centerY={0} height={32} bold textAlign="center" text="去看看" />
    </picture>
  </OpenActivityCell>
);

/** All activities that run. */
export default (
  <Page gap={14}>
    <FullList var="listAct" cell={activity} gapY={12} empty="这几日清静，听听钟声" ink="tea" />
  </Page>
);

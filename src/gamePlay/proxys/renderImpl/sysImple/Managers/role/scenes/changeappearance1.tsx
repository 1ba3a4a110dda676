import { Actions, Button, FullList, Page } from '#kit';
import { lookCell } from './_look';

/** Portraits. */
export default (
  <Page>
    <FullList var="listHead" cell={lookCell} columns={5} selectEnabled />
    <label var="labNeeds" height={34} tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnChange" label="换上" />
    </Actions>
  </Page>
);

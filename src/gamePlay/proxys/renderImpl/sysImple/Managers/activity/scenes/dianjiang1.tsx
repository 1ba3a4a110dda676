import { PackDialog } from '#kit';

export default <PackDialog />;

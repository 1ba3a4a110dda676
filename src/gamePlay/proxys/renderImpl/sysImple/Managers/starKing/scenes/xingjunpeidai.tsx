import { WornSheet } from '#kit';

export default <WornSheet seats={1} />;

import { ContestEnd } from '#kit';

/** How a fight between players ended. */
export default <ContestEnd />;

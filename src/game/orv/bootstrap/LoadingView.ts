import { denglu4UI } from '#startViews';

/** Shows how loading goes on, from the login's pictures to the city. */
export class LoadingView extends denglu4UI {}

import { evening } from './evening';

/** An evening by the truck. */
export default evening();

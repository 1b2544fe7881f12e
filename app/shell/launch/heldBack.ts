import { createContext } from 'react';

/** True while no route may open by itself. Push messages, links and hand-overs wait until it is false. */
export const HeldBackContext = createContext(true);

import { pagePaths } from './config'

/** What other modules may ask of the service requests through the registry. */
export const moduleApi = { getRequestCreationPath: () => pagePaths.Create }

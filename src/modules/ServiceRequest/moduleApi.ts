import { pagePaths } from './config'

/** Available to other modules through the registry. */
export const moduleApi = { getRequestCreationPath: () => pagePaths.Create }

/*
 * Defers the create request scene's code to a separate chunk.
 */
import { illustration } from './illustration'

export const CreateRequestIllustration = illustration(() => import('./scenes/CreateRequest'))

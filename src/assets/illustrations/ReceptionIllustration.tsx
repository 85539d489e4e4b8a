/*
 * Splits the reception scene from whichever page displays it.
 */
import { illustration } from './illustration'

export const ReceptionIllustration = illustration(() => import('./scenes/Reception'))

/*
 * Shows the account start scene on the default 500-unit square.
 */
import { illustration } from './illustration'

export const AccountStartIllustration = illustration(() => import('./scenes/AccountStart'))

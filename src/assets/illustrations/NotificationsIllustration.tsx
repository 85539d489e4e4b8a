/*
 * Shows the notifications scene once its separate chunk has arrived.
 */
import { illustration } from './illustration'

export const NotificationsIllustration = illustration(() => import('./scenes/Notifications'))

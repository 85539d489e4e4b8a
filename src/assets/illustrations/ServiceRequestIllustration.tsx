/*
 * Loads the service request scene, separate from the widget background version.
 */
import { illustration } from './illustration'

export const ServiceRequestIllustration = illustration(() => import('./scenes/ServiceRequest'))

/*
 * Brings in the caramel drawing through a dynamic import when needed.
 */
import { illustration } from './illustration'

export const CaramelIllustration = illustration(() => import('./foods/Caramel'))

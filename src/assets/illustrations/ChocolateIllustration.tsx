/*
 * Loads the chocolate drawing on demand, within a 500-unit viewBox.
 */
import { illustration } from './illustration'

export const ChocolateIllustration = illustration(() => import('./foods/Chocolate'))

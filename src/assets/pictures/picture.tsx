import { illustration } from '@/assets/illustrations/illustration'

/** Stands in for a photo that is missing; it fills the photo's space whatever its shape. */
export const picture = (load: Parameters<typeof illustration>[0]) =>
  illustration(load, { viewBox: '0 0 400 300', preserveAspectRatio: 'xMidYMid slice' })

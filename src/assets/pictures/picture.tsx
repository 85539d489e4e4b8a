import { illustration } from '@/assets/illustrations/illustration'

/** A placeholder for a missing photo. It is cropped to fill any shape. */
export const picture = (load: Parameters<typeof illustration>[0]) =>
  illustration(load, { viewBox: '0 0 400 300', preserveAspectRatio: 'xMidYMid slice' })

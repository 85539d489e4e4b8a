/*
 * Outlines a desk bell whose dome, radius 8 around (12, 16), peaks at y 8, exactly where the
 * button's stem ends.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const ServiceRequestIcon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} paint="currentColor">
      <path d="M3 20a1 1 0 0 1-1-1v-1a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v1a1 1 0 0 1-1 1Z" />
      <path d="M20 16a8 8 0 1 0-16 0" />
      <path d="M12 4v4" />
      <path d="M10 4h4" />
    </LineArt>,
  ),
)

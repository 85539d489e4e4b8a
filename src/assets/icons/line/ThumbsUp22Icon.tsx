/*
 * Outlines a raised thumb in a fixed dark blue, so the surrounding text colour has no effect; the
 * dot sits on the cuff.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const ThumbsUp22Icon = withIconAria(
  drawing(
    frame(22, 21),
    <LineArt weight={1.5} paint="#131A46" dot={[4.5, 15.75]}>
      <path d="M7 9 10.3 2.3A2.3 2.3 0 0 1 12.6 5L12 8h5.9a2 2 0 0 1 2 2.4l-1.5 7A2 2 0 0 1 16.4 19H4a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2zM7 9v10M16.5 11h3M16 13.7h3M15.5 16.3h3" />
    </LineArt>,
  ),
)

/*
 * Combines an outlined speech bubble with a solid pencil; the bubble's path stays open from (12.5,
 * 4) to (21, 11) to leave the pencil room at the top right.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'
import { Solid } from '../Solid'

export const Feedback24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 24 24' },
    <>
      <LineArt weight={1.5} paint="currentColor" dot={[11, 13]}>
        <path d="M12.5 4H5a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9.5l4 3.7V17H19a2 2 0 0 0 2-2v-4M6.5 9.5h5M6.5 13H8" />
      </LineArt>
      <Solid
        paint="currentColor"
        d="M19.6 2.6a1.4 1.4 0 0 1 2 0l.3.3a1.4 1.4 0 0 1 0 2l-5.7 5.7-2.9.7a.4.4 0 0 1-.5-.5l.7-2.9z"
      />
    </>,
  ),
)

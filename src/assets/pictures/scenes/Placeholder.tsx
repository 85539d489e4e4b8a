/*
 * Draws a framed landscape with a sun, the usual sign for an image.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The hills keep a margin of 12 to the frame at the left, right and bottom.
 */
const Placeholder = () => (
  <>
    <Still>
      <rect x={112} y={84} width={176} height={138} rx={16} fill="#fff" />
      <circle cx={158} cy={124} r={16} className="illustration_tertiary" />
      <path
        d="M124 206l44-46a10 10 0 0 1 14 0l22 22 30-34a10 10 0 0 1 15 0l27 32v18a12 12 0 0 1-12 12H132a12 12 0 0 1-8-4z"
        className="illustration_primary-light"
      />
    </Still>
  </>
)

export default Placeholder

/*
 * Draws a shopping bag with a smiling face.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The handle comes first, so that the bag covers its open ends. The eyes are strokes only 0.1
 * long: their round caps turn them into dots as wide as the stroke.
 */
const NonFoodRetail = () => (
  <>
    <Still>
      <path d="M172 122v-14a28 28 0 0 1 56 0v14" stroke="var(--color-primary-darker)" strokeWidth={9} />
      <path
        d="M142 118h116l12 92a12 12 0 0 1-12 12H142a12 12 0 0 1-12-12z"
        className="illustration_tertiary"
      />
      <path
        d="M172 140v.1M228 140v.1"
        stroke="var(--color-primary-darker)"
        strokeWidth={11}
        strokeLinecap="round"
      />
      <path d="M176 168q24 24 48 0" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
    </Still>
  </>
)

export default NonFoodRetail

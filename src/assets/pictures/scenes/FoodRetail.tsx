/*
 * Draws a shop front with an awning, a window and a steaming cup.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The awning's fringe is six half circles, each 38 wide: 86 + 6 × 38 = 314, exactly the awning's
 * lower right corner. A new awning width needs a matching radius or number of arcs.
 */
const FoodRetail = () => (
  <>
    <Still>
      <path d="M112 130h176v92H112z" fill="#fff" />
      <path d="M100 84h200l14 46H86z" className="illustration_secondary" />
      <path
        d="M86 130a19 19 0 0 0 38 0 19 19 0 0 0 38 0 19 19 0 0 0 38 0 19 19 0 0 0 38 0 19 19 0 0 0 38 0 19 19 0 0 0 38 0z"
        className="illustration_tertiary"
      />
      <rect x={132} y={166} width={64} height={56} rx={6} className="illustration_primary-light" />
      <path d="M214 190h52l-6 22a14 14 0 0 1-14 10h-12a14 14 0 0 1-14-10z" className="illustration_primary" />
      <path
        d="M228 178v-8M240 178v-12M252 178v-8"
        stroke="var(--color-primary-light)"
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Still>
  </>
)

export default FoodRetail

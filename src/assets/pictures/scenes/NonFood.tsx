/*
 * Draws a sofa, symmetrical around x=200.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The back comes first, so that the armrests and the seat cover its lower corners. The legs start
 * at y=208, where the seat ends, and reach down to y=222.
 */
const NonFood = () => (
  <>
    <Still>
      <path d="M128 150v-26a22 22 0 0 1 22-22h100a22 22 0 0 1 22 22v26z" className="illustration_secondary" />
      <path d="M196 102h8v60h-8z" className="illustration_primary" opacity={0.25} />
      <path
        d="M104 156a18 18 0 0 1 36 0v12h120v-12a18 18 0 0 1 36 0v38a14 14 0 0 1-14 14H118a14 14 0 0 1-14-14z"
        className="illustration_primary-light"
      />
      <path
        d="M126 208v14M274 208v14"
        stroke="var(--color-primary-darker)"
        strokeWidth={9}
        strokeLinecap="round"
      />
    </Still>
  </>
)

export default NonFood

/*
 * Draws a service bell on its base, with short strokes around it for the ringing.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The strokes on the right mirror those on the left around x=200, for example 120 and 280, so
 * change them in pairs.
 */
const NonFoodNonRetail = () => (
  <>
    <Still>
      <path d="M122 196a78 70 0 0 1 156 0z" className="illustration_tertiary" />
      <rect x={194} y={104} width={12} height={26} rx={6} className="illustration_primary" />
      <path d="M146 182a54 46 0 0 1 30-34" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
      <rect x={106} y={198} width={188} height={18} rx={9} className="illustration_primary" />
      <path
        d="M120 96l-16-12M108 122l-22-4M280 96l16-12M292 122l22-4"
        stroke="var(--color-primary-light)"
        strokeWidth={7}
        strokeLinecap="round"
      />
    </Still>
  </>
)

export default NonFoodNonRetail

/*
 * Draws a white card with a landscape on top and three lines of text below.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The hills stand on y=148, the lower edge of the image area (88 + 60).
 */
const Content = () => (
  <>
    <Still>
      <rect x={122} y={72} width={156} height={150} rx={12} fill="#fff" />
      <rect x={138} y={88} width={124} height={60} rx={6} className="illustration_secondary" />
      <path d="M146 148l32-36 22 22 26-32 34 46z" className="illustration_primary-lighter" />
      <path
        d="M142 166h76M142 184h116M142 202h92"
        stroke="var(--color-primary-light)"
        strokeWidth={8}
        strokeLinecap="round"
      />
    </Still>
  </>
)

export default Content

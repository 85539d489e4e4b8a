/*
 * Draws a plate with two leaves between a fork and a knife.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The leaves mirror each other around x=200, the centre of the plate. Their greens are fixed
 * values, unlike the class-based colours of the other shapes.
 */
const Food = () => (
  <>
    <Still>
      <circle cx={200} cy={150} r={78} fill="#fff" />
      <circle cx={200} cy={150} r={52} className="illustration_primary-lightest" />
      <path
        d="M88 92v32a13 13 0 0 0 26 0V92M101 92v118M304 210V92q-20 18-20 62h20"
        stroke="var(--color-primary-light)"
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path d="M200 178c-32-6-38-32-36-50 24 2 38 20 36 50z" fill="#1DB55D" />
      <path d="M200 178c32-6 38-32 36-50-24 2-38 20-36 50z" fill="#0D6636" />
    </Still>
  </>
)

export default Food

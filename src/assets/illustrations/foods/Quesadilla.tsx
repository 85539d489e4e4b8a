/*
 * Builds a folded tortilla from back to front; the lighter top, painted after the cheese, hides
 * its upper edge at y 20 and leaves just the wavy drip visible.
 */
import { Served } from '../parts/Served'

const Quesadilla = () => (
  <Served>
    <path fill="#e19747" d="M2 21a14 11 0 0 1 28 0v2.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z" />
    <path
      fill="#fcd53f"
      d="M2 19.5h28V22a2 2 0 0 1-4 0q-2-1.5-4 0a2 2 0 0 1-4 0q-2-1.5-4 0a2 2 0 0 1-4 0q-2-1.5-4 0a2 2 0 0 1-4 0z"
    />
    <path fill="#f3ad61" d="M2 20a14 11 0 0 1 28 0z" />
    <path
      fill="none"
      stroke="#d3883e"
      strokeWidth={1.5}
      strokeLinecap="round"
      d="m9.5 17.5 3-4.5M15 17.5l3.5-5.5M20.5 17.5l3-4.5"
    />
  </Served>
)

export default Quesadilla

/*
 * Stacks a roast on a plate from back to front; the bone comes before the leg so that the leg
 * covers its inner end, and the offset grey ellipse forms the rim.
 */
import { Served } from '../parts/Served'

const Turkey = () => (
  <Served>
    <ellipse cx={16} cy={25} rx={14} ry={4} fill="#d3d3d3" />
    <ellipse cx={16} cy={24} rx={14} ry={3.5} fill="#fff" />
    <path fill="#44911b" d="M5 24q1-5 5-3 6-3 12 0 4-2 5 3z" />
    <path fill="#d3883e" d="M4.5 18a11 9.5 0 0 1 22 0c0 4-4 6-11 6s-11-2-11-6z" />
    <path fill="#e19747" d="M8 15a8 6 0 0 1 12-4q-8 0-12 4z" />
    <path fill="#fff3d7" d="m25 12 2.6-3.2a1.7 1.7 0 1 1 2.3 1.9 1.7 1.7 0 1 1-2.4 1.9L25.5 15z" />
    <path fill="#b5692f" d="M14 19c0-5 5-9 10-8.5 3.5.5 4.5 4 2.5 7-2.5 4-12.5 6.5-12.5 1.5z" />
  </Served>
)

export default Turkey

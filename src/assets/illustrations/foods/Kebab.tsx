/*
 * Lays a skewer and its pieces out horizontally along y 16, then turns the whole group 45 degrees
 * anticlockwise about (16, 16), so pieces can be moved by changing x alone.
 */
import { Served } from '../parts/Served'

const Kebab = () => (
  <Served>
    <g transform="rotate(-45 16 16)">
      <rect x={-4} y={15.2} width={40} height={1.6} rx={0.8} fill="#d3883e" />
      <rect x={1} y={11} width={5.5} height={10} rx={2} fill="#8c5543" />
      <rect x={7} y={11.5} width={3} height={9} rx={1.5} fill="#44911b" />
      <circle cx={13.5} cy={16} r={4} fill="#f8312f" />
      <rect x={17.5} y={11} width={5.5} height={10} rx={2} fill="#8c5543" />
      <rect x={23.5} y={11.5} width={3} height={9} rx={1.5} fill="#fcd53f" />
      <rect x={27} y={11.5} width={4.5} height={9} rx={2} fill="#6d4534" />
    </g>
  </Served>
)

export default Kebab

import { Served } from '../parts/Served'

const Quesadilla = () => (
  <Served>
    <path fill="#e19747" d="M2 21a14 14 0 0 1 28 0v2.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z" />
    <path
      fill="#fcd53f"
      d="M2 20h28v2.5a1.5 1.5 0 0 1-3 0q-1.5-1.5-3 0a2 2 0 0 1-4 0q-2-1.5-4 0a1.7 1.7 0 0 1-3.4 0q-1.6-1.5-3.2 0a1.8 1.8 0 0 1-3.6 0q-1-1-1.8 0a1.8 1.8 0 0 1-4 0z"
    />
    <path fill="#f3ad61" d="M2 20a14 14 0 0 1 28 0z" />
    <path
      fill="none"
      stroke="#d3883e"
      strokeWidth={1.5}
      strokeLinecap="round"
      d="m9 17 4-6M14.5 17.5l5-8M20.5 17.5l3.5-5.5"
    />
  </Served>
)

export default Quesadilla

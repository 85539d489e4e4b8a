import { drawing } from '@/assets/drawing'

export const SaladIllustration = drawing(
  { viewBox: '0 0 500 500' },
  <circle className="illustration_background" cx={250} cy={250} r={200} />,
)

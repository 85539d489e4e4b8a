import { tone } from './tone'

/** The background of a widget header. All its shapes are dark, so that a light title stays readable. */
export const Header = () => (
  <>
    <rect width={360} height={120} className={tone('primary_default')} />
    <circle cx={330} cy={10} r={90} className={tone('primary')} opacity={0.25} />
  </>
)

import { tone } from './tone'

/** The ground of a widget header: darker shapes only, so that a light title stays readable anywhere on it. */
export const Header = () => (
  <>
    <rect width={360} height={120} className={tone('primary_default')} />
    <circle cx={330} cy={10} r={90} className={tone('primary')} opacity={0.25} />
  </>
)

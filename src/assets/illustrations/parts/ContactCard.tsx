/*
 * Puts an avatar and two placeholder text lines on a Sheet; paint colours just the avatar's disc,
 * while the remaining props go on to Sheet for its placement.
 */
import { Sheet } from './Sheet'
import { tone, type Place, type Tone } from './tone'

export const ContactCard = ({ paint, ...at }: Place & { paint: Tone }) => (
  <Sheet width={230} height={88} {...at}>
    <circle cx={46} cy={44} r={28} className={tone(paint)} />
    <circle cx={46} cy={36} r={10} fill="#fff" />
    <path d="M28 61a18 16 0 0 1 36 0 28 28 0 0 1-36 0z" fill="#fff" />
    <rect x={90} y={28} width={90} height={9} rx={4.5} className={tone('primary-light')} />
    <rect x={90} y={50} width={120} height={9} rx={4.5} className={tone('primary-lighter')} />
  </Sheet>
)

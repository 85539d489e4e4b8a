/*
 * Draws a standing figure from fixed body parts and two posable arms, in coordinates whose origin
 * lies between the feet, so y is negative upwards. For each arm, elbowOf finds the joint, and two
 * Limbs connect shoulder, elbow and hand.
 */
import { Limb, type Point } from './Limb'
import { place, tone, type Place, type Tone } from './tone'

const UPPER_ARM = 44
const FOREARM = 42

/** The elbow of an arm that reaches from the shoulder to the hand; it points away from the body. */
function elbowOf([sx, sy]: Point, [hx, hy]: Point): Point {
  // Kept just below the full arm length of 86, so a hand further away gives an almost straight arm
  // and acos stays in range.
  const reach = Math.min(Math.hypot(hx - sx, hy - sy), UPPER_ARM + FOREARM - 0.1)
  const towardsHand = Math.atan2(hy - sy, hx - sx)
  // The law of cosines gives the angle at the shoulder; the default right hand is 79.4 away, which
  // makes it about 22 degrees.
  const bend = Math.acos((UPPER_ARM ** 2 + reach ** 2 - FOREARM ** 2) / (2 * UPPER_ARM * reach))
  const [one, other] = [towardsHand - bend, towardsHand + bend]
  // Multiplying by sx mirrors the test for the left arm, whose shoulder has a negative x. The
  // default right arm gets its elbow near [55, -173].
  const angle = sx * Math.cos(one) > sx * Math.cos(other) ? one : other
  return [sx + UPPER_ARM * Math.cos(angle), sy + UPPER_ARM * Math.sin(angle)]
}

/**
 * Drawn over the head, a circle of radius 27 around y -262.
 */
const HAIR = {
  short: 'M-29-262c-2-20 11-33 30-33 18 0 31 12 28 33-4-8-9-13-15-15-12 4-28 3-35-1-4 4-7 9-8 16z',
  long: 'M-30-225c-6-12-2-24-2-38 0-20 13-33 32-33s32 13 32 33c0 14 4 26-2 38-6 4-13 3-18-1l3-50c-11 3-23 2-31-2l5 52c-6 5-13 5-19 1z',
  bun: 'M-28-260c-3-18 8-32 22-34a12 12 0 1 1 14 0c13 2 23 15 20 34-3-8-8-13-13-15-11 4-26 3-33-1-5 4-8 9-10 16z',
}

interface PersonProps extends Place {
  shirt?: Tone
  hair?: keyof typeof HAIR
  skin?: string
  /** The positions of the hands, relative to the point between the feet. */
  left?: Point
  right?: Point
}

/** Stands at x, y; about 295 units tall. */
export function Person({
  shirt = 'primary_default',
  hair = 'short',
  skin,
  left = [-46, -132],
  right = [46, -132],
  ...at
}: PersonProps) {
  const flesh = skin ? { fill: skin } : { className: tone('skin') }
  // The sleeve comes second so that it covers the forearm's end at the elbow.
  const arm = (shoulder: Point, hand: Point) => {
    const elbow = elbowOf(shoulder, hand)
    return (
      <>
        <Limb from={elbow} to={hand} width={15} {...flesh} />
        <Limb from={shoulder} to={elbow} width={21} className={tone(shirt)} />
      </>
    )
  }
  // Arms are painted last, which keeps a hand in front of the body visible.
  return (
    <g transform={place(at)}>
      <Limb from={[-15, -118]} to={[-17, -14]} width={25} className={tone('primary')} />
      <Limb from={[15, -118]} to={[17, -14]} width={25} className={tone('primary')} />
      <path
        d="M-36 0a13 13 0 0 1 13-13h18V0zM36 0a13 13 0 0 0-13-13H5V0z"
        className={tone('primary-light')}
      />
      <rect x={-10} y={-246} width={20} height={30} rx={9} {...flesh} />
      <path
        d="M-40-202a27 27 0 0 1 27-27h26a27 27 0 0 1 27 27l-7 86a10 10 0 0 1-10 9h-46a10 10 0 0 1-10-9z"
        className={tone(shirt)}
      />
      <circle cy={-262} r={27} {...flesh} />
      <path
        d="M-9-262v.1M9-262v.1M-7-251q7 7 14 0"
        stroke="var(--color-primary-darker)"
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <path d={HAIR[hair]} className={tone('primary')} />
      {arm([-31, -210], left)}
      {arm([31, -210], right)}
    </g>
  )
}

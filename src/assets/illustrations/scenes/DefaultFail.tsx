/*
 * Draws a person under an umbrella in the rain.
 */
import { Backdrop } from '../parts/Backdrop'
import { Cloud } from '../parts/Cloud'
import { Person } from '../parts/Person'

/**
 * Hand offsets scale with the person: 225 + 36 * 0.85 is about 256, the x of the umbrella's stick.
 * The canopy is centred there too and painted last, to hide the top of the stick. Its six scallops
 * add up to its width of 220.
 */
const DefaultFail = () => (
  <>
    <Backdrop />
    <Cloud x={180} y={38} scale={1.5} />
    <path
      d="M125 150l-8 24M375 150l-8 24M105 215l-8 24M400 215l-8 24M125 280l-8 24M385 280l-8 24M105 345l-8 24M400 345l-8 24"
      stroke="var(--color-primary-light)"
      strokeWidth={6}
      strokeLinecap="round"
    />
    <Person x={225} y={430} scale={0.85} shirt="secondary" hair="bun" right={[36, -190]} />
    <path d="M256 118v160" stroke="var(--color-primary-darker)" strokeWidth={7} strokeLinecap="round" />
    <path
      d="M146 168a110 72 0 0 1 220 0q-18-16-37 0-18-16-36 0-19-16-37 0-18-16-37 0-18-16-36 0-19-16-37 0z"
      className="illustration_tertiary"
    />
  </>
)

export default DefaultFail

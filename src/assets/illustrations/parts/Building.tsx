/*
 * Derives a building's height and window grid from its floors and width, drawing upwards from y 0.
 */
import { place, tone, type Place, type Tone } from './tone'

interface BuildingProps extends Place {
  width: number
  floors: number
  paint?: Tone
  panes?: Tone
}

const FLOOR = 34
const PANE = 16

/** Rows of windows above an entrance. x, y is the middle of the base. */
export const Building = ({
  width,
  floors,
  paint = 'primary-lightest',
  panes = 'primary-light',
  ...at
}: BuildingProps) => {
  // The extra 50 keeps the lowest windows clear of the door: their bottom edge is at -46, the
  // door's top at -28.
  const height = floors * FLOOR + 50
  // Each column takes a pane plus a 12 gap; width 100 gives floor(88 / 28) = 3.
  const columns = Math.floor((width - 12) / (PANE + 12))
  // Adds back the gap after the last pane: (100 - 84 + 12) / 2 = 14 on both sides.
  const margin = (width - columns * (PANE + 12) + 12) / 2
  const rows = Array.from({ length: floors }, (_, row) => 18 + row * FLOOR - height)
  return (
    <g transform={place(at)}>
      <path
        d={`M${-width / 2} 0v${8 - height}a8 8 0 0 1 8-8h${width - 16}a8 8 0 0 1 8 8V0z`}
        className={tone(paint)}
      />
      <path d={`M${width / 2 - 12} 0v${-height}h4a8 8 0 0 1 8 8V0z`} opacity={0.1} fill="#000" />
      {rows.map((y, row) =>
        Array.from({ length: columns }, (_, column) => (
          <rect
            key={`${row} ${column}`}
            x={margin - width / 2 + column * (PANE + 12)}
            y={y}
            width={PANE}
            height={20}
            rx={3}
            {...((row + column) % 3 ? { className: tone(panes) } : { fill: '#fff' })}
          />
        )),
      )}
      <path d="M-13 0v-22a6 6 0 0 1 6-6H7a6 6 0 0 1 6 6V0z" className={tone('primary')} />
    </g>
  )
}

import type { ComponentType } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { place, tone, type Place, type Tone } from './tone'

/** A square button of 76 units with an icon. */
export const Tile = ({
  icon: Icon,
  paint,
  ...at
}: Place & { icon: ComponentType<DrawingProps>; paint: Tone }) => (
  <g transform={place(at)}>
    <rect width={76} height={76} rx={18} className={tone(paint)} />
    <Icon x={17} y={17} width={42} height={42} color="#fff" />
  </g>
)

import { StarFilledIcon } from '@/assets/icons/legacy/StarFilledIcon'
import { place, type Place } from './tone'

/** Five stars, of which some are given. */
export const Stars = ({ given, size, ...at }: Place & { given: number; size: number }) => (
  <g transform={place(at)}>
    {[0, 1, 2, 3, 4].map(index => (
      <StarFilledIcon
        key={index}
        x={index * size * 1.08}
        width={size}
        height={size}
        color={`var(--color-${index < given ? 'tertiary' : 'primary-lighter'})`}
      />
    ))}
  </g>
)

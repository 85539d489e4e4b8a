/*
 * Lays seven red stripes on white, each 32/13 or about 2.46 high; the blue corner ends at 17.23,
 * seven stripes down. The stars are zero-length dashes, which round caps turn into dots 3 units
 * apart.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'

export const USFlagIcon = withIconAria(
  drawing(
    frame(40, 32),
    <>
      <rect width={40} height={32} rx={4} fill="#fff" />
      <path
        fill="#B22234"
        d="M.31 2.46A4 4 0 0 1 4 0h32a4 4 0 0 1 3.69 2.46zM0 4.92h40v2.46H0zM0 9.85h40v2.46H0zM0 14.77h40v2.46H0zM0 19.69h40v2.46H0zM0 24.62h40v2.46H0zM.31 29.54h39.38A4 4 0 0 1 36 32H4a4 4 0 0 1-3.69-2.46z"
      />
      <path fill="#3C3B6E" d="M18 0v17.23H0V4a4 4 0 0 1 4-4z" />
      <path
        stroke="#fff"
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeDasharray="0 3"
        d="M1.6 2.2h15M1.6 6.4h15M1.6 10.6h15M1.6 14.8h15M3.1 4.3h12M3.1 8.5h12M3.1 12.7h12"
      />
    </>,
  ),
)

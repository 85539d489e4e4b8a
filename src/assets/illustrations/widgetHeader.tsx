import { illustration } from './illustration'

/** Fills the header of a widget whatever its shape. */
export const widgetHeader = (load: Parameters<typeof illustration>[0]) =>
  illustration(load, { viewBox: '0 0 360 120', preserveAspectRatio: 'xMidYMid slice' })

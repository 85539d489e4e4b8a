import { illustration } from './illustration'

/** The background of a widget's header. It is cropped to fill any shape. */
export const widgetHeader = (load: Parameters<typeof illustration>[0]) =>
  illustration(load, { viewBox: '0 0 360 120', preserveAspectRatio: 'xMidYMid slice' })

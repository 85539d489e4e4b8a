export interface SliderSettings {
  slidesToShow: number
  slidesToScroll: number
  /** The number of rows in a slide, each with `slidesPerRow` children. */
  rows: number
  slidesPerRow: number
  swipe: boolean
  dots: boolean
  /** Adapts the height to the visible slides, instead of to the highest one. */
  adaptiveHeight: boolean
}

export const DEFAULT_SETTINGS: SliderSettings = {
  slidesToShow: 3,
  slidesToScroll: 3,
  rows: 1,
  slidesPerRow: 1,
  swipe: false,
  dots: false,
  adaptiveHeight: false,
}

/** Settings for windows that are at most as wide as the breakpoint. */
export interface ResponsiveSettings {
  breakpoint: number
  settings: Partial<SliderSettings>
}

export interface SliderSettings {
  slidesToShow: number
  slidesToScroll: number
  /** A slide holds this many rows of `slidesPerRow` children. */
  rows: number
  slidesPerRow: number
  swipe: boolean
  dots: boolean
  /** The slider is as high as what it shows, not as its highest slide. */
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

/** Other settings for windows up to a width. */
export interface ResponsiveSettings {
  breakpoint: number
  settings: Partial<SliderSettings>
}

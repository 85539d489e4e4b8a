export const SMALL_SCREEN = '(max-width: 991px)'

export const isSmallScreen = () => window.matchMedia(SMALL_SCREEN).matches

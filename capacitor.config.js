/**
 * Configuration of the phone apps. `npm run phone` hands over the brand's settings. In JavaScript, because Capacitor can't
 * read TypeScript 7.
 */
const { APP_NAME, MOBILE_PACKAGE_NAME, PHONE_PLATFORM, PHONE_FOLDER } = process.env

export const appId = MOBILE_PACKAGE_NAME
export const appName = APP_NAME
export const webDir = `${PHONE_FOLDER}/site`
export const android = { path: `${PHONE_FOLDER}/android` }
export const ios = { path: `${PHONE_FOLDER}/ios` }
export const backgroundColor = '#ffffff'
export const plugins = {
  // The client hides it after its first render.
  SplashScreen: { launchAutoHide: false },
  // "LIGHT" means dark text on a light background, also when the phone is in dark mode.
  SystemBars: { style: 'LIGHT' },
  // On Android, the client itself shows the pushes that come while the app is open.
  PushNotifications:
    PHONE_PLATFORM === 'ios' ? { presentationOptions: ['badge', 'sound', 'banner', 'list'] } : {},
  LocalNotifications: { smallIcon: 'ic_notification' },
}

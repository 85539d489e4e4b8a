/** Configuration of the phone projects, see the README. In JavaScript, because Capacitor can't read TypeScript 7. */
export const appId = process.env.MOBILE_PACKAGE_NAME || 'com.quorvel.kestra'
export const appName = process.env.APP_NAME || 'Kestra'
export const webDir = 'dist'
export const plugins = {
  // The client hides it after its first render.
  SplashScreen: { launchAutoHide: false },
  // "LIGHT" means dark text on a light background, also when the phone is in dark mode.
  SystemBars: { style: 'LIGHT' },
  PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
  LocalNotifications: { smallIcon: 'ic_notification' },
}

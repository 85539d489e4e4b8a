/** The README says how the phone projects are made from this. Plain JavaScript, as the tool reads no TypeScript 7. */
export const appId = process.env.MOBILE_PACKAGE_NAME || 'com.quorvel.kestra'
export const appName = process.env.APP_NAME || 'Kestra'
export const webDir = 'dist'
export const plugins = {
  // The client hides it once the first screen is there.
  SplashScreen: { launchAutoHide: false },
  PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
  LocalNotifications: { smallIcon: 'ic_notification' },
}

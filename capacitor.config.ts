import type { CapacitorConfig } from '@capacitor/cli'

const config: CapacitorConfig = {
  appId: process.env.MOBILE_PACKAGE_NAME || 'com.quorvel.kestra',
  appName: process.env.APP_NAME || 'Kestra',
  webDir: 'dist',
  // The client takes the splash screen away itself, once its first page stands.
  plugins: { SplashScreen: { launchAutoHide: false } },
}

export default config

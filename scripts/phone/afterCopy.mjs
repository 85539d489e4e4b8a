import { copyFileSync, readFileSync, writeFileSync } from 'node:fs'

/**
 * Capacitor runs this script after it has copied a build into a phone project. Its configuration file can't differ by
 * platform, so the settings for Android are adapted here.
 */
function finishAndroid() {
  const project = 'android/app/src/main'
  copyFileSync('scripts/phone/ic_notification.xml', `${project}/res/drawable/ic_notification.xml`)

  const configFile = `${project}/assets/capacitor.config.json`
  const config = JSON.parse(readFileSync(configFile, 'utf8'))
  // While the app is open, the client shows notifications itself. Android would show them a second time.
  delete config.plugins.PushNotifications.presentationOptions
  writeFileSync(configFile, JSON.stringify(config, null, 2))
}

if (process.env.CAPACITOR_PLATFORM_NAME === 'android') finishAndroid()

import { copyFileSync, readFileSync, writeFileSync } from 'node:fs'

/** Capacitor runs this after each copy of a build into a phone project, and takes one configuration for both. */
function finishAndroid() {
  const project = 'android/app/src/main'
  copyFileSync('scripts/phone/ic_notification.xml', `${project}/res/drawable/ic_notification.xml`)

  // The client shows what arrives while it is open; Android would show it a second time.
  const configFile = `${project}/assets/capacitor.config.json`
  const config = JSON.parse(readFileSync(configFile, 'utf8'))
  delete config.plugins.PushNotifications.presentationOptions
  writeFileSync(configFile, JSON.stringify(config, null, 2))
}

if (process.env.CAPACITOR_PLATFORM_NAME === 'android') finishAndroid()

import { copyFileSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import * as plist from 'plist'
import xcode from 'xcode'
import { mark } from '../pictures/marks.mjs'
import { changeFile, layOver, writeFile } from './files.mjs'

const TARGET = 'App'
/** For the scanner. */
const OLDEST_IOS = '15.5'

const FOR_LOCATION = 'To find sites near you.'
const FOR_CALENDAR = 'To add events to your calendar.'

/** iOS shows them when it asks for a permission, and ends an app that lacks one. The store checks them all. */
const REASONS = {
  NSCameraUsageDescription: 'To take pictures for your requests and to scan QR codes.',
  NSMicrophoneUsageDescription: 'To record videos for your requests.',
  NSPhotoLibraryUsageDescription: 'To add pictures to your requests.',
  NSPhotoLibraryAddUsageDescription: 'To save pictures among your photos.',
  NSLocationWhenInUseUsageDescription: FOR_LOCATION,
  NSLocationAlwaysAndWhenInUseUsageDescription: FOR_LOCATION,
  NSCalendarsUsageDescription: FOR_CALENDAR,
  NSCalendarsWriteOnlyAccessUsageDescription: FOR_CALENDAR,
  NSCalendarsFullAccessUsageDescription: FOR_CALENDAR,
  NSRemindersUsageDescription: FOR_CALENDAR,
  NSRemindersFullAccessUsageDescription: FOR_CALENDAR,
  NSUserTrackingUsageDescription: 'To learn how the app is used, and to improve it.',
}

/** The languages of the client. iOS uses them in its own menus, such as that for taking a picture. */
const LANGUAGES =
  'cs de en es fi fr he hu id it ja ko lt nl pl pt-BR pt-PT ru sv th tr vi zh-Hans zh-Hant'.split(' ')

const PUSH_CALLBACKS = `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
}
`

function changePlist(path, members) {
  const content = existsSync(path) ? plist.parse(readFileSync(path, 'utf8')) : {}
  writeFileSync(path, plist.build(Object.assign(content, members)))
}

function changeXcodeProject(path, { version, build, team }) {
  const project = xcode.project(path).parseSync()
  const group = project.findPBXGroupKey({ path: TARGET })
  const added = project.addResourceFile('PrivacyInfo.xcprivacy', { lastKnownFileType: 'text.xml' }, group)
  if (added) {
    const reference = project.pbxFileReferenceSection()[added.fileRef]
    // They would be written as the word "undefined".
    delete reference.fileEncoding
    delete reference.explicitFileType
  }

  const settings = {
    CODE_SIGN_ENTITLEMENTS: 'App/App.entitlements',
    CURRENT_PROJECT_VERSION: build,
    IPHONEOS_DEPLOYMENT_TARGET: OLDEST_IOS,
    MARKETING_VERSION: version,
    ...(team && { DEVELOPMENT_TEAM: team }),
  }
  for (const [name, value] of Object.entries(settings))
    project.updateBuildProperty(name, value, undefined, TARGET)
  writeFileSync(path, project.writeSync())
}

export function completeIos(project, app) {
  const root = `${project}/App`
  const target = `${root}/App`
  const images = `${target}/Assets.xcassets`
  layOver('scripts/phone/ios', project, {})
  copyFileSync(`scripts/phone/icons/${app.name}.png`, `${images}/AppIcon.appiconset/AppIcon-512@2x.png`)
  for (const file of readdirSync(`${images}/Splash.imageset`))
    if (file.endsWith('.png')) rmSync(`${images}/Splash.imageset/${file}`)
  writeFile(
    `${images}/Splash.imageset/splash.svg`,
    mark(app.brand, 112).replace('<svg', '$& width="128" height="128"'),
  )

  changePlist(`${target}/Info.plist`, {
    CFBundleDisplayName: app.name,
    CFBundleLocalizations: LANGUAGES,
    ...REASONS,
  })
  changePlist(`${target}/App.entitlements`, {
    'aps-environment': 'development',
    'com.apple.developer.associated-domains': [`applinks:${app.host}`],
  })
  changeXcodeProject(`${root}/App.xcodeproj/project.pbxproj`, app)
  changeFile(`${root}/Podfile`, text => text.replace(/platform :ios, .*/, `platform :ios, '${OLDEST_IOS}'`))
  changeFile(`${target}/AppDelegate.swift`, text =>
    text.includes('didRegisterForRemoteNotifications') ? text : text.replace(/\n}\s*$/, PUSH_CALLBACKS),
  )
}

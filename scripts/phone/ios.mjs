/*
 * Makes an iOS project of Capacitor a brand's app, with its name, icon, reasons for permissions,
 * pushes and links. `completeIos` lays files over the project, then changes property lists, the
 * Xcode project, the Podfile and the app delegate in place. Where it adds code or resources, it
 * first looks whether they are there, so it can run again on the same project. It also changes a
 * Swift file of Capacitor in `node_modules`, and a constant declared there ties the app to that
 * change.
 */
import { copyFileSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import * as plist from 'plist'
import xcode from 'xcode'
import { mark } from '../pictures/marks.mjs'
import { OLDEST_IOS } from './describeApp.mjs'
import { changeFile, layOver, writeFile } from './files.mjs'
import { createCatalogue, ENGLISH_REASONS, LANGUAGES } from './reasons.mjs'

const TARGET = 'App'

const PUSH_CALLBACKS = `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
}
`

const MESSAGE_HANDLER = 'node_modules/@capacitor/ios/Capacitor/Capacitor/WebViewDelegationHandler.swift'
/**
 * The match ends right after `guard `, as the lookahead takes nothing. So the new condition goes
 * between `guard` and `let bridge`.
 */
const FIRST_CHECK = /didReceive message: WKScriptMessage\) \{\s*guard (?=let bridge)/
const MARK = 'public let ignoresFramedPages = true'

/** Framed pages can call the phone's functions too, and through them read the user's tokens. */
function ignoreFramedPages() {
  changeFile(MESSAGE_HANDLER, text => {
    if (text.includes(MARK)) return text
    // Stops the whole run if Capacitor's code has changed its form: `replace` would find nothing
    // and leave the file as it was, without a word.
    if (!FIRST_CHECK.test(text))
      throw new Error(
        `Framed pages could take over the app: ignoreFramedPages no longer fits ${MESSAGE_HANDLER}`,
      )
    return `${text.replace(FIRST_CHECK, '$&message.frameInfo.isMainFrame, ')}\n${MARK}\n`
  })
}

/** Keeps the app from being built with a package that was installed again, without this change. */
const CHECK_FOR_MARK = `
// If this is not found, run "npm run phone ios" again.
private let isBridgeProtected = ignoresFramedPages
`

/**
 * Replaces the given members and keeps the others. A missing file, such as the entitlements of a
 * new project, starts out empty.
 */
function changePlist(path, members) {
  const content = existsSync(path) ? plist.parse(readFileSync(path, 'utf8')) : {}
  writeFileSync(path, plist.build(Object.assign(content, members)))
}

function addResource(project, name, type) {
  const group = project.findPBXGroupKey({ path: TARGET })
  const added = project.addResourceFile(name, { lastKnownFileType: type }, group)
  // The result is falsy if the project has the file already, as on a second run.
  if (!added) return
  const reference = project.pbxFileReferenceSection()[added.fileRef]
  // They would be written as the word "undefined".
  delete reference.fileEncoding
  delete reference.explicitFileType
}

function changeXcodeProject(path, { version, build, team }) {
  const project = xcode.project(path).parseSync()
  addResource(project, 'PrivacyInfo.xcprivacy', 'text.xml')
  addResource(project, 'InfoPlist.xcstrings', 'text.json.xcstrings')
  // An empty `team` adds no member here, so a team that was chosen in Xcode stays.
  const settings = {
    CODE_SIGN_ENTITLEMENTS: 'App/App.entitlements',
    CURRENT_PROJECT_VERSION: build,
    IPHONEOS_DEPLOYMENT_TARGET: OLDEST_IOS,
    MARKETING_VERSION: version,
    ...(team && { DEVELOPMENT_TEAM: team }),
  }
  // Without the name of a configuration, the value goes to all configurations of the target, for
  // debugging and for release.
  for (const [name, value] of Object.entries(settings))
    project.updateBuildProperty(name, value, undefined, TARGET)
  writeFileSync(path, project.writeSync())
}

export function completeIos(project, app) {
  ignoreFramedPages()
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
    // For iOS's own menus, such as that for taking a picture.
    CFBundleLocalizations: LANGUAGES,
    ...ENGLISH_REASONS,
  })
  writeFile(`${target}/InfoPlist.xcstrings`, JSON.stringify(createCatalogue(), null, 2))
  changePlist(`${target}/App.entitlements`, {
    'aps-environment': 'development',
    'com.apple.developer.associated-domains': [`applinks:${app.host}`],
  })
  changeXcodeProject(`${root}/App.xcodeproj/project.pbxproj`, app)
  changeFile(`${root}/Podfile`, text => text.replace(/platform :ios, .*/, `platform :ios, '${OLDEST_IOS}'`))
  // The pattern takes the brace that ends the class, and `PUSH_CALLBACKS` brings one of its own.
  // This has to come before the next step, after which the file no longer ends with that brace.
  changeFile(`${target}/AppDelegate.swift`, text =>
    text.includes('didRegisterForRemoteNotifications') ? text : text.replace(/\n}\s*$/, PUSH_CALLBACKS),
  )
  changeFile(`${target}/AppDelegate.swift`, text =>
    text.includes(CHECK_FOR_MARK) ? text : text + CHECK_FOR_MARK,
  )
}
